import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import type { NormalizedProductDetail, SkuSpecification } from '@/state/catalog/types';
import { colourName, isColour } from '@/state/product/colourName';
import { type Choices, findSku } from '@/state/product/skuChoice';
import { tellChoice } from '@/state/product/tellChoice';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

interface SkuSelectorOptionsProps {
  product: NormalizedProductDetail;
  style: string;
  selectedSku: Choices;
  onStateChangeSelectedSku: (choices: Choices) => void;
}

/** What the customer can choose of the product, such as its size. */
export function SkuSelectorOptions(props: SkuSelectorOptionsProps) {
  const { product, style, selectedSku, onStateChangeSelectedSku } = props;
  const sheet = useStyles(style);
  const { StateMachine } = useCommons();
  useEffect(
    () => tellChoice(product, selectedSku, StateMachine),
    [product, selectedSku, StateMachine],
  );

  return (
    <View style={sheet.mainContainerSku}>
      {product.skuSpecifications.map((field) => {
        const { id, displayName } = field;
        const others = selectedSku.filter((choice) => choice.displayName !== displayName);
        return (
          <Field
            key={id}
            field={field}
            chosen={selectedSku.find((choice) => choice.displayName === displayName)?.value}
            onChoose={(value) => onStateChangeSelectedSku([...others, { displayName, value }])}
            sheet={sheet}
          />
        );
      })}
      <View accessibilityLiveRegion="polite">
        {!findSku(product, selectedSku) && (
          <Text style={styles.note}>No tenemos esta combinación. Elige otra.</Text>
        )}
      </View>
    </View>
  );
}

interface FieldProps {
  field: SkuSpecification;
  chosen?: string;
  onChoose: (value: string) => void;
  sheet: Sheet;
}

const Field = ({ field: { displayName, values }, chosen, onChoose, sheet }: FieldProps) => (
  <View style={sheet.containerSku} accessibilityRole="radiogroup" accessibilityLabel={displayName}>
    <Text style={sheet.titleSkuDisplayName}>{displayName}</Text>
    <View style={[sheet.wrappSku, styles.chips]}>
      {values.map(({ label, quantity }) => {
        const isChosen = label.toLowerCase() === chosen?.toLowerCase();
        const isSoldOut = quantity === 0;
        const name = isColour(label) ? colourName(label) : label;
        return (
          <Button
            key={label}
            style={styles.touch}
            activeOpacity={0.9}
            accessibilityRole="radio"
            accessibilityLabel={isSoldOut ? `${name}, agotado` : name}
            accessibilityState={{ checked: isChosen }}
            aria-checked={isChosen}
            onPress={() => onChoose(label)}
          >
            <View
              style={[
                sheet.containerItemsOptions,
                styles.chip,
                isChosen && sheet.containerItemsOptionsSelected,
              ]}
            >
              {isColour(label) && <View style={[styles.colour, { backgroundColor: label }]} />}
              <Text style={[sheet.textItem, isChosen && sheet.textItemSelected]}>{name}</Text>
              {isSoldOut && <View style={sheet.containerProductUnavailable} />}
            </View>
          </Button>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  /** The sheet leaves a third of the width to a stepper that stands at the foot of the page now. */
  chips: { flexWrap: 'wrap', width: '100%' },
  touch: { minWidth: touchSize, minHeight: touchSize },
  /** Large texts need more than the sheet's height. */
  chip: { height: 'auto', minHeight: 34, flexDirection: 'row', gap: 6 },
  colour: { width: 18, height: 18, borderRadius: 9, borderWidth: 1, borderColor: colours.line },
  note: { ...texts.body, marginTop: 8 },
});
