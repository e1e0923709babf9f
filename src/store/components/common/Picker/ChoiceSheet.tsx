/*
 * Draws a list of radio rows in a sheet at the bottom of the screen. Whether it is open and which
 * row is marked come from the parent through `isOpen` and `value`; nothing is kept here. A press
 * on a row hands the whole item up and then asks to be closed, and `SheetGround` asks the same
 * through `onClose` for a press beside the sheet. The sheet goes away when the parent answers with
 * `isOpen` false.
 */
import {
  type ColorValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colours, sheetPanel, texts, touchSize } from '@/theme/looks';

import { Button, Icons, Text } from '../primitives';
import { SheetGround } from '../Sheet/SheetGround';

export interface PickerItem {
  value: string;
  label: string;
}

interface ChoiceSheetProps {
  isOpen: boolean;
  items: PickerItem[];
  value?: string;
  title?: string;
  /** Stands below the title. */
  text?: string;
  markColor?: ColorValue;
  /** Laid over the looks of the items' texts. */
  optionStyle?: StyleProp<TextStyle>;
  onPick: (item: PickerItem) => void;
  onClose: () => void;
}

/** A list at the bottom of the screen. A choice closes it, and so does a press beside it. */
export function ChoiceSheet({ isOpen, items, value, title, text, ...props }: ChoiceSheetProps) {
  // The inset is added to the sheet's own 16, so with an inset of 34 the last row ends 50 above
  // the screen's edge.
  const { bottom } = useSafeAreaInsets();
  const { markColor = colours.choice, optionStyle, onPick, onClose } = props;
  return (
    <SheetGround isOpen={isOpen} title={title} onClose={onClose} lacksCross>
      <View style={[styles.sheet, { paddingBottom: 16 + bottom }]}>
        {title && (
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
        )}
        {text && <Text style={styles.text}>{text}</Text>}
        <ScrollView accessibilityRole="radiogroup" accessibilityLabel={title}>
          {items.map((item, place) => {
            // Without a `value` no row is marked, as each item has a text for its value. Items
            // that share a value are all marked, and the place as key still tells their rows
            // apart.
            const isChosen = item.value === value;
            return (
              <Button
                key={place}
                style={styles.row}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                aria-checked={isChosen}
                onPress={() => {
                  // The parent hears of the choice before it is asked to close, also when the row
                  // was chosen already.
                  onPick(item);
                  onClose();
                }}
              >
                <Text style={[isChosen ? styles.chosen : texts.body, optionStyle]}>
                  {item.label}
                </Text>
                {isChosen && <Icons.Check stroke={markColor} />}
              </Button>
            );
          })}
        </ScrollView>
      </View>
    </SheetGround>
  );
}

/**
 * The height limit leaves ground free above a long list, where a press closes the sheet, and the
 * rows scroll within it.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: '75%',
    paddingTop: 20,
    ...sheetPanel,
  },
  title: { ...texts.sectionTitle, paddingHorizontal: 16, paddingBottom: 8 },
  text: { ...texts.secondary, paddingHorizontal: 16, paddingBottom: 8 },
  row: {
    minHeight: touchSize + 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
  },
  chosen: {
    ...texts.strong,
    color: colours.choice,
  },
});
