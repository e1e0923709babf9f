import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { titledLink } from '@/framework/links/listLink';
import type { MegaMenuEntry } from '@/state/machines/cmsManager/types';
import { isExpressActive } from '@/state/store/activeSalesChannel';
import { Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import { listOf } from './menuPages';

/** Leads past the shelves to their whole lists. */
export function ShelfChips({ entries, sheet }: { entries: MegaMenuEntry[]; sheet: Sheet }) {
  const { Navigation, StateMachine } = useCommons();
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
              onPress={() =>
                Navigation.linkTo(
                  titledLink(listOf(entry), entry.name, isExpressActive(StateMachine)),
                )
              }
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
