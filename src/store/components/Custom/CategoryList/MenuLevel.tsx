import { StyleSheet, View } from 'react-native';

import { LateTaps } from '@/device/modal/LateTaps';
import type { Sheet } from '@/framework/documents';
import type { MegaMenuEntry } from '@/state/machines/cmsManager/types';
import { InViewScroll } from '@/store/components/common/InView/InViewScroll';

import { StoreSearch } from '../SearchInput/StoreSearch';
import { BenefitsPLP } from '../Slider/BenefitsPLP';
import { CardCategories } from './CardCategories';
import { EmptyLevel } from './EmptyLevel';
import type { MenuPage } from './menuPages';
import { Shelves } from './Shelves';
import { ShelfChips } from './ShelfChips';

interface MenuLevelProps {
  page: MenuPage;
  isExpress: boolean;
  sheet: Sheet;
  onToggle: (entry: MegaMenuEntry) => void;
}

/** Cards of the categories on a level, or the shelves on the last one. */
export function MenuLevel({ page, isExpress, sheet, onToggle }: MenuLevelProps) {
  const { section, values } = page;
  const hasShelves = section === 'SubCategorias';
  return (
    <InViewScroll
      style={sheet.containerCategories}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      {hasShelves && <ShelfChips entries={values} sheet={sheet} />}
      {hasShelves && isExpress && (
        <View style={styles.benefits}>
          <BenefitsPLP />
        </View>
      )}
      <StoreSearch
        mainStyle="categories-search"
        expressStyle="categories-search-vrumo"
        text="Busca por producto, subcategoría…"
        isMenuPage
      />
      {values.length === 0 ? (
        <EmptyLevel />
      ) : hasShelves ? (
        <Shelves page={page} />
      ) : (
        <View style={styles.cards}>
          {values.map((entry, place) => (
            <View key={place} style={styles.cell}>
              <CardCategories item={entry} onToggle={onToggle} style={sheet} />
            </View>
          ))}
        </View>
      )}
      {/* A second tap on what has opened the level would choose something on it. */}
      {section !== 'departments' && <LateTaps followsTap />}
    </InViewScroll>
  );
}

const styles = StyleSheet.create({
  // What comes last can be scrolled out from under the assistant's avatar.
  content: { flexGrow: 1, paddingBottom: 80 },
  benefits: { marginVertical: 15 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', padding: 12 },
  cell: { width: '50%', padding: 4 },
});
