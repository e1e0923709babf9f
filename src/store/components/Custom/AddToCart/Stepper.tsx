import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { skuOf } from '@/state/cart/productLine';
import type { ShownProduct } from '@/state/catalog/types';
import { LiveText } from '@/store/components/common/primitives';

import { type Step, StepButton } from './StepButton';

interface StepperProps {
  sheet: Sheet;
  product: ShownProduct;
  quantity: number;
  minus: Step;
  plus: Step;
  style?: StyleProp<ViewStyle>;
}

/** The stepper of cards and product pages. Its plus looks quiet once it stands at the product's stock. */
export function Stepper({ sheet, product, quantity, minus, plus, style }: StepperProps) {
  const stock = product.price?.AvailableQuantity ?? 0;
  const isAtStock = quantity >= stock;
  return (
    <View style={[sheet.containerQuantityDetail, style]}>
      <StepButton
        {...minus}
        glyph="–"
        name={product.name}
        style={minus.isDisabled ? sheet.buttonQuantityDetailDisabled : sheet.buttonQuantityDetail}
        glyphStyle={[sheet.textDecrement, minus.isDisabled && sheet.textDecrementDisabled]}
      />
      <View style={sheet.containerQuantity}>
        <LiveText
          // A new one for each SKU: only the customer's own changes of the quantity are said.
          key={skuOf(product)}
          startsSilent
          style={stock > 0 ? sheet.textQuantityDetail : sheet.textQuantityDetailDisabled}
          maxFontSizeMultiplier={1.2}
        >
          {quantity}
        </LiveText>
      </View>
      <StepButton
        {...plus}
        glyph="+"
        name={product.name}
        style={isAtStock ? sheet.buttonQuantityDetailDisabled : sheet.buttonQuantityDetail}
        glyphStyle={[sheet.textIncrement, isAtStock && sheet.textIncrementDisabled]}
      />
    </View>
  );
}
