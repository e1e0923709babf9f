/*
 * Draws a button that signs the customer out through a configured hook and then empties the cart.
 */
import { StyleSheet } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { useCartStore } from '@/state/cart/useCartStore';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

interface LogoutNode extends BlockNode {
  props: {
    text: string;
    style?: string;
    /** The hook that signs out. */
    context: string;
  };
}

export function Logout({ props: { text, style, context } }: LogoutNode) {
  const sheet = useStyles(style);
  const { hooks } = useExtension();

  async function signOut() {
    // The sign-out is awaited first: if it fails with an error, the cart stays as it is. If there
    // is no hook of that name, only the cart is cleared.
    await hooks[context]?.({ hooks });
    useCartStore.getState().clearCart();
  }

  return (
    <Button style={[looks.button, sheet.button]} onPress={signOut}>
      <Text style={[looks.text, sheet.text]}>{text}</Text>
    </Button>
  );
}

/**
 * Basic looks, which the document's sheet can override since it comes later in each style array.
 */
const looks = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', minHeight: touchSize },
  text: { ...texts.body, color: colours.choice },
});
