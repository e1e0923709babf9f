import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';

import { ListFailure, MoreLetters, NothingFound } from './notes';
import { ProductGrid } from './ProductGrid';
import type { ProductListNode } from './types';
import type { ProductListData } from './useProductList';

interface ListPageProps {
  settings: ProductListNode['props'];
  list: ProductListData;
  columns: number;
  /** Moves away with the products. */
  header?: ReactElement;
  /** Stands in for products that are on their way. */
  waiting: ReactElement;
  waitingForMore: ReactElement;
  nothingFound?: ReactElement;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The header and the products, in one list that moves as a whole. */
export function ListPage({ settings, list, columns, header, ...page }: ListPageProps) {
  const sheet = useStyles(settings.style);

  let empty = page.waiting;
  if (list.needsLetters) empty = <MoreLetters />;
  else if (list.failed) empty = <ListFailure retry={list.retry} />;
  else if (list.total === 0) empty = page.nothingFound ?? <NothingFound />;

  let footer = <View style={sheet.limitPage} />;
  if (list.failed === 'more') footer = <ListFailure retry={list.retry} />;
  else if (list.hasMore)
    footer = <View style={sheet.seeMoreButtonContainer}>{page.waitingForMore}</View>;

  const grid = (
    <ProductGrid
      products={list.products}
      mayBeExpress={list.mayBeExpress}
      settings={settings}
      auction={list.auction}
      columns={columns}
      header={settings.horizontal ? undefined : header}
      empty={empty}
      footer={footer}
      onEnd={list.loadMore}
      onScroll={list.noteScroll}
      contentContainerStyle={page.contentContainerStyle}
    />
  );
  return settings.horizontal ? (
    <>
      {header}
      {grid}
    </>
  ) : (
    grid
  );
}
