import { StyleSheet } from 'react-native';
import { useShallow } from 'zustand/react/shallow';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import type { AddedProduct, SkuChoice } from '@/state/cart/CartItemDraft';
import { skuOf } from '@/state/cart/productLine';
import { useCartStore } from '@/state/cart/useCartStore';
import { expressStore } from '@/state/store/activeSalesChannel';
import type { WarrantyCartItem } from '@/state/warranty/types';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import type { CardSettings } from './types';
import {
  isAtLimit,
  kitState,
  limitReached,
  productState,
  unitsOf,
  unitsOnCard,
} from './buttonState';
import { addsParts, pressOnCard, pressOnPage } from './pressButton';
import { isWarrantyChanged } from './warrantyWish';

/** What a card hands to its button. */
export interface AddToCartProps extends Pick<
  CardSettings,
  | 'style'
  | 'analyticsTagAdd'
  | 'collection'
  | 'isMostPopular'
  | 'isActiveShowAnalytics'
  | 'isLastCraving'
> {
  product: AddedProduct;
  /** The SKU of the warranty that is added together with the product, and its line. */
  warrantyPlu?: string | null;
  productWarranty?: WarrantyCartItem | null;
}

export interface AddToCartButtonProps extends AddToCartProps, SkuChoice {
  /** How the button looks: on a product's page it stands beside its stepper. */
  variant?: 'detailMode';
  /** Whether the product is a kit whose parts, `productsFractional`, are chosen one by one. */
  isFractional?: boolean;
  productsFractional?: AddedProduct[];
  /** The customer doesn't want the warranty that the page offers: it is taken out of the cart. */
  isWarrantyDeclined?: boolean;
  /** Hears of each press, before anything changes. */
  onPress?: () => void;
}

/** Puts a product into the cart. On its page it also changes how much of it the cart has. */
export function AddToCartButton(props: AddToCartButtonProps) {
  const { product, variant, productsFractional = [] } = props;
  const sheet = useStyles(props.style);
  const commons = useCommons();
  const express = expressStore(commons.StateMachine);
  const isOnPage = variant === 'detailMode';

  const { label, isDisabled } = useCartStore(
    useShallow((cart) => {
      if (isAtLimit(express, cart)) return limitReached;
      if (addsParts(props))
        return kitState(productsFractional.map((part) => unitsOf(skuOf(part), cart)));
      if (!isOnPage) return productState(unitsOnCard(skuOf(product), cart));
      return productState(unitsOf(skuOf(product), cart), isWarrantyChanged(props, cart.items));
    }),
  );
  const isQuiet = isDisabled || label === 'Agregado';

  return (
    <Button
      style={[
        isQuiet ? sheet.buttonStyleDisabled : sheet.buttonStyle,
        (isOnPage || addsParts(props)) && styles.inBar,
        isOnPage && styles.besideStepper,
      ]}
      accessibilityLabel={`${label} ${product.name ?? ''}`}
      disabled={isDisabled}
      onPress={() => {
        props.onPress?.();
        (isOnPage ? pressOnPage : pressOnCard)(props, commons);
      }}
    >
      <Text
        style={[sheet.textButton, isQuiet && styles.quiet]}
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.2}
      >
        {label}
      </Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  /** The sheet's width leaves the bar of a product's page with another margin on each phone. */
  inBar: { flexGrow: 1, flexShrink: 1, width: 'auto', marginHorizontal: 0 },
  /** Where less is left for it, as in a browser that shows all twice as large, it stands below the stepper. */
  besideStepper: { flexBasis: 88 },
  /** The grounds of quiet buttons are too light for a white text. */
  quiet: { color: colours.text },
});
