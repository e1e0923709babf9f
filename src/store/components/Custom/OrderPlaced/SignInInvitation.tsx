import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { Button, Text } from '@/store/components/common/primitives';

/** Invites guests to sign in: they have no way to the details of their order yet. */
export function SignInInvitation({ sheet, goHome }: { sheet: Sheet; goHome: () => void }) {
  const { Navigation } = useCommons();
  return (
    <View style={sheet.containerUnauthorized}>
      <Text style={sheet.gratitudeInfoText}>
        Necesitas iniciar sesión para ver los {'\n'} detalles de tu compra
      </Text>
      <Button
        style={sheet.buttonContainerPrimary}
        onPress={() => Navigation.linkTo('/auth/signin/otp')}
      >
        <Text style={sheet.buttonText}>Iniciar sesión</Text>
      </Button>
      <Button style={sheet.buttonContainerSecondary} onPress={goHome}>
        <Text style={sheet.buttonTextSecondary}>Ir al inicio</Text>
      </Button>
    </View>
  );
}
