import { enterFromHere } from '@/state/signIn/enterFromHere';
import { mainButton, mainButtonText } from '@/theme/looks';

import { Button, Text } from '../primitives';

/** Leads a guest from a screen for customers alone to the sign-in, and back to it. */
export const SignInButton = () => (
  <Button style={mainButton} onPress={() => enterFromHere()}>
    <Text style={mainButtonText}>Iniciar sesión</Text>
  </Button>
);
