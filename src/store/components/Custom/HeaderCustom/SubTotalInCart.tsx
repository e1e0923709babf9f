/*
 * Shows the cart's total price as a small button that leads to the cart, read from the cart store
 * on each draw. On a home it takes the role of a text, leaves the focus order, and a press
 * navigates nowhere.
 */
import { StyleSheet } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { cartPath } from '@/state/cart/cartPath';
import { useCartStore } from '@/state/cart/useCartStore';
import { useIsExpress } from '@/state/store/useIsExpress';
import { Button, Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { touchSize } from '@/theme/looks';

interface SubTotalInCartProps {
  /** Dark on a light ground, as on a product's page. */
  isPDP?: boolean;
  /** The homes have the cart's button right beside it: there it only informs. */
  isHome?: boolean;
}

/** What the cart costs; nothing while it is empty. */
export function SubTotalInCart({ isPDP, isHome }: SubTotalInCartProps) {
  const { Navigation } = useCommons();
  const isExpress = useIsExpress();
  // Emptiness goes by the units and not by the price, so a cart whose total is zero still shows
  // it.
  const isEmpty = useCartStore((cart) => cart.getTotalQuantity() === 0);
  const total = useCartStore((cart) => cart.getTotalPrice());
  if (isEmpty) return null;

  // Both texts share this look: black on a product's page, white elsewhere, with 10 of room on the
  // right in the express store.
  const look = { color: isPDP ? '#000' : '#fff', marginRight: isExpress ? 10 : 0 };
  // Stands apart from the look because the label keeps its own size.
  const amount = { fontSize: isHome ? 11 : 12 };
  return (
    <Button
      accessibilityRole={isHome ? 'text' : 'button'}
      focusable={!isHome}
      style={[styles.container, !isHome && styles.besideTitle]}
      onPress={() =>
        isHome ? console.log('should not redirect to cart') : Navigation.linkTo(cartPath)
      }
    >
      <Text maxFontSizeMultiplier={1.2} style={[styles.label, look]}>
        {' Subtotal:'}
      </Text>
      <Text maxFontSizeMultiplier={1.2} style={[styles.amount, look, amount]}>
        {total}
      </Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  container: { minHeight: touchSize, justifyContent: 'center', alignItems: 'flex-end' },
  besideTitle: { marginLeft: 8 },
  label: { fontFamily: theme.fonts.primary.semiBold, fontSize: theme.fontSize[1] },
  amount: { fontFamily: theme.fonts.primary.bold },
});
