import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { settings } from '@/device/settings';
import type { Sheet } from '@/framework/documents';
import type { NormalizedProductDetail } from '@/state/catalog/types';
import { Html } from '@/store/components/common/Html/Html';
import { Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

interface TabsDescriptionProps {
  product: NormalizedProductDetail;
  styles: Sheet;
}

const tabs = ['Descripción', 'Especificaciones'];

/** What the maker says about the product, and its data. */
export function TabsDescription({ product, styles: sheet }: TabsDescriptionProps) {
  const { description, slug, specifications } = product;
  const [selected, select] = useState(0);
  const noDescription = useMemo(
    () => <Text style={sheet.textNotSpecifications}>No hay descripción para este producto</Text>,
    [sheet],
  );

  return (
    <View style={sheet.specificationsContainer}>
      <View style={sheet.specificationsButtonsContainer} role="tablist">
        {tabs.map((label, index) => {
          const isSelected = index === selected;
          return (
            <TouchableOpacity
              key={label}
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected }}
              aria-selected={isSelected}
              activeOpacity={0.9}
              style={[own.tab, isSelected ? sheet.activeButton : sheet.inactiveButton]}
              onPress={() => select(index)}
            >
              <Text
                style={[sheet.buttonText, !isSelected && sheet.buttonTextInactive, own.label]}
                maxFontSizeMultiplier={1.2}
              >
                {label}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
      {/* Hidden and not removed, so that it stays as it was while the other tab is shown. */}
      <View role="tabpanel" aria-label={tabs[0]} style={selected !== 0 && own.hidden}>
        <Html
          html={description ?? ''}
          page={`${settings.NORVANTA_WEB_STORE}/${slug}/p`}
          isSentence
          textStyle={sheet.textDescription}
          otherwise={noDescription}
        />
      </View>
      {selected === 1 && (
        <View role="tabpanel" aria-label={tabs[1]}>
          <Specifications specifications={specifications} sheet={sheet} />
        </View>
      )}
    </View>
  );
}

interface SpecificationsProps {
  specifications: NormalizedProductDetail['specifications'];
  sheet: Sheet;
}

function Specifications({ specifications, sheet }: SpecificationsProps) {
  if (!specifications?.length) {
    return (
      <Text style={sheet.textNotSpecifications}>No hay especificaciones para este producto</Text>
    );
  }
  return (
    <View style={sheet.specificationsInfoContainer}>
      {specifications.filter(isForCustomers).map(({ name, values = [] }, index) => (
        <View
          key={index}
          style={[
            sheet.specificationsInfoRowContainer,
            own.row,
            index % 2 ? sheet.evenRowColor : sheet.oddRowColor,
          ]}
        >
          <View style={sheet.specificationsInfoRowName}>
            <Text style={sheet.specificationsTextName}>{name}</Text>
          </View>
          <View style={[sheet.specificationsInfoRowValue, own.values]}>
            {values.map((value, place) => (
              <Text key={place} style={[sheet.specificationsTextValueName, own.value]}>
                {value}
              </Text>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/** The others are data for the app and the web store, not for customers. */
const isForCustomers = ({ name }: { name: string }) =>
  !name.includes('_') && name !== 'ean' && !name.includes('html');

const own = StyleSheet.create({
  tab: { minHeight: touchSize, justifyContent: 'flex-end' },
  /** The sheet's line height is lower than the letters. */
  label: { lineHeight: 18 },
  hidden: { display: 'none' },
  /** The sheet has all rows equally high, which cuts long texts. */
  row: { flex: 0, flexBasis: 'auto' },
  values: { paddingVertical: 10 },
  /** As wide as its cell, so that a long word is broken instead of leaving it. */
  value: { width: '100%', textAlign: 'center' },
});
