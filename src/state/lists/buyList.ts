import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { tell } from '@/framework/toasts/topToasts';

import { askForAddress } from '../address/askForAddress';
import { chosenAddress } from '../address/chosenAddress';
import { draftOf } from '../cart/CartItemDraft';
import { nothingLeft, type Purchase } from '../cart/describeLeftOut';
import { isUnavailable, lineOf } from '../cart/productLine';
import type { CartItem } from '../cart/types';
import { useCartStore } from '../cart/useCartStore';
import { lookUpSkus, type SkuFinding } from '../catalog/lookUpSkus';
import type { NormalizedProduct } from '../catalog/types';
import type { SoughtSku } from '../catalog/useSkus';
import { skuText } from '../product/skuText';
import { describePurchase } from './describePurchase';

type ListedSku = Pick<SoughtSku, 'skuId' | 'found'>;

/** Puts one of each product of a list into the cart that has none of it, and tells the customer what stayed out. */
export async function buyList(hooks: CompiledHooks, skus: ListedSku[]): Promise<void> {
  if (!chosenAddress()) {
    askForAddress();
    return;
  }
  const cart = useCartStore.getState();
  await cart.restored();
  const hasLeft = cart.watchForLeaving();
  const current = await lookAgain(hooks, skus);
  // They were looked up for the other store.
  if (hasLeft()) return;

  const { goods, ...purchase } = sortOut(current, useCartStore.getState().items);
  if (goods.length > 0) {
    const drafts = goods.map((product) => draftOf(product, { defaultMode: true }));
    const { taken, forbidden } = await cart.addItem(drafts, { skipToast: true });
    // The cart has said why it doesn't take them.
    if (taken.length + forbidden.length < goods.length) return;
    // Nor is it a success before the platform has them. What that doesn't take, the cart tells too.
    const isSettled = taken.length === 0 || (await atMost(2 * patience, cart.settle(), false));
    if (!isSettled || hasLeft()) return;
    purchase.added = taken.length;
    purchase.left.forbidden = forbidden;
  }
  const notice = describePurchase(purchase);
  tell(notice.text2, notice);
}

/** Without an answer by then, the list counts as it is on the screen. */
const lookUpPatience = 6000;

/** The list may have been opened long ago: prices and stock of what the cart lacks are looked up once more. */
async function lookAgain(hooks: CompiledHooks, skus: ListedSku[]): Promise<ListedSku[]> {
  const { items } = useCartStore.getState();
  const lacking = skus.flatMap(({ skuId }) => (lineOf(skuId, items) ? [] : skuId));
  const answers = lookUpSkus(hooks, lacking).map((answer) => atMost(lookUpPatience, answer, {}));
  const findings: Partial<Record<string, SkuFinding>> = Object.assign(
    {},
    ...(await Promise.all(answers)),
  );
  return skus.map(({ skuId, found }) => {
    const now = findings[skuId];
    return { skuId, found: !now || now === 'failed' ? found : now };
  });
}

/** What can go into the cart, and what came of the others. */
function sortOut(skus: ListedSku[], lines: CartItem[]): Purchase & { goods: NormalizedProduct[] } {
  const goods: NormalizedProduct[] = [];
  const left = nothingLeft();
  let had = 0;
  for (const { skuId, found = 'failed' } of skus) {
    const line = lineOf(skuId, lines);
    if (line && !isUnavailable(line)) had++;
    else if (line) left.stuck.push(line);
    else if (typeof found === 'string') left[found].push({});
    else if (found.price?.AvailableQuantity) goods.push(found);
    else left.soldOut.push({ name: found.name, sku: skuText(found) });
  }
  return { goods, added: 0, had, left };
}
