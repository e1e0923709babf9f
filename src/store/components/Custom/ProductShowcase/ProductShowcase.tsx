/*
 * Lays out one showcase node in one of three forms, tested in this order: most popular, tabs, or
 * title with link. All three take their products from the same helper, which turns a filter into a
 * list that loads once it is near. The list reports back through setIsEmpty, and a focus effect
 * clears that flag so the list can try again. Nodes that isEqual finds equal do not cause a new
 * render.
 */
import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { isEqual } from '@/framework/utilities/isEqual';
import { useShopChanges } from '@/state/store/useShopChanges';
import { logBannerView } from '@/store/components/common/Banners/logBannerEvent';
import { InView } from '@/store/components/common/InView/InView';
import { WhenNear } from '@/store/components/common/InView/WhenNear';

import { ProductListShowCase } from './ProductListShowCase';
import { shelfFilter, tabFilter } from './shelfFilter';
import { SeeAll, ShelfTitles } from './ShelfHeader';
import { ShelfPlaceholder } from './ShelfPlaceholder';
import { ShelfTabs } from './ShelfTabs';
import type { ShelfFilter, ShowcaseNode } from './types';

/** A shelf of products: under its title, under tabs, or with what customers buy most. */
export const ProductShowcase = memo(function ProductShowcase(node: ShowcaseNode) {
  const { props = {} } = node;
  const { isMostPopular, collections, categories, analyticsTag } = props;
  const { isActiveHeaderTitleCms = true, isActiveShowCaseCms = true } = props;
  const sheet = useStyles(node.styles);
  const shopChanges = useShopChanges();
  // isHide is only the starting value of the flag; later changes of the prop are not taken over.
  const [isEmpty, setIsEmpty] = useEmptyFlag(shopChanges, props.isHide);
  const [selected, setSelected] = useState(0);

  // The filter and shopChanges make up the list's key, so changing either throws the list away and
  // mounts a new one with fresh products and scroll position. The tag goes to the list only for
  // the most popular shelf.
  const products = (filter: ShelfFilter) => (
    <WhenNear placeholder={<ShelfPlaceholder />}>
      <ProductListShowCase
        // The products of another tab, or of other shops, begin at the start of the shelf.
        key={JSON.stringify([filter, shopChanges])}
        {...filter}
        style={props.stylesProductList}
        setIsEmptyProducts={setIsEmpty}
        isMostPopular={isMostPopular}
        category_l1={props.category_l1}
        analyticsTag={isMostPopular ? analyticsTag : undefined}
      />
    </WhenNear>
  );
  const reportView = () => logBannerView(analyticsTag);

  // Stands before the test of isEmpty on purpose: this shelf keeps its title when no products are
  // found. Its view is measured on the whole block, so it is reported without a link too.
  if (isMostPopular) {
    // Either switch is enough here: with categories set, the shelf shows even if
    // isActiveShowCaseCms is false.
    if (!isActiveShowCaseCms && !categories) return null;
    return (
      <InView style={[styles.shelf, sheet.container]} onView={reportView}>
        {isActiveHeaderTitleCms && (
          <View style={[sheet.header, styles.lifted]}>
            <ShelfTitles sheet={sheet} props={props} />
            <SeeAll sheet={sheet} props={props} />
          </View>
        )}
        <View style={sheet.separatorText} />
        {products(shelfFilter(props))}
      </InView>
    );
  }
  // Unmounts the list along with the titles, so the list cannot bring itself back; the flag has to
  // be cleared from outside it.
  if (isEmpty) return null;
  // An empty array counts as tabs too. If the chosen index lies beyond the list, say 2 after it
  // shrank to two tabs, an empty tab is used for the filter. This form does not look at
  // isActiveShowCaseCms.
  if (collections) {
    if (categories) return null;
    return (
      <View style={[styles.shelf, sheet.container]}>
        <ShelfTabs sheet={sheet} tabs={collections} selected={selected} select={setSelected} />
        {products(tabFilter(collections[selected] ?? {}))}
      </View>
    );
  }
  if (!isActiveShowCaseCms) return null;
  // Only the link is wrapped in InView, so with link set to false no view is reported. A missing
  // link prop counts as wanted.
  return (
    <View style={[styles.shelf, sheet.container]}>
      <View style={sheet.header}>
        {isActiveHeaderTitleCms && <ShelfTitles sheet={sheet} props={props} />}
        {props.link !== false && (
          <InView onView={reportView}>
            <SeeAll sheet={sheet} props={props} />
          </InView>
        )}
      </View>
      <View style={sheet.separatorText} />
      {products(shelfFilter(props))}
    </View>
  );
}, isEqual);

/** A shelf without products is hidden until its screen is opened again, or the customer's address or shops change. */
function useEmptyFlag(shopChanges: number, isHide = false) {
  const [isEmpty, setIsEmpty] = useState(isHide);
  const { StateMachine } = useCommons();
  // The value is used for nothing but comparison: when it differs from the last render,
  // useCallback makes a new effect, and a focused screen runs that at once.
  const reload = StateMachine.getData('geoManager')?.context.addAddressForm?.reload;
  // eslint-disable-next-line react-hooks/exhaustive-deps -- other values are the signal
  useFocusEffect(useCallback(() => setIsEmpty(false), [reload, shopChanges]));
  return [isEmpty, setIsEmpty] as const;
}

const styles = StyleSheet.create({
  // Room towards banners, which have none of their own around them.
  shelf: { paddingBottom: 8 },
  lifted: { marginTop: -15 },
});
