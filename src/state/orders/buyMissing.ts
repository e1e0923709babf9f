import type { CompiledHooks } from '@/framework/documents';

import { addFound } from '../cart/addLacking';
import { describeLeftOut } from '../cart/describeLeftOut';
import type { BoughtOrder } from './buyOrder';
import { compareWithCart } from './compareWithCart';
import { coverAgain } from './coverAgain';
import { countUnits, type OrderedWarranty } from './sortOrder';
import type { OrderItem } from './types';
import { unserved } from './unserved';

/** Adds to the cart those products of an order that it lacks, and changes nothing else. Answers like `buyOrder`. */
export async function buyMissing(
  hooks: CompiledHooks,
  items: OrderItem[],
): Promise<Omit<BoughtOrder, 'taken'> | undefined> {
  const compared = await compareWithCart(hooks, items);
  if (!compared) return undefined;
  const { updatedProducts, missingProducts, findings, warranties } = compared;
  const purchase = await addFound(
    missingProducts.map(({ id, quantity }) => ({ skuId: id, quantity, found: findings[id] })),
  );
  if (!purchase) return undefined;

  const skus = purchase.taken.map(({ id }) => id);
  const covered = await coverAgain(compared, skus);
  if (!covered) return undefined;
  const added = purchase.added + covered.added;
  const had = purchase.had + updatedProducts.length;
  const isMissing = ({ product }: OrderedWarranty) =>
    missingProducts.some(({ id }) => id === product);
  const wanted = countUnits([...missingProducts, ...warranties.filter(isMissing)]);
  const left = {
    ...purchase.left,
    uncovered: covered.uncovered,
    unserved: unserved(items, skus),
  };
  const notice = describeLeftOut({ added, wanted, had, left }, 'No pudimos agregar tu pedido');
  const rest = updatedProducts.length > 0 ? restThere : undefined;
  return { isInCart: added + had > 0, notice: notice ?? (added > 0 ? rest : allThere) };
}

/** The cart can have fewer units of it than the order had. */
const restThere = {
  type: 'info',
  text2: 'Agregamos lo que faltaba. Lo demás ya estaba en tu carrito: revisa las cantidades.',
  visibilityTime: 4000,
} as const;
const allThere = { type: 'info', text2: 'Estos productos ya están en tu carrito' } as const;
