import { useCommons } from '@/framework/commerce/useCommons';
import { answered, nothing } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { defaultSku } from '../cart/CartItemDraft';
import { skuOf } from '../cart/productLine';
import type { NormalizedProduct } from '../catalog/types';
import { readProduct } from '../product/readProduct';
import { skuFacts } from '../product/showSku';
import {
  type SkuSelection,
  choicesOf,
  fieldsOnCard,
  findSku,
  startingSku,
} from '../product/skuChoice';
import { activeSalesChannel } from '../store/activeSalesChannel';
import { useKeptReading } from './useKeptReading';

/**
 * A product that the assistant suggests, and what the customer has chosen of it in this conversation, if anything.
 * Its card and its detail share the whole product, which is read once, and not before it `isWanted`.
 */
export function useChatProduct(
  card: NormalizedProduct,
  chosen: SkuSelection | undefined,
  isWanted = true,
) {
  const { hooks } = useExtension();
  const salesChannel = activeSalesChannel(useCommons().StateMachine);
  const {
    reading,
    answer: product,
    readAgain,
  } = useKeptReading(
    `product ${card.slug}`,
    'Error fetching detail:',
    async () => {
      const found = await readProduct(hooks, 'useProduct', card.slug, salesChannel);
      return found.came === 'product' ? answered(found.product) : nothing;
    },
    isWanted && !!card.slug,
  );

  const start = product && startingSku(product, { itemId: skuOf(card) });
  const sku = product && chosen ? findSku(product, chosen) : start;
  const selectedSku = chosen ?? (start ? choicesOf(start) : defaultSku(card)) ?? [];
  /** The card as the chosen SKU. One that nobody sells has no price. */
  const shown: NormalizedProduct =
    product && chosen ? { ...card, ...skuFacts(product, sku) } : card;
  return {
    reading,
    readAgain,
    /** The whole product, as soon as it has come. */
    product,
    shown,
    /** What there is to choose. */
    fields: product?.skuSpecifications ?? fieldsOnCard(card),
    selectedSku,
    /** Which SKU that is, if anybody sells it. */
    sku,
  };
}
