import { ScrollView, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { ProgrammeMenuItem } from '@/state/loyalty/diferentTexts';
import { Button, Text } from '@/store/components/common/primitives';
import { useChipInView } from '@/store/components/common/useChipInView';

interface TopicsProps {
  items: ProgrammeMenuItem[];
  selected: number;
  select: (index: number) => void;
  sheet: Sheet;
}

/** What there is to read about the loyalty programme. */
export function Topics({ items, selected, select, sheet }: TopicsProps) {
  const { strip, noteChip } = useChipInView(selected);
  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={sheet.containerButtonsKnowMore}
        accessibilityRole="tablist"
      >
        {items.map(({ id, button }, index) => {
          const isSelected = index === selected;
          return (
            <Button
              key={id}
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected }}
              aria-selected={isSelected}
              style={[sheet.knowMoreButtonInfo, isSelected && sheet.selectedButtonInfo]}
              onLayout={({ nativeEvent: { layout } }) =>
                noteChip(index, layout.x + layout.width / 2)
              }
              onPress={() => select(index)}
            >
              <Text style={[sheet.knowMoreButtonText, isSelected && sheet.selectedButtonText]}>
                {button}
              </Text>
            </Button>
          );
        })}
      </ScrollView>
    </View>
  );
}
