import { useStyles } from '@/framework/styles/useStyles';
import { truncate } from '@/framework/utilities/truncate';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { icons } from '@/store/components/common/Icons/icons';
import { Button } from '@/store/components/common/primitives';

/** Takes a line out of the cart, and its warranty with it. */
export function RemoveButton({ style, product }: { style?: string; product: CartItem }) {
  const sheet = useStyles(style);
  return (
    <Button
      accessibilityLabel={`Quitar ${truncate(product.name, 40)} del carrito`}
      style={sheet.removeButtonWrapper}
      hitSlop={10}
      onPress={() => useCartStore.getState().removeItem(product.uniqueId)}
    >
      <icons.Delete />
    </Button>
  );
}
