/*
 * Draws the cart button of a header and opens the cart when pressed. The unit count comes from the
 * cart's store through a selector, so the badge follows each change of the total, and one
 * shortened form of it serves both the badge and the name read aloud.
 */
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { cartPath } from '@/state/cart/cartPath';
import { useCartStore } from '@/state/cart/useCartStore';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

import { cartName } from './cartLink';

/** The cart of a header, with how many units it holds. The sheet is the header's. */
export function CartBadge({ style }: { style?: string }) {
  const sheet = useStyles(style);
  const { Navigation } = useCommons();
  const count = useCartStore((cart) => cart.getTotalQuantity());
  // A sheet without colorIcon leaves all three undefined instead of failing the destructuring.
  const { color, width, height } = sheet.colorIcon ?? {};
  // 99 is still written out; 100 becomes 99+, which has a style of its own in the sheet.
  const isLong = count > 99;
  const shown = isLong ? '99+' : count;
  return (
    <Button
      accessibilityLabel={cartName(shown)}
      style={[styles.button, sheet.containerCart]}
      onPress={() => Navigation.linkTo(cartPath)}
    >
      <icons.CartIcon color={color} width={width} height={height} viewBox="0 0 25 25" />
      {count > 0 && (
        <View style={sheet.containerCartBadge}>
          <Text
            allowFontScaling={false}
            style={isLong ? sheet.cartBadgeCountNinetyNine : sheet.cartBadgeCount}
          >
            {shown}
          </Text>
        </View>
      )}
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
