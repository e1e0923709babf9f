/*
 * Shows the quantity of one cart line between a minus and a plus that change the cart store
 * directly. The quantity is read live from the store by `uniqueId`, while stock and the free and
 * warranty marks come from the line passed in; together they decide which button is off.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { LiveText } from '@/store/components/common/primitives';

import { StepButton } from './StepButton';

/** The selector on a line of the cart. It leaves the last unit, which the line's own button takes out. */
function CartMode({ sheet, product: line }: { sheet: Sheet; product: CartItem }) {
  const { uniqueId, name, price, isFree, isWarranty } = line;
  const quantity = useCartStore((cart) => cart.getQuantityById(uniqueId));
  const { incrementQuantity, decrementQuantity } = useCartStore.getState();
  // Without any known stock the plus has no upper bound; a stock of 0 is kept by `??` and turns
  // the plus off.
  const stock = price?.AvailableQuantity ?? line.availableQuantity ?? Infinity;
  // A free line has both buttons off, whereas a warranty that isn't free can only go down: at 2
  // units its minus works and its plus doesn't.
  const isLast = quantity <= 1 || !!isFree;
  const isFull = quantity >= stock || !!isFree || !!isWarranty;

  return (
    // A tap beside the buttons, or on one that is off, must not open the product.
    <Pressable accessible={false} tabIndex={-1} style={styles.own}>
      <View style={sheet.containerQuantitySelectorCart}>
        <StepButton
          glyph="-"
          name={name}
          isDisabled={isLast}
          onPress={() => decrementQuantity(uniqueId)}
          style={[sheet.containerTouchable, isLast && styles.off]}
          glyphStyle={sheet.textDecrement}
        />
        <View style={sheet.containerQuantityCart}>
          <LiveText startsSilent style={sheet.quantity}>
            {quantity}
          </LiveText>
        </View>
        <StepButton
          glyph="+"
          name={name}
          isDisabled={isFull}
          onPress={() => incrementQuantity(uniqueId)}
          style={[sheet.containerTouchable, isFull && styles.off]}
          glyphStyle={sheet.textIncrement}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  own: { alignSelf: 'flex-start' },
  off: { opacity: 0.6 },
});

export { CartMode as cartMode };
