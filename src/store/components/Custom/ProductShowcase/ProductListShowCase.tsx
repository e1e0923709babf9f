/*
 * Draws a shelf in the state that useShelf reports for a wish: placeholder, notice or cards.
 * Reaching the end of the cards calls loadMore, and retry serves both the notice and the footer.
 * The callback given to useShelf tells the parent of an empty shelf.
 */
import { ShelfCards } from './ShelfCards';
import { MoreFailed, ShelfNotice } from './ShelfNotice';
import { CardPlaceholder, ShelfPlaceholder } from './ShelfPlaceholder';
import type { ShelfWish } from './types';
import { useShelf } from './useShelf';

interface ProductListShowCaseProps extends ShelfWish {
  /** The sheet of the cards. */
  style?: string;
  /**
   * Called here with true alone, so the owner has to set the flag back itself.
   */
  setIsEmptyProducts: (isEmpty: boolean) => void;
}

/** Fills a shelf with products, more of them the further it is scrolled. */
export function ProductListShowCase(props: ProductListShowCaseProps) {
  const { style, setIsEmptyProducts, ...wish } = props;
  const shelf = useShelf(wish, () => setIsEmptyProducts(true));
  const { products, isTrying, hasMore, failed, besideExpress, loadMore, retry } = shelf;

  // isTrying is tested before failed, so a running attempt shows the placeholder whatever failed
  // says.
  if (products.length === 0) {
    if (isTrying) return <ShelfPlaceholder besideExpress={besideExpress} />;
    if (!failed) return <ShelfNotice text="Aún no hay productos aquí." />;
    return <ShelfNotice text="No pudimos cargar estos productos." retry={retry} />;
  }
  return (
    <ShelfCards
      products={products}
      renew={shelf.renew}
      besideExpress={besideExpress}
      style={style}
      buttonLists
      collection={wish.collection}
      isMostPopular={wish.isMostPopular}
      analyticsTagAdd={wish.analyticsTag}
      onEndReached={loadMore}
      ListFooterComponent={
        failed && !isTrying ? <MoreFailed retry={retry} /> : hasMore ? <CardPlaceholder /> : null
      }
    />
  );
}
