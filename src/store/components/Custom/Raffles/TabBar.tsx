import { StyleSheet, View } from 'react-native';

import { Button, Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { touchSize } from '@/theme/looks';

import { COLORS } from './COLORS';

interface TabBarProps<Key extends string> {
  tabs: readonly { key: Key; title: string }[];
  selectedTab: Key;
  onTabPress: (key: Key) => void;
}

export const TabBar = <Key extends string>({ tabs, selectedTab, onTabPress }: TabBarProps<Key>) => (
  <View style={styles.bar} role="tablist">
    {tabs.map(({ key, title }) => {
      const isSelected = key === selectedTab;
      return (
        <Button
          key={key}
          accessibilityRole="tab"
          aria-selected={isSelected}
          activeOpacity={0.7}
          style={[styles.tab, isSelected && styles.selectedTab]}
          onPress={() => onTabPress(key)}
        >
          <Text style={[styles.title, isSelected && styles.selectedTitle]}>{title}</Text>
        </Button>
      );
    })}
  </View>
);

const { fonts, fontSize } = theme;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: COLORS.mediumGrey,
    backgroundColor: COLORS.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: touchSize },
  selectedTab: { borderBottomWidth: 2, borderColor: COLORS.tabIndicator },
  title: { fontFamily: fonts.primary.medium, fontSize: fontSize[3], color: '#808080' },
  selectedTitle: { fontFamily: fonts.primary.extraBold, color: COLORS.primary },
});
