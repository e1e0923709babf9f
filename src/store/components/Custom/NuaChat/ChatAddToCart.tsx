/*
 * Wraps the app's usual cart control in the look of the chat, and fades it and puts it out of
 * reach when there is nothing to sell.
 */
import { StyleSheet, View } from 'react-native';

import { outOfReach } from '@/device/modal/Coverable';
import { useStyles } from '@/framework/styles/useStyles';
import type { NormalizedProduct } from '@/state/catalog/types';

import { AddToCartOrSelector } from '../AddToCart/AddToCartOrSelector';

/** Puts a suggested product into the cart. Disabled when it is sold out. */
export function ChatAddToCart({ product }: { product: NormalizedProduct }) {
  const sheet = useStyles('nua-chat');
  // A missing price counts as sold out, just like a quantity of 0 or none given.
  const isSoldOut = !product.price?.AvailableQuantity;
  return (
    <View
      style={[sheet.chatActionsContainer, isSoldOut && styles.off]}
      {...(isSoldOut && outOfReach)}
    >
      <AddToCartOrSelector
        product={product}
        style="nua-chat-add-to-cart"
        stepperStyle="nua-chat-add-to-cart"
      />
    </View>
  );
}

const styles = StyleSheet.create({ off: { opacity: 0.5, pointerEvents: 'none' } });
