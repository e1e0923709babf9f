import { View } from 'react-native';

import type { IconProps } from '@/framework/documents';

export interface PaymentLogoProps extends IconProps {
  of: React.ComponentType<IconProps>;
  /** What a screen reader says; without it the text beside the logo says all. */
  label?: string;
}

export const PaymentLogo = ({ of: Logo, label, ...size }: PaymentLogoProps) => (
  <View
    accessible={!!label}
    accessibilityRole={label ? 'image' : undefined}
    accessibilityLabel={label}
  >
    <Logo {...size} />
  </View>
);
