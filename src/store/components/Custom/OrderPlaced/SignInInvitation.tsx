import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { enterFromHere } from '@/state/signIn/enterFromHere';
import { Button, Text } from '@/store/components/common/primitives';

/** Invites guests to sign in: they have no way to the details of their order yet. */
export function SignInInvitation({ sheet, goHome }: { sheet: Sheet; goHome: () => void }) {
  return (
    <View style={sheet.containerUnauthorized}>
      <Text style={sheet.gratitudeInfoText}>
        Necesitas iniciar sesión para ver los {'\n'} detalles de tu compra
      </Text>
      <Button
        style={sheet.buttonContainerPrimary}
        onPress={() => enterFromHere('/auth/signin/otp')}
      >
        <Text style={sheet.buttonText}>Iniciar sesión</Text>
      </Button>
      <Button style={sheet.buttonContainerSecondary} onPress={goHome}>
        <Text style={sheet.buttonTextSecondary}>Ir al inicio</Text>
      </Button>
    </View>
  );
}
