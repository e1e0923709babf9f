import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { beginTrace } from '@/framework/telemetry/beginTrace';
import { findSponsored, plainPath } from '@/state/catalog/auction';
import type { ParsedPath } from '@/state/catalog/parsePath';
import { isInCoverage } from '@/state/store/admitToExpress';
import { useOpenStore } from '@/state/storeSwitch/useOpenStore';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { Loading } from '@/store/components/common/Loading/Loading';

import { ListHeader } from './ListHeader';
import { ListPage } from './ListPage';
import { MoreAhead } from './notes';
import { columnsFor, ProductGrid } from './ProductGrid';
import type { ProductListNode } from './types';
import { useProductList } from './useProductList';

/** The page of a department, a collection or a search, or a list within another page. */
export const ProductList = (node: ProductListNode) =>
  node.props.variant === 'related' ? <RelatedProducts {...node} /> : <FoundProducts {...node} />;

function RelatedProducts({ props }: ProductListNode) {
  const { productRelated } = props;
  if (!productRelated) {
    return (
      <View style={styles.waiting}>
        <Loading />
      </View>
    );
  }
  return (
    <ProductGrid
      products={productRelated}
      settings={props}
      columns={columnsFor(props.numColumns)}
    />
  );
}

function FoundProducts({ props }: ProductListNode) {
  const { plp, searchPlp, vrumoTerm } = props;
  const { setIsLoadingVrumo, setRecordsFilteredVrumo, setIsEmptyProducts } = props;
  const sheet = useStyles(props.style);
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();
  const isCovered = isInCoverage(StateMachine);
  const cms = useCmsConfigStore(({ context }) => context);
  const stopLoadTrace = useRef<() => void>(undefined);
  useOpenStore();

  async function find(place: ParsedPath) {
    const stopTrace = beginTrace('ProductList-PLP_topSort');
    const sponsored = await findSponsored(hooks, place);
    if (sponsored.products.length > 0) stopTrace();
    return sponsored;
  }

  const list = useProductList(props, {
    hooks,
    term: vrumoTerm,
    marked: isCovered && cms?.configVrumo?.availableVrumoCMS ? 'all' : 'sponsored',
    ads: plp && cms?.topSortActive?.isActive ? { find, pathOf: plainPath } : undefined,
    async measure(load) {
      stopLoadTrace.current ??= beginTrace('ProductList-PLP_load');
      if (typeof (await load()) === 'object') stopLoadTrace.current();
    },
  });
  const atFoot = useFootRoom();
  const isLoading = !!list.loading;
  const { total } = list;

  const tellLoading = useEffectEvent(() => setIsLoadingVrumo?.(isLoading));
  useEffect(() => tellLoading(), [isLoading]);
  const tellTotal = useEffectEvent(() => {
    if (total) setRecordsFilteredVrumo?.(total);
    else if (total === 0) setIsEmptyProducts?.(true);
  });
  useEffect(() => tellTotal(), [total]);

  const place = vrumoTerm?.trim() ? 'vrumoList' : plp ? 'loadingListPLP' : 'loadingList';
  return (
    <ListPage
      settings={props}
      list={list}
      columns={columnsFor(props.numColumns)}
      header={<ListHeader settings={props} list={list} hasSearch={!!searchPlp} />}
      waiting={
        <View style={[styles.waiting, sheet[place]]}>
          <Loading />
        </View>
      }
      waitingForMore={<MoreAhead isLoading={isLoading} />}
      contentContainerStyle={atFoot}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 255, alignItems: 'center', justifyContent: 'center' },
});
