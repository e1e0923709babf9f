/*
 * Draws a button that a screen document describes by its props and that clears the cart when
 * pressed. The press goes to the cartManager machine first, then closes a modal if there is one to
 * close, and last hands the extension's hooks to emptyWholeCart.
 */
import type { ColorValue } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { emptyWholeCart } from '@/state/cart/emptyWholeCart';
import { StoreIcons } from '@/store/components/common/Icons/StoreIcons';
import { Button, Text } from '@/store/components/common/primitives';

interface RemoveButtonProductsNode extends BlockNode {
  props?: {
    /** Shown in the place of the text. */
    icon?: string;
    color?: ColorValue;
    text?: string;
    style?: string;
  };
}

/** Empties the cart at once. */
export function RemoveButtonProducts({ props = {} }: RemoveButtonProductsNode) {
  const { icon, color, text, style } = props;
  // These hooks stand before the early return, since React needs the same hooks in the same order
  // on each draw.
  const sheet = useStyles(style);
  const { StateMachine, UI } = useCommons();
  const { hooks } = useExtension();
  // Without an icon or a text the button couldn't be seen.
  if (!icon && !text) return null;

  // An icon hides the text, but the text still names the button for a screen reader.
  function empty() {
    StateMachine.send('cartManager', 'CLEAR_CART', { keepsOrders: true });
    UI.closeModal?.();
    emptyWholeCart(hooks);
  }
  return (
    <Button
      accessibilityLabel={text || 'Vaciar carrito'}
      style={sheet.removeButtonWrapper}
      onPress={empty}
    >
      {icon ? (
        <StoreIcons props={{ name: icon, color }} />
      ) : (
        <Text style={sheet.textButton}>{text}</Text>
      )}
    </Button>
  );
}
