import type { ToastOptions } from '@/framework/toasts/types';
import { truncate } from '@/framework/utilities/truncate';

/** Why a product of a list can't be bought. */
type Obstacle = 'soldOut' | 'stuck' | 'forbidden' | 'unsold' | 'failed';

/** Nobody knows the name of what couldn't be looked up. */
interface LeftOut {
  name?: string;
  /** "M, Azul", where the product has several SKUs. */
  sku?: string;
}

/** What came of buying a list. */
export interface Purchase {
  added: number;
  /** How many products the cart had before. */
  had: number;
  left: Record<Obstacle, LeftOut[]>;
}

/** In the order in which they are told. */
const obstacles: Record<Obstacle, (products: LeftOut[]) => string> = {
  soldOut: (products) => `${products.length === 1 ? 'Agotado' : 'Agotados'}: ${inShort(products)}.`,
  // Their lines say there whether the stock is too small or the address too far.
  stuck: (products) => `Revisa en tu carrito: ${inShort(products)}.`,
  forbidden: (products) => `No permitido para tu edad: ${inShort(products)}.`,
  unsold: ({ length }) =>
    length === 1
      ? '1 producto no se vende en esta tienda.'
      : `${length} productos no se venden en esta tienda.`,
  failed: ({ length }) => `No pudimos consultar ${countOf(length)}. Vuelve a intentarlo.`,
};

/** Says that all went well only where nothing stayed out. */
export function describePurchase({ added, had, left }: Purchase): ToastOptions & { text2: string } {
  const sentences = Object.entries(obstacles).flatMap(([obstacle, describe]) => {
    const products = left[obstacle as Obstacle];
    return products.length > 0 ? describe(products) : [];
  });
  if (sentences.length === 0) {
    return added > 0
      ? { type: 'add', text2: 'Todos los productos de la lista fueron agregados a tu carrito' }
      : { type: 'success', text2: 'Tu lista ya está agregada!' };
  }
  let title = 'No pudimos agregar tu lista';
  if (added > 0) title = `Agregamos ${countOf(added)} a tu carrito`;
  else if (had > 0) title = 'Lo demás ya está en tu carrito';
  return {
    type: 'info',
    text1: title,
    // A name that was cut ends in dots of its own.
    text2: sentences.join(' ').replaceAll('....', '...'),
    // Names take a while to read.
    visibilityTime: 8000,
    props: { enableClose: true },
  };
}

export const countOf = (count: number) => `${count} ${count === 1 ? 'producto' : 'productos'}`;

/** The first names, and how many more there are. */
function inShort(products: LeftOut[]): string {
  const [first, second, ...others] = products.map(({ name = '', sku }) =>
    sku ? `${truncate(name, 14)} (${sku})` : truncate(name, 24),
  );
  if (!second) return `${first}`;
  return others.length > 0 ? `${first}, ${second} y ${others.length} más` : `${first} y ${second}`;
}
