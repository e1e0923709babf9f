/*
 * Draws a row of tabs that scrolls sideways, one for each shelf content. It keeps no selection of
 * its own: a press hands the tab's index to select, and the mark moves only when the parent passes
 * a new selected.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

import type { ShelfContent } from './types';

interface ShelfTabsProps {
  sheet: Sheet;
  tabs: ShelfContent[];
  /**
   * An index into tabs, counted from 0; a number outside the list marks none.
   */
  selected: number;
  select: (index: number) => void;
}

export const ShelfTabs = ({ sheet, tabs, selected, select }: ShelfTabsProps) => (
  <View style={[sheet.header, sheet.headerCollections]}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={sheet.scrollCollections}
      accessibilityRole="tablist"
    >
      {tabs.map(({ text }, index) => {
        const isSelected = index === selected;
        // The place serves as key, so two tabs with the same text don't clash.
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => select(index)}
            style={[
              styles.tab,
              sheet.buttonTabCollections,
              isSelected && sheet.buttonTabCollectionSelected,
            ]}
          >
            <Text style={[sheet.textTabCollections, isSelected && sheet.textTabCollectionSelected]}>
              {text}
            </Text>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  </View>
);

/**
 * The text stands at the lower edge of the touch area.
 */
const styles = StyleSheet.create({ tab: { minHeight: touchSize, justifyContent: 'flex-end' } });
