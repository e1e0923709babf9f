import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import { ensureAddress } from '../address/ensureAddress';
import { lookUpSkus, type SkuFinding } from '../catalog/lookUpSkus';
import { type CartItemDraft, draftOf } from './CartItemDraft';
import { leftOut, nothingLeft, type Purchase } from './describeLeftOut';
import { isUnavailable, lineOf } from './productLine';
import { getProductMaxLimit } from './rules/getProductMaxLimit';
import type { CartItem, CartProduct } from './types';
import { useCartStore } from './useCartStore';

export interface WantedSku {
  skuId: string;
  /** What is known of the product already. */
  found?: SkuFinding;
  /** 1 when left out. */
  quantity?: number;
}

/**
 * Puts those products into the cart that aren't in it yet, and says which stayed out. Gives nothing when that failed:
 * the customer has heard why, or has left the store or the account meanwhile.
 */
export async function addLacking(
  hooks: CompiledHooks,
  wanted: WantedSku[],
): Promise<Purchase | undefined> {
  if (!ensureAddress()) return undefined;
  const cart = useCartStore.getState();
  await cart.restored();
  const hasLeft = cart.watchForDeparture();
  const current = await lookAgain(hooks, wanted);
  // After a change of store these findings don't count: they are those of the store before.
  return hasLeft() ? undefined : addFound(current);
}

/** Does the same as `addLacking` with products that were just looked up. `taken` is what has gone in. */
export async function addFound(
  wanted: WantedSku[],
): Promise<(Purchase & { taken: CartProduct[] }) | undefined> {
  const cart = useCartStore.getState();
  const hasLeft = cart.watchForDeparture();
  const { goods, ...purchase } = sortOut(wanted, cart.items);
  if (goods.length > 0) {
    const { taken, forbidden } = await cart.addItem(goods, { skipToast: true });
    // When the cart refuses products, it tells the customer why by itself.
    if (taken.length + forbidden.length < goods.length) return undefined;
    // The platform must have them too. What it refuses the cart also tells by itself.
    const isSettled = taken.length === 0 || (await atMost(2 * patience, cart.settle(), false));
    if (!isSettled || hasLeft()) return undefined;
    purchase.taken = taken;
    purchase.left.forbidden = forbidden;
  }
  const added = purchase.taken.reduce((sum, { quantity = 1 }) => sum + quantity, 0);
  return { ...purchase, added };
}

/** How long the look-up may take: without an answer by then, what was known before counts. */
const lookUpPatience = 6000;

/** Looks up once more the products that aren't in the cart yet: their prices and stock may have been read long ago. */
async function lookAgain(hooks: CompiledHooks, wanted: WantedSku[]): Promise<WantedSku[]> {
  const { items } = useCartStore.getState();
  const lacking = wanted.flatMap(({ skuId }) => (lineOf(skuId, items) ? [] : skuId));
  const answers = lookUpSkus(hooks, lacking).map((answer) => atMost(lookUpPatience, answer, {}));
  const findings: Partial<Record<string, SkuFinding>> = Object.assign(
    {},
    ...(await Promise.all(answers)),
  );
  return wanted.map((sku) => {
    const now = findings[sku.skuId];
    return { ...sku, found: !now || now === 'failed' ? sku.found : now };
  });
}

/** What can go into the cart, and what came of the others. */
function sortOut(wanted: WantedSku[], lines: CartItem[]) {
  const goods: CartItemDraft[] = [];
  const left = nothingLeft();
  const taken: CartProduct[] = [];
  let had = 0;
  for (const { skuId, found = 'failed', quantity = 1 } of wanted) {
    const line = lineOf(skuId, lines);
    if (line && !isUnavailable(line)) had++;
    else if (line) left.stuck.push(line);
    else if (typeof found === 'string') left[found].push({ units: quantity });
    else {
      const draft = draftOf(found, { defaultMode: true });
      const possible = Math.min(quantity, getProductMaxLimit(draft));
      const stock = found.price?.AvailableQuantity;
      if (stock && possible > 0) goods.push({ ...draft, quantity: possible });
      if (!stock) left.soldOut.push(leftOut(found));
      else if (possible < quantity) left.scarce.push(leftOut(found));
    }
  }
  return { goods, taken, had, left };
}
