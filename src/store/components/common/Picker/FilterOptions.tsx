/*
 * Shows the label of the current filter in a button and opens a `ChoiceSheet` with all the
 * options. Only whether the sheet is open is kept here; the filter itself is the parent's `value`.
 * A pick travels from the sheet through `onPick` to the parent, then the sheet calls `onClose`,
 * which resets `isOpen`.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import type { Sheet } from '@/framework/documents';

import { ArrowDownCategory } from '../Icons/ArrowDownCategory';
import { Button, Text } from '../primitives';
import { useIsLow } from '../useIsLow';
import { ChoiceSheet, type PickerItem } from './ChoiceSheet';

interface FilterOptionsProps {
  sheet: Sheet;
  items: PickerItem[];
  value: string;
  /**
   * Gets the bare value, while `ChoiceSheet` hands over the whole item.
   */
  onPick: (value: string) => void;
}

/** Says what a list is filtered by, and opens the other choices. */
export function FilterOptions({ sheet, items, value, onPick }: FilterOptionsProps) {
  const [isOpen, setIsOpen] = useState(false);
  const isLow = useIsLow();
  // On a window that isn't low this is `false`, which React Native skips in a list of styles.
  const smallText = isLow && sheet.smallText;
  // A value that no item has gives an empty text, so the button never shows a raw value.
  const chosen = items.find((item) => item.value === value)?.label ?? '';

  function open() {
    // Else it comes back afterwards, for the search that one has typed in before.
    Keyboard.dismiss();
    setIsOpen(true);
  }

  return (
    <View style={sheet.filterContainer}>
      <Text style={[sheet.filterText, smallText]}>Filtrar por:</Text>
      <Button
        style={sheet.filterButton}
        accessibilityLabel={`Filtrar por: ${chosen}`}
        aria-expanded={isOpen}
        onPress={open}
      >
        <Text style={[sheet.filterButtonText, smallText]}>{chosen}</Text>
        <ArrowDownCategory width={14} height={14} viewBox="0 0 22 22" />
      </Button>
      <ChoiceSheet
        isOpen={isOpen}
        title="Filtrar por"
        text="Selecciona una opción"
        items={items}
        value={value}
        optionStyle={[sheet.optionText, isLow && sheet.smallOption]}
        onPick={(item) => onPick(item.value)}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}
