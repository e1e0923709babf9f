import type { CompiledHooks } from '@/framework/documents';
import { refuse } from '@/framework/toasts/topToasts';
import type { ToastOptions } from '@/framework/toasts/types';

import { draftOf } from '../cart/CartItemDraft';
import { describeLeftOut, leftOut, nothingLeft } from '../cart/describeLeftOut';
import { unitsOfSku } from '../cart/lines/joinSkus';
import { isUnavailable, lineOf } from '../cart/productLine';
import { raiseLines, type Wish } from '../cart/raiseLines';
import { refuseUnits } from '../cart/refuseUnits';
import { canAddItemsToCart } from '../cart/rules/canAddItemsToCart';
import { getProductMaxLimit } from '../cart/rules/getProductMaxLimit';
import { isAllowedByAge } from '../cart/rules/isAllowedByAge';
import { useCartStore } from '../cart/useCartStore';
import type { SkuFinding } from '../catalog/lookUpSkus';
import { compareWithCart } from './compareWithCart';
import { coverAgain } from './coverAgain';
import type { OrderItem } from './types';
import { unserved } from './unserved';
import type { CartLine } from './updateQuantitiesAndFindMissing';

interface OrderedWish extends Wish {
  /** How many units the cart is to have of it, with those that it has already. */
  quantity: number;
  /** The cart's line that gets more units; none for a product that the cart lacks. */
  uniqueId?: string;
  /** How many units the order had. */
  ordered: number;
}

export interface BoughtOrder {
  /** What the cart has taken on top of what it had, be it in part. */
  taken: OrderedWish[];
  /** Whether the cart has any of the order now. */
  isInCart: boolean;
  /** What to tell the customer when the cart hasn't taken the whole order. */
  notice?: ToastOptions & { text2: string };
}

const failure = 'No pudimos agregar tu pedido';

/**
 * Adds an order to the platform's cart, on top of what is there. Gives nothing when that couldn't be tried, which the
 * customer has been told, or when they have left the store or the account meanwhile.
 */
export async function buyOrder(
  hooks: CompiledHooks,
  items: OrderItem[],
): Promise<BoughtOrder | undefined> {
  const compared = await compareWithCart(hooks, items);
  if (!compared) return undefined;
  const hasLeft = useCartStore.getState().watchForDeparture();
  const stop = (text: string) => {
    if (!hasLeft()) refuse(text);
    return undefined;
  };

  const { inCart, updatedProducts, missingProducts, findings } = compared;
  const ordered = [...updatedProducts, ...missingProducts];
  // Adds nothing if a SKU couldn't be looked up: the customer would buy the order again, and have the rest twice.
  if (Object.values(findings).includes('failed')) return stop(`${failure}. Vuelve a intentarlo.`);

  const { wishes, left } = await sortOut(ordered, findings, inCart);
  const grows = ({ uniqueId }: CartLine) => wishes.some((wish) => wish.uniqueId === uniqueId);
  const { canAdd, globalLimit } = await canAddItemsToCart(
    [
      ...inCart.filter((line) => !grows(line)),
      ...wishes.map(({ product, quantity }) => ({ id: product.id, quantity })),
    ],
    useCartStore.getState().contextStorage,
  );
  if (hasLeft()) return undefined;
  if (!canAdd) {
    refuseUnits(globalLimit);
    return undefined;
  }

  const hasAnswered = wishes.length === 0 || (await raiseLines(wishes));
  if (hasLeft()) return undefined;
  if (hasAnswered === undefined) {
    return stop('No sabemos si tu pedido quedó en el carrito. Revísalo.');
  }

  // An answer may be lost or take only a part, so the units in the cart are compared with those before.
  const { items: lines } = useCartStore.getState();
  let added = 0;
  const taken = wishes.filter(({ product, ordered }) => {
    const gained = unitsOfSku(lines, product.id) - unitsOfSku(inCart, product.id);
    added += Math.max(0, gained);
    const line = lineOf(product.id, lines);
    if (line && isUnavailable(line)) {
      left.stuck.push(leftOut(product));
    } else if (gained < ordered) left[hasAnswered ? 'scarce' : 'lost'].push(leftOut(product));
    return gained > 0;
  });
  if (!hasAnswered && taken.length === 0) return stop(`${failure}. Vuelve a intentarlo.`);
  const skus = taken.map(({ product }) => product.id);
  const covered = await coverAgain(compared, skus);
  if (!covered) return undefined;
  left.uncovered = covered.uncovered;
  left.unserved = unserved(items, skus);
  return {
    taken,
    isInCart: taken.length > 0,
    notice: describeLeftOut(
      { added: added + covered.added, wanted: compared.units, had: 0, left },
      failure,
    ),
  };
}

type OrderedLine = OrderItem & { uniqueId?: string };

/** Sorts an order's lines into what the cart can take now and what it can't, by the reason. */
async function sortOut(
  lines: OrderedLine[],
  findings: Record<string, SkuFinding>,
  inCart: CartLine[],
) {
  const left = nothingLeft();
  const wishes: OrderedWish[] = [];
  for (const { id, quantity, uniqueId } of lines) {
    const product = findings[id];
    const had = inCart.find((line) => line.uniqueId === uniqueId)?.quantity ?? 0;
    const ordered = quantity - had;
    if (typeof product !== 'object') {
      left.unsold.push({ units: ordered });
      continue;
    }
    const draft = draftOf(product);
    const possible = Math.min(quantity, getProductMaxLimit(draft));
    if (!product.price?.AvailableQuantity) left.soldOut.push(leftOut(product));
    else if (!(await isAllowedByAge(draft))) left.forbidden.push(leftOut(product));
    else if (possible <= had) left.scarce.push(leftOut(product));
    else wishes.push({ product, quantity: possible, more: possible - had, ordered, uniqueId });
  }
  return { wishes, left };
}
