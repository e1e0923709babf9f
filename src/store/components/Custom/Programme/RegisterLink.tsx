import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { enterFromHere } from '@/state/signIn/enterFromHere';
import { Button, Link, Text } from '@/store/components/common/primitives';

interface RegisterLinkProps {
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/**
 * The way into the loyalty programme. Customers join it with their personal data. Guests open an account first, and find
 * this screen again after that.
 */
export function RegisterLink({ style, textStyle }: RegisterLinkProps) {
  const text = <Text style={textStyle}>Registrarme</Text>;
  return useIsSignedIn() ? (
    <Link href="/my-account/customer" style={{ container: style }}>
      {text}
    </Link>
  ) : (
    <Button style={style} onPress={() => enterFromHere('/auth/signup/vtex-auth/step-first')}>
      {text}
    </Button>
  );
}
