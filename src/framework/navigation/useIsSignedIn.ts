/*
 * True while the first actor of the machine authentication has the value authorized.
 */
import { useAuth } from './useAuth';

export const useIsSignedIn = () =>
  useAuth({ machineName: 'authentication', pointer: 'authorized' });
