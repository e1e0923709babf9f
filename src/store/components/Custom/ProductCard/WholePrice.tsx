import { StyleSheet, type TextProps } from 'react-native';

import { Text } from '@/store/components/common/primitives';

/** A price that becomes smaller where there is no room for it: cut or broken it could be taken for another one. */
export const WholePrice = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[style, styles.price]} numberOfLines={1} adjustsFontSizeToFit />
);

const styles = StyleSheet.create({ price: { flexShrink: 1 } });
