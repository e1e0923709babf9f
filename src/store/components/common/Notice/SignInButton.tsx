import { enterFromHere } from '@/state/signIn/enterFromHere';
import { mainButton, mainButtonText } from '@/theme/looks';

import { Button, Text } from '../primitives';

/** For a guest on a screen for customers alone, who comes back to it. */
export const SignInButton = () => (
  <Button style={mainButton} onPress={() => enterFromHere()}>
    <Text style={mainButtonText}>Iniciar sesión</Text>
  </Button>
);
