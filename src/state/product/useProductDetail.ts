import { useEffect, useEffectEvent, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useWhileSeen } from '@/framework/navigation/useWhileSeen';
import { isRecord } from '@/framework/utilities/isRecord';

import { defaultSku } from '../cart/CartItemDraft';
import { skuOf } from '../cart/productLine';
import type { ProductRouteParams } from '../catalog/openProduct';
import type {
  CatalogSku,
  NormalizedProductDetail,
  ShownProduct,
  SkuSpecification,
} from '../catalog/types';
import { activeSalesChannel, expressChannel, mainChannel } from '../store/activeSalesChannel';
import { useOpenStore } from '../storeSwitch/useOpenStore';
import { logProductView } from './logProductView';
import { showSku } from './showSku';
import { type SkuSelection, choicesOf, fieldsOnCard, findSku, startingSku } from './skuChoice';
import { useProductReading } from './useProductReading';

/** What a link adds to what a card knows. */
interface PageParams extends Partial<ProductRouteParams> {
  sku?: string;
  /** The number of the SKU to begin with, as the web store's links have it. */
  skuId?: string;
  vrumo?: string;
}

export interface ProductDetailViewModel {
  /** The whole product, as soon as it has come. */
  product?: NormalizedProductDetail;
  /** What the page shows of it: the chosen SKU, and until then what the tapped card knew, at times without a price. */
  infoProduct?: ShownProduct;
  /** Why there is no product: the platform has none, or it couldn't be asked. */
  problem?: 'missing' | 'failure';
  retry: () => void;
  /** What there is to choose. A card knows it too, but not how much there is of each. */
  fields: SkuSpecification[];
  selectedSku: SkuSelection;
  /** The SKU that is shown of the whole product. None for a combination that nobody sells. */
  sku?: CatalogSku;
  onStateChangeSelectedSku: (choices: SkuSelection) => void;
  /** The page is one of the express store. */
  isExpress: boolean;
  /** The express store sells it too. */
  isVrumo: boolean;
  /** The paths of its categories, with their names if the page was opened from a card or the cart. */
  categories: string[];
}

/**
 * The product that the route names, as the customer's store sells it. `context` is the hook that asks for it. What
 * one product has must not reach the next one: whoever calls this is mounted anew for another slug.
 */
export function useProductDetail(context: string): ProductDetailViewModel {
  const { Navigation, StateMachine } = useCommons();
  const params: PageParams = Navigation.route()?.params ?? {};
  const salesChannel = useWhileSeen(activeSalesChannel(StateMachine));
  useOpenStore();

  const { reading, retry } = useProductReading(context, params.slug, salesChannel);
  const product = reading?.came === 'product' ? reading.product : undefined;

  // A link can put anything into `productInfo`, so it is checked.
  const tapped = isRecord(params.productInfo) ? params.productInfo : undefined;
  const [cardFrom] = useState(params.from ? mainChannel : salesChannel);
  const card = tapped && cardFrom !== salesChannel ? withoutPrice(tapped) : tapped;

  // A browser that loads the page again still has the address that its card gave it, but not the card.
  const link = params.sku ?? params.query;
  /** The SKU that the page began with. It stays when the product is read again and has sold out by then. */
  const [begun, setBegun] = useState<string>();
  const start =
    product &&
    startingSku(product, {
      lineSku: begun ?? params.lineSku,
      itemId: tapped ? skuOf(tapped) : params.skuId,
      link,
    });
  if (start?.itemId !== begun) setBegun(start?.itemId);
  const [chosen, onStateChangeSelectedSku] = useState<SkuSelection>();
  const sku = product && chosen ? findSku(product, chosen) : start;

  const report = useEffectEvent(() => product && logProductView(showSku(product, start)));
  const isLoaded = !!product;
  useEffect(() => void report(), [isLoaded]);

  return {
    product,
    infoProduct: product ? showSku(product, sku) : card,
    problem: reading?.came === 'product' ? undefined : reading?.came,
    retry,
    fields: product?.skuSpecifications ?? (card ? fieldsOnCard(card) : []),
    selectedSku: chosen ?? (start ? choicesOf(start) : tapped && defaultSku(tapped)) ?? [],
    sku,
    onStateChangeSelectedSku,
    isExpress: salesChannel === expressChannel,
    isVrumo: !!(params.isVrumoProduct || params.vrumo),
    categories: tapped?.categories ?? params.productCategories ?? product?.categories ?? [],
  };
}

/** What a card of the other store still tells: what the product is. Its prices are those of that store. */
const withoutPrice = <Card extends ShownProduct>(card: Card): Card => ({
  ...card,
  id: skuOf(card),
  price: undefined,
  pum: undefined,
  payXGetYFlagItem: undefined,
});
