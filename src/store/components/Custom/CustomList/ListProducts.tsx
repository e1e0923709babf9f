/*
 * Draws the products of a list as rows of a grid. The skus are split into rows by toRows, and what
 * was found for each decides its cell: an object becomes a card, and a product without one yet
 * gets a skeleton. Rows of failed products become a note with a retry, and the footer counts the
 * unsold ones. If all have failed, a single failure takes the whole screen instead of a note per
 * row.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { useProductFlags } from '@/state/catalog/useProductFlags';
import { countOf } from '@/state/cart/describeLeftOut';
import type { ListDetailData } from '@/state/lists/useListDetail';
import { isExpressSelling } from '@/state/store/admitToExpress';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { List } from '@/store/components/common/List/List';
import { Text } from '@/store/components/common/primitives';

import { expressButton } from '../ProductCard/shelfCardHeight';
import { columnsFor, GridRow } from '../ProductList/ProductGrid';
import { ProductSkeletons } from '../ProductList/Skeleton';
import { ItemDetail } from './ItemDetail';
import { toRows } from './toRows';

interface ListProductsProps {
  list: Pick<ListDetailData, 'skus' | 'isOutdated' | 'retry' | 'removeProduct'>;
  /** The sheet of the screen and of its cards. */
  style: string;
}

/** About the height of a card, for what hasn't come yet. */
export const cardHeight = 250;
/**
 * What the express button adds to the height of a card: its margin and its own height.
 */
const expressRoom = expressButton.marginTop + expressButton.height;

/** Everything that was saved in a list, in its order: what hasn't come yet has its place. */
export function ListProducts({ list, style }: ListProductsProps) {
  const { skus, retry } = list;
  const sheet = useStyles(style);
  const columns = columnsFor();
  const flagsFiltered = useProductFlags();
  // Worked out again only when the array or the number of columns changes. The skus must therefore
  // come as a new array after a change, since one altered in place would leave the old rows.
  const rows = useMemo(() => toRows(skus, columns), [skus, columns]);
  const isSelling = isExpressSelling();

  // This return has to stay below the hooks, which must run in each render. An empty array passes
  // the test of every as well, so it would show the failure; ListDetail draws this component only
  // in the filled state.
  if (skus.every(({ found }) => found === 'failed')) {
    return <LoadFailure fillsScreen title="No pudimos cargar tus productos" retry={retry} />;
  }
  return (
    <List
      data={rows}
      // Keyed by place: when a product is removed, those behind it move up and the rows stay.
      keyExtractor={(_, place) => `${place}`}
      renderItem={({ item: row }) => {
        // Only the first cell is looked at. This relies on toRows making no empty row and never
        // mixing failed products with others, and the length of the row is then the number that
        // failed.
        if (row[0]!.found === 'failed') {
          return (
            <RetryNote
              style={sheet.containerRetry}
              text={`No pudimos cargar ${countOf(row.length)}`}
              retry={retry}
            />
          );
        }
        // Decided for the row as a whole: if one of two products may be express, both cells are
        // told, so that neighbours keep the same height.
        const besideExpress = isSelling && row.some(({ mayBeExpress }) => mayBeExpress);
        // Skeletons follow their row: 250 without the express button, and 250 plus expressRoom
        // with it. Otherwise the row would jump when the cards come.
        const height = besideExpress ? cardHeight + expressRoom : cardHeight;
        return (
          <GridRow columns={columns}>
            {row.map(({ skuId, found }) =>
              typeof found === 'object' ? (
                <ItemDetail
                  key={skuId}
                  style={style}
                  product={found}
                  besideExpress={besideExpress}
                  flagsFiltered={flagsFiltered}
                  onRemove={list.removeProduct}
                />
              ) : (
                <ProductSkeletons key={skuId} count={1} columns={1} height={height} />
              ),
            )}
          </GridRow>
        );
      }}
      ListFooterComponent={<Footer list={list} style={style} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

function Footer({ list, style }: ListProductsProps) {
  const sheet = useStyles(style);
  // Picks the wording too: 1 goes with "vende", and 3 with "venden".
  const unsold = list.skus.filter(({ found }) => found === 'unsold').length;
  // A failed row already offers the same retry, so the note about an outdated list is held back
  // then.
  const hasFailed = list.skus.some(({ found }) => found === 'failed');
  return (
    <View>
      {unsold > 0 && (
        <Text style={sheet.textUnsold}>
          {`${countOf(unsold)} de esta lista no se ${unsold === 1 ? 'vende' : 'venden'} en esta tienda`}
        </Text>
      )}
      {list.isOutdated && !hasFailed && (
        <RetryNote
          style={sheet.containerRetry}
          text="No pudimos ver si la lista ha cambiado"
          retry={list.retry}
        />
      )}
    </View>
  );
}
