/*
 * Asks `useProductList` for the products of `vrumoTerm` and shows them through `ListPage`. The
 * same `settings` go to both, so what is asked for and how it is drawn rest on one object. Beside
 * the drawing, an effect passes the total up to the owner through `setRecordsFilteredVrumo`.
 */
import { type ReactElement, useEffect, useEffectEvent } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { Loading } from '@/store/components/common/Loading/Loading';

import { ListPage } from '../ProductList/ListPage';
import { MoreAhead } from '../ProductList/notes';
import { columnsFor } from '../ProductList/ProductGrid';
import type { ListSettings } from '../ProductList/types';
import { useProductList } from '../ProductList/useProductList';

interface PLPVrumoContentProps {
  vrumoTerm: string;
  /** Told with each answer. Nobody knows the number after a request that failed. */
  setRecordsFilteredVrumo: (count?: number) => void;
  nothingFound: ReactElement;
}

/** The products that the express store has for a term. */
export function PLPVrumoContent(props: PLPVrumoContentProps) {
  const { vrumoTerm, setRecordsFilteredVrumo, nothingFound } = props;
  const { hooks } = useExtension();
  const list = useProductList(settings, {
    hooks,
    term: vrumoTerm,
    marked: 'none',
  });
  const { total, isWaiting } = list;

  // Says nothing while an answer is awaited, so the owner keeps the number it had. The effect
  // lists `isWaiting` beside `total`, so that the end of a wait is told even if the total stayed
  // the same.
  const tellTotal = useEffectEvent(() => {
    if (!isWaiting) setRecordsFilteredVrumo(total);
  });
  useEffect(() => tellTotal(), [total, isWaiting]);

  return (
    <ListPage
      settings={settings}
      list={list}
      columns={columnsFor()}
      nothingFound={nothingFound}
      waiting={<Loading sizeCircle={50} />}
      waitingForMore={<MoreAhead isLoading={!!list.loading} />}
    />
  );
}

const settings: ListSettings = {
  style: 'plp-product-list-vrumo',
  variant: 'default',
  maxCharts: 30,
  imgProps: { width: 150, height: 110 },
  quantityPerPage: 10,
};
