import { LinkingContext } from '@react-navigation/native';
import { use } from 'react';

import type { Linking } from './createLinking';
import { stateOfPath } from './stateOfPath';

/** `hasRoute` for components, of which the first are drawn before the navigation has started. */
export function useHasRoute(): (path: string) => boolean {
  const config = use(LinkingContext).options?.config as Linking['config'] | undefined;
  return (path) => !!config && stateOfPath(path, config) !== undefined;
}
