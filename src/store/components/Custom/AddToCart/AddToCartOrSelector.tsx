import { useRef } from 'react';
import type { View } from 'react-native';

import { takeFocus } from '@/device/keyboardFocus';
import { lineOf, skuOf } from '@/state/cart/productLine';
import { useCartStore } from '@/state/cart/useCartStore';

import { AddToCartButton, type AddToCartProps } from './AddToCartButton';
import { QuantitySelector } from './QuantitySelector';
import { TurnedButton } from './TurnedButton';

interface AddToCartOrSelectorProps extends AddToCartProps {
  /** The name of the stepper's sheet. */
  stepperStyle?: string;
}

/** What stands at the foot of a card: the button, and once the cart has the product the stepper of its line. */
export function AddToCartOrSelector({
  stepperStyle = 'default-list-mode',
  ...props
}: AddToCartOrSelectorProps) {
  const { product } = props;
  const isInCart = useCartStore(({ items }) => !!lineOf(skuOf(product), items));

  const isPressed = useRef(false);
  /** The stepper also comes by itself, as with a cart that was read: then the focus isn't its own. */
  const passToPlus = (plus: View | null) => {
    if (isPressed.current) takeFocus(plus);
    isPressed.current = false;
  };
  return (
    <>
      {isInCart ? (
        <QuantitySelector
          variant="listMode"
          style={stepperStyle}
          product={product}
          plusRef={passToPlus}
        />
      ) : (
        <AddToCartButton
          {...props}
          defaultMode
          selectedSku={[]}
          selectedSkuImage=""
          onPress={() => (isPressed.current = true)}
        />
      )}
      <TurnedButton isInCart={isInCart} />
    </>
  );
}
