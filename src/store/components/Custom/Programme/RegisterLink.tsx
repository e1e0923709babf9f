import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { Link, Text } from '@/store/components/common/primitives';

interface RegisterLinkProps {
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/** The way into the loyalty programme. Customers join it with their personal data, guests open an account first. */
export function RegisterLink({ style, textStyle }: RegisterLinkProps) {
  const path = useIsSignedIn() ? '/my-account/customer' : '/auth/signup/vtex-auth/step-first';
  return (
    <Link href={path} style={{ container: style }}>
      <Text style={textStyle}>Registrarme</Text>
    </Link>
  );
}
