/*
 * Draws a delete icon for one cart line and passes the press to the handler that `useRemoveLine`
 * gives for the line's `uniqueId`. The icon has no text, so the accessibility label names the
 * product.
 */
import { useStyles } from '@/framework/styles/useStyles';
import type { CartItem } from '@/state/cart/types';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';

import { useRemoveLine } from './useRemoveLine';

/** Takes a line out of the cart, and its warranty with it. */
export function RemoveButton({ style, product }: { style?: string; product: CartItem }) {
  const sheet = useStyles(style);
  const remove = useRemoveLine(product.uniqueId);
  return (
    <Button
      accessibilityLabel={`Quitar ${product.name} del carrito`}
      style={sheet.removeButtonWrapper}
      hitSlop={10}
      onPress={remove}
    >
      <icons.Delete />
    </Button>
  );
}
