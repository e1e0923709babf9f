import { type RefCallback, useState } from 'react';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';

import { touchSize } from '@/theme/looks';

import { Text } from '../primitives';

import { ChoiceSheet, type PickerItem } from './ChoiceSheet';

interface PickerProps {
  items: PickerItem[];
  /** The value of the chosen item. */
  value?: string;
  onPick: (item: PickerItem) => void;
  /** Heads the list, and names the field for a screen reader. */
  label?: string;
  /** How the chosen item looks in the closed field. */
  style?: StyleProp<TextStyle>;
  /** The colour of the check at the chosen item. */
  markColor?: ColorValue;
  /** Has a screen reader say that the choice is wrong; the eye sees it around the field. */
  isInvalid?: boolean;
  /** Lets a form move the focus here. */
  componentRef?: RefCallback<{ focus(): void }>;
}

/** A field that shows a choice and opens the list to choose from. */
export function Picker({
  items,
  value,
  onPick,
  label,
  style,
  markColor,
  isInvalid,
  componentRef,
}: PickerProps) {
  const [isOpen, setOpen] = useState(false);
  const chosen = items.find((item) => item.value === value)?.label ?? value;

  function open() {
    // Else it comes back with the form, for the field that one has typed in before.
    Keyboard.dismiss();
    setOpen(true);
  }

  return (
    <>
      <TouchableOpacity
        ref={componentRef}
        style={styles.closed}
        accessibilityRole="button"
        accessibilityLabel={[label, chosen].filter(Boolean).join(': ')}
        accessibilityState={{ expanded: isOpen }}
        accessibilityHint={isInvalid ? 'Tiene un error' : undefined}
        onPress={open}
      >
        <Text style={style} numberOfLines={1}>
          {chosen}
        </Text>
      </TouchableOpacity>
      <ChoiceSheet
        isOpen={isOpen}
        items={items}
        value={value}
        title={label}
        markColor={markColor}
        onPick={onPick}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The end is free for the arrow that a field draws over it.
  closed: { flex: 1, minHeight: touchSize, justifyContent: 'center', paddingRight: 32 },
});
