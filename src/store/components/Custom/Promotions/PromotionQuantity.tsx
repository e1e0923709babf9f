import { StyleSheet } from 'react-native';

import { LiveText, Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { texts } from '@/theme/looks';

export const PromotionQuantity = ({ quantity }: { quantity: number }) => (
  <LiveText style={texts.body}>
    Mostrando <Text style={styles.quantity}>{countOf(quantity)}</Text>
  </LiveText>
);

/** "04 promociones" */
const countOf = (quantity: number) =>
  `${quantity > 0 && quantity < 10 ? '0' : ''}${quantity} ${quantity === 1 ? 'promoción' : 'promociones'}`;

const styles = StyleSheet.create({ quantity: { fontFamily: theme.fonts.primary.extraBold } });
