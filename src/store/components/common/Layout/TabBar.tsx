/*
 * Draws a scrolling row of tabs whose selection belongs to the parent: a press or an arrow key
 * calls select with an index, and the highlight moves once the parent passes the new selected. The
 * refs to the tabs exist only so that focus can follow the arrow keys.
 */
import { useRef } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { colours, shadow, texts, touchSize } from '@/theme/looks';

import { Text } from '../primitives';

export interface TabItem {
  label: string;
}

interface TabBarProps {
  items: TabItem[];
  /**
   * An index into items, from 0.
   */
  selected: number;
  select: (index: number) => void;
  indicatorStyle?: StyleProp<ViewStyle>;
  hasShadow: boolean;
}

/** Where a key of the keyboard leads, in a browser. */
const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

export function TabBar({ items, selected, select, indicatorStyle, hasShadow }: TabBarProps) {
  // Filled by index as the tabs mount; an entry is null once its tab is gone.
  const tabs = useRef<(View | null)[]>([]);

  const followKey = ({ key }: { key: string }) => {
    // Adding the length before the remainder keeps it from going negative, so the ends wrap
    // around. With three tabs, left from 0 gives (0 - 1 + 3) % 3 = 2, and right from 2 gives (2 +
    // 1 + 3) % 3 = 0.
    const next = (selected + (steps[key] ?? 0) + items.length) % items.length;
    // Other keys have a step of 0 and end here, as do the arrows when there is a single tab;
    // otherwise each key press would select the same tab again.
    if (next === selected) return;
    select(next);
    // Focus has to move along with the selection, or the keyboard would stay on the tab it left.
    tabs.current[next]?.focus();
  };

  return (
    <View style={[styles.bar, hasShadow && styles.floating]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
        accessibilityRole="tablist"
      >
        {items.map(({ label }, index) => {
          const isSelected = index === selected;
          return (
            <Pressable
              key={index}
              ref={(tab) => void (tabs.current[index] = tab)}
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected }}
              aria-selected={isSelected}
              {...{ onKeyDown: followKey }}
              style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
              onPress={() => select(index)}
            >
              <Text style={isSelected ? styles.selectedLabel : styles.label}>{label}</Text>
              {isSelected && <View style={[styles.indicator, indicatorStyle]} />}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * Shared by both label styles, so that a selected tab differs only in font and colour.
 */
const label = { ...texts.body, color: colours.quiet };

const styles = StyleSheet.create({
  bar: { backgroundColor: colours.ground, borderBottomWidth: 1, borderColor: colours.line },
  floating: { boxShadow: shadow },
  tabs: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    minHeight: touchSize,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { backgroundColor: colours.grouped },
  label,
  selectedLabel: { ...label, fontFamily: texts.sectionTitle.fontFamily, color: colours.choice },
  indicator: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 3,
    backgroundColor: colours.choice,
  },
});
