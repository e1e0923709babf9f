import { StyleSheet, View } from 'react-native';

import { LateTaps } from '@/device/modal/LateTaps';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import { LoadingWithLogo } from '@/store/components/common/Loading/LoadingWithLogo';
import { colours } from '@/theme/looks';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { MenuLevel } from './MenuLevel';
import type { MenuPage } from './menuPages';
import { useMegaMenu } from './useMegaMenu';

const subTitles: Record<MenuPage['section'], string> = {
  departments: 'Encuentra todo lo que necesitas',
  Categorías: 'Explora nuestra tienda',
  SubCategorias: 'Todo lo que necesitas',
};

/** The menu of the whole catalogue: departments, their categories, and the shelves in those. */
export function ViewList({ sheet }: { sheet: Sheet }) {
  const { pages, isExpress, open, back } = useMegaMenu();
  const isConfigured = useCmsConfigStore(({ context }) => context !== null);
  // Nothing before the tab is opened: it is mounted together with the home, which loads first.
  if (!pages) return null;
  if (!isConfigured) return <LoadingWithLogo />;

  const { section, name } = pages.at(-1)!;
  const isTop = section === 'departments';
  return (
    <View style={[styles.screen, sheet.container]}>
      <View>
        <HeaderCustom
          props={{
            style: 'header-plp',
            headerTitle: isTop ? 'Categorías' : name,
            subTitle: subTitles[section],
            iconNameLeft: isTop ? '' : 'BackIcon',
            iconLeftLogicGoBack: true,
            logicBack: back,
            iconCart: true,
          }}
        />
        {/* On each change of the level: a second tap would lead up once more. */}
        {!isTop && <LateTaps key={pages.length} followsTap />}
      </View>
      {pages.map((page, depth) => (
        // The levels above stay as they were scrolled.
        <View key={depth} style={depth < pages.length - 1 ? styles.covered : styles.level}>
          <MenuLevel page={page} isExpress={isExpress} sheet={sheet} onToggle={open} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.ground },
  level: { flex: 1 },
  covered: { display: 'none' },
});
