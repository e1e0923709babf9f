import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { titledLink } from '@/framework/links/listLink';
import type { MegaMenuEntry } from '@/state/machines/cmsManager/types';
import { useOpenBanner } from '@/store/components/common/Banners/useOpenBanner';
import { Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import { listOf } from './menuPages';

/** Leads past the shelves to their whole lists. */
export function ShelfChips({ entries, sheet }: { entries: MegaMenuEntry[]; sheet: Sheet }) {
  const openList = useOpenBanner(titledLink);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={sheet.containerMinSliderSubCategories}
    >
      {entries.map(
        (entry, place) =>
          entry.name && (
            <TouchableOpacity
              key={place}
              style={styles.link}
              accessibilityRole="link"
              onPress={() => openList(listOf(entry), entry.name)}
            >
              <Text style={[styles.name, sheet.itemMinSliderSubCategories]}>{entry.name}</Text>
            </TouchableOpacity>
          ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  link: { minHeight: touchSize, justifyContent: 'center' },
  name: { ...texts.secondary, color: colours.choice },
});
