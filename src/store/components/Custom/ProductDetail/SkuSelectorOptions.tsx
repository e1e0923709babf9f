import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';

import { nestedList } from '@/device/nestedList';
import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import type { CatalogSku, NormalizedProductDetail, SkuSpecification } from '@/state/catalog/types';
import { choiceName, isColour } from '@/state/product/choiceName';
import type { SkuSelection } from '@/state/product/skuChoice';
import { tellChoice } from '@/state/product/tellChoice';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { useChipInView } from '@/store/components/common/useChipInView';
import { colours, texts, touchSize } from '@/theme/looks';

export interface SkuSelectorOptionsProps {
  fields: SkuSpecification[];
  /** The whole product. Nothing can be chosen until it has come. */
  product?: NormalizedProductDetail;
  style: string;
  selectedSku: SkuSelection;
  /** The SKU that is shown; none when the chosen combination isn't sold. */
  sku?: CatalogSku;
  onStateChangeSelectedSku: (choices: SkuSelection) => void;
  /** Puts the choices of each field on one line that scrolls, with so much room at its end. */
  endOfLine?: number;
  /** Whether the machines are also told of a chosen combination that isn't sold. */
  tellsMismatch?: boolean;
}

/** What the customer can choose of the product, such as its size. */
export function SkuSelectorOptions(props: SkuSelectorOptionsProps) {
  const { fields, product, style, selectedSku, sku, onStateChangeSelectedSku, endOfLine } = props;
  const sheet = useStyles(style);
  const { StateMachine } = useCommons();
  const tell = useEffectEvent(() => {
    if (product && sku) tellChoice(product, { id: sku.itemId, value: selectedSku }, StateMachine);
    else if (product && props.tellsMismatch) tellChoice(product, {}, StateMachine);
  });
  useEffect(() => tell(), [product, sku]);
  const isMissing = !!product && !sku;

  return (
    <View style={sheet.mainContainerSku}>
      {fields.map((field) => {
        const { id, displayName } = field;
        const others = selectedSku.filter((choice) => choice.displayName !== displayName);
        return (
          <Field
            key={id}
            field={field}
            isWaiting={!product}
            chosen={selectedSku.find((choice) => choice.displayName === displayName)?.value}
            onChoose={(value) => onStateChangeSelectedSku([...others, { displayName, value }])}
            sheet={sheet}
            endOfLine={endOfLine}
          />
        );
      })}
      {/* Mounted before it has words, or screen readers miss them. */}
      <LiveText style={isMissing ? styles.note : styles.noNote}>
        {isMissing && 'No tenemos esta combinación. Elige otra.'}
      </LiveText>
    </View>
  );
}

interface FieldProps extends Pick<SkuSelectorOptionsProps, 'endOfLine'> {
  field: SkuSpecification;
  isWaiting: boolean;
  chosen?: string;
  onChoose: (value: string) => void;
  sheet: Sheet;
}

function Field({ field, isWaiting, chosen, onChoose, sheet, endOfLine }: FieldProps) {
  const current = field.values.findIndex(
    ({ label }) => label.toLowerCase() === chosen?.toLowerCase(),
  );
  const { strip, noteChip } = useChipInView(current);
  const chips = field.values.map(({ label, quantity }, index) => (
    <Chip
      key={label}
      label={label}
      isSoldOut={quantity === 0}
      isChosen={index === current}
      isWaiting={isWaiting}
      onPress={() => onChoose(label)}
      onLayout={({ nativeEvent: { layout } }) => noteChip(index, layout.x + layout.width / 2)}
      sheet={sheet}
    />
  ));
  return (
    <View
      style={sheet.containerSku}
      accessibilityRole="radiogroup"
      accessibilityLabel={field.displayName}
    >
      <Text style={sheet.titleSkuDisplayName}>{field.displayName}</Text>
      {endOfLine === undefined ? (
        <View style={[sheet.wrappSku, styles.chips]}>{chips}</View>
      ) : (
        <ScrollView
          {...nestedList}
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          bounces={false}
          contentContainerStyle={{ paddingRight: endOfLine }}
        >
          {chips}
        </ScrollView>
      )}
    </View>
  );
}

interface ChipProps extends Pick<FieldProps, 'isWaiting' | 'sheet'>, Pick<ViewProps, 'onLayout'> {
  label: string;
  isSoldOut: boolean;
  isChosen: boolean;
  onPress: () => void;
}

function Chip({ label, isSoldOut, isChosen, isWaiting, sheet, ...events }: ChipProps) {
  const name = choiceName(label);
  return (
    <Button
      style={styles.touch}
      activeOpacity={0.9}
      disabled={isWaiting}
      accessibilityRole="radio"
      accessibilityLabel={isSoldOut ? `${name}, agotado` : name}
      accessibilityState={{ checked: isChosen }}
      aria-checked={isChosen}
      {...events}
    >
      <View
        style={[
          sheet.containerItemsOptions,
          styles.chip,
          isChosen && sheet.containerItemsOptionsSelected,
        ]}
      >
        {isColour(label) && <View style={[styles.colour, { backgroundColor: label }]} />}
        <Text
          style={[
            sheet.textItem,
            isChosen && sheet.textItemSelected,
            styles.name,
            /\d/.test(name) && styles.measure,
          ]}
        >
          {name}
        </Text>
        {isSoldOut && <View style={sheet.containerProductUnavailable} />}
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  /** The sheet leaves room beside the choices for a stepper, which is in the bottom bar now. */
  chips: { flexWrap: 'wrap', width: '100%' },
  touch: { minWidth: touchSize, minHeight: touchSize, maxWidth: '100%' },
  /** Large texts need more than the sheet's height. */
  chip: { height: 'auto', minHeight: 34, flexDirection: 'row', gap: 6 },
  colour: { width: 18, height: 18, borderRadius: 9, borderWidth: 1, borderColor: colours.line },
  name: { flexShrink: 1 },
  /** The sheet begins each word with a capital, which is wrong for units such as "ml". */
  measure: { textTransform: 'none' },
  note: { ...texts.body, marginTop: 8 },
  /** On phones an empty text is as high as a line. */
  noNote: { height: 0 },
});
