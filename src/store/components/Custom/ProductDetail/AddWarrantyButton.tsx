import { StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { formatPrice } from '@/state/product/formatPrice';
import type { WarrantyOffer } from '@/state/warranty/types';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

const title = 'Añadir Garantía Extendida';

interface AddWarrantyButtonProps extends Pick<
  WarrantyOffer,
  'productWarrantyMonths' | 'productWarrantyPrice'
> {
  isChosen: boolean;
  onWarrantyChange: (isChosen: boolean) => void;
}

/** Whether the customer wants the extended warranty of an appliance. */
export function AddWarrantyButton({
  productWarrantyMonths,
  productWarrantyPrice,
  isChosen,
  onWarrantyChange,
}: AddWarrantyButtonProps) {
  const sheet = useStyles('styles-warranty');
  const options = [
    {
      text: `${productWarrantyMonths} Meses\n${formatPrice(productWarrantyPrice)}`,
      isWarranty: true,
    },
    { text: 'Sin Garantía', isWarranty: false },
  ];
  return (
    <View style={sheet.GralContainer}>
      <Text style={sheet.titleWarranty}>{title}</Text>
      <View style={sheet.container} accessibilityRole="radiogroup" accessibilityLabel={title}>
        {options.map(({ text, isWarranty }) => {
          const isSelected = isWarranty === isChosen;
          return (
            <Button
              key={text}
              style={[sheet.button, isSelected && sheet.selected]}
              accessibilityRole="radio"
              aria-checked={isSelected}
              onPress={() => onWarrantyChange(isWarranty)}
            >
              <Text
                style={[sheet.text, isSelected && sheet.selectedText]}
                numberOfLines={2}
                maxFontSizeMultiplier={1.5}
              >
                {text}
              </Text>
            </Button>
          );
        })}
      </View>
    </View>
  );
}

/** Keeps the room for `AddWarrantyButton` until the offer has come, so that nothing moves then. */
export function AwaitedWarranty() {
  const sheet = useStyles('styles-warranty');
  return <View style={[sheet.GralContainer, styles.awaited]} />;
}

const styles = StyleSheet.create({
  awaited: { height: 83, borderRadius: 8, backgroundColor: colours.line, opacity: 0.5 },
});
