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
 * A product that a message of the assistant suggests, and what the customer has chosen of it in this conversation, if
 * anything. Its card and its detail share the whole product.
 */
export function useChatProduct(
  card: NormalizedProduct,
  messageKey: string,
  chosen: SkuSelection | undefined,
  { isWanted = true, isReadAnew = false },
) {
  const { hooks } = useExtension();
  const salesChannel = activeSalesChannel(useCommons().StateMachine);
  const { reading, answer, readAgain } = useKeptReading(
    `product ${messageKey} ${card.slug}`,
    'Error fetching detail:',
    async () => {
      const found = await readProduct(hooks, 'useProduct', card.slug, salesChannel);
      return found.came === 'product' ? answered(found.product) : nothing;
    },
    { isWanted: isWanted && !!card.slug, isReadAnew },
  );

  const start = answer && startingSku(answer, { itemId: skuOf(card) });
  const sku = answer && chosen ? findSku(answer, chosen) : start;
  const selectedSku = chosen ?? (start ? choicesOf(start) : defaultSku(card)) ?? [];
  /** The card as the chosen SKU. One that nobody sells has no price. */
  let shown = card;
  if (answer) {
    const facts = skuFacts(answer, sku);
    shown = { ...card, ...facts, images: facts.images ?? card.images };
  }
  // What has no page of its own can't be read, and is sold as it is listed.
  const product = card.slug ? answer : { ...card, items: [], skuSpecifications: [] };
  return {
    reading,
    readAgain,
    /** The whole product, as soon as it has come. */
    product,
    shown,
    /** What there is to choose. */
    fields: product?.skuSpecifications ?? fieldsOnCard(card),
    selectedSku,
    /** The SKU of `selectedSku`, if anybody sells it. */
    sku,
  };
}
