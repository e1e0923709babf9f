import type { ToastOptions } from '@/framework/toasts/types';
import { truncate } from '@/framework/utilities/truncate';

/** Why a product of a list stayed out of the cart. */
type Obstacle = 'soldOut' | 'forbidden' | 'unsold' | 'failed';

/** What came of buying a list. */
export interface Purchase {
  added: number;
  /** How many products the cart had before. */
  had: number;
  /** The names of those that stayed out. Nobody knows them of what couldn't be looked up. */
  left: Record<Obstacle, string[]>;
}

/** In the order in which they are told. */
const obstacles: Record<Obstacle, (names: string[]) => string> = {
  soldOut: (names) => `${names.length === 1 ? 'Agotado' : 'Agotados'}: ${inShort(names)}.`,
  forbidden: (names) => `No permitido para tu edad: ${inShort(names)}.`,
  unsold: ({ length }) =>
    length === 1
      ? '1 producto no se vende en esta tienda.'
      : `${length} productos no se venden en esta tienda.`,
  failed: ({ length }) => `No pudimos consultar ${countOf(length)}. Vuelve a intentarlo.`,
};

/** Says that all went well only where nothing stayed out. */
export function describePurchase({ added, had, left }: Purchase): ToastOptions & { text2: string } {
  const sentences = Object.entries(obstacles).flatMap(([obstacle, describe]) => {
    const names = left[obstacle as Obstacle];
    return names.length > 0 ? describe(names) : [];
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
function inShort(names: string[]): string {
  const [first, second, ...others] = names.map((name) => truncate(name, 24));
  if (!second) return `${first}`;
  return others.length > 0 ? `${first}, ${second} y ${others.length} más` : `${first} y ${second}`;
}
