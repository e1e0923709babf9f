import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { takeFocus } from '@/device/keyboardFocus';
import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { formatNumber } from '@/framework/utilities/formatNumber';
import { useIsExpress } from '@/state/store/useIsExpress';
import { ArrowDownCategory } from '@/store/components/common/Icons/ArrowDownCategory';
import { Button, Link, LiveText, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import { StoreSearch } from '../SearchInput/StoreSearch';
import { BenefitsPLP } from '../Slider/BenefitsPLP';
import { AgeRestrictionBanner } from './AgeRestrictionBanner';
import { PLPActionSheet } from './PLPActionSheet';
import { readRestrictions } from './restrictions';
import { SortOptions } from './SortOptions';
import { StopAndCompare } from './StopAndCompare';
import type { ListSettings } from './types';
import type { ProductListData } from './useProductList';

interface ListHeaderProps {
  settings: ListSettings;
  list: ProductListData;
  /** Whether customers can search from here. */
  hasSearch: boolean;
}

/** What stands above the products, and moves away with them. */
export function ListHeader({ settings, list, hasSearch }: ListHeaderProps) {
  const sheet = useStyles(settings.style);
  const isExpress = useIsExpress();
  const { Navigation } = useCommons();
  const { titleBar = '', textBar = '', textLinkBar = '', restrictedMessages } = settings;
  const isSortable = !!settings.orderBy?.options?.length || settings.priceRange?.visible;
  const count = formatNumber(list.total ?? 0);
  return (
    <>
      {settings.showTitleBar && !!list.total && (
        <View style={styles.titleBar}>
          <Text style={texts.sectionTitle} accessibilityRole="header">
            {titleBar}
          </Text>
          <Text style={styles.titleCount}>{`(${count} ${textBar})`}</Text>
          {!!textLinkBar && (
            <Link href="/search" text={textLinkBar} style={{ text: styles.link }} />
          )}
        </View>
      )}
      {hasSearch && isExpress && (
        <View style={sheet.containerBenefitsVrumo}>
          <BenefitsPLP />
        </View>
      )}
      {hasSearch && (
        <StoreSearch
          mainStyle="input-search-plp"
          expressStyle="plp-search-vrumo"
          text={isExpress ? 'Busca por producto, subcategoría…' : 'Encuentra todo lo que necesitas'}
          list={`/plp-search/?term={term}${list.keptSort ? `&orderBy=${list.keptSort}` : ''}`}
        />
      )}
      {isSortable && list.total !== 0 && (
        <>
          <View style={styles.row}>
            <StopAndCompare />
            <SortButton settings={settings} list={list} />
          </View>
          {list.total !== undefined && (
            <LiveText style={styles.count}>{`Mostrando ${count} productos`}</LiveText>
          )}
        </>
      )}
      <AgeRestrictionBanner
        props={{ restrictedMessages, ...readRestrictions(Navigation.route()?.params) }}
      />
    </>
  );
}

function SortButton({ settings, list }: Omit<ListHeaderProps, 'hasSearch'>) {
  const [isOpen, setIsOpen] = useState(false);
  const options = settings.orderBy?.options;
  if (!options?.length) return null;
  const chosen = options[list.sortIndex]?.name ?? ' Seleccionar';
  return (
    <>
      <Button
        // It comes anew with the list that it has sorted.
        ref={list.hasSorted ? takeFocus : undefined}
        style={styles.sort}
        accessibilityLabel={`Organizar por: ${chosen.trim()}`}
        onPress={() => setIsOpen(true)}
      >
        <Text style={texts.secondary}>Organizar por</Text>
        <View style={styles.choice}>
          <Text style={styles.chosen} numberOfLines={1}>
            {chosen}
          </Text>
          <ArrowDownCategory width={12} height={12} viewBox="0 0 22 16" />
        </View>
      </Button>
      <PLPActionSheet
        title="Organizar por"
        displayActionSheet={isOpen}
        closeActionSheet={setIsOpen}
        actionSheetContent={
          <SortOptions
            options={options}
            chosen={list.sortIndex}
            style={settings.style}
            onChoose={(index) => {
              setIsOpen(false);
              list.chooseSort(index);
            }}
            onClose={() => setIsOpen(false)}
          />
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  titleBar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
    paddingTop: 12,
  },
  titleCount: { ...texts.body, color: colours.quiet },
  link: { ...texts.body, color: colours.choice, marginLeft: 'auto' },
  row: {
    minHeight: touchSize,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
  },
  // What doesn't fit beside its label stands below it.
  sort: {
    minHeight: touchSize,
    flexGrow: 1,
    flexShrink: 1,
    // Where less is left for it, as in a browser that shows all twice as large, it stands in a line of its own.
    flexBasis: 136,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'flex-end',
    columnGap: 4,
  },
  choice: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  chosen: {
    ...texts.secondary,
    flexShrink: 1,
    fontFamily: texts.sectionTitle.fontFamily,
    color: colours.choice,
  },
  count: { ...texts.secondary, paddingHorizontal: 16, paddingBottom: 8 },
});
