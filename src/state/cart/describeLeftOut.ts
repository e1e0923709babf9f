import type { ToastOptions } from '@/framework/toasts/types';
import { truncate } from '@/framework/utilities/truncate';

import type { NormalizedProduct } from '../catalog/types';
import { skuText } from '../product/skuText';

/** Why something of a list or of an order isn't in the cart as it should be. */
type Obstacle =
  | 'soldOut'
  | 'scarce'
  | 'lost'
  | 'stuck'
  | 'forbidden'
  | 'uncovered'
  | 'unserved'
  | 'unsold'
  | 'failed';

/** A product that stayed out. It has no name where it couldn't be looked up. */
interface LeftOut {
  name?: string;
  /** "M, Azul", where the product has several SKUs. */
  sku?: string;
  /** 1 when left out. */
  units?: number;
}

/** What came of buying many products at once. */
export interface Purchase {
  /** How many units went in. */
  added: number;
  /** How many units were wanted, where customers have seen that number. */
  wanted?: number;
  /** How many products the cart had before. */
  had: number;
  left: Record<Obstacle, LeftOut[]>;
}

/** A product as the customer is told of it. */
export const leftOut = (product: NormalizedProduct): LeftOut => ({
  name: product.name,
  sku: skuText(product),
});

export const nothingLeft = (): Purchase['left'] => ({
  soldOut: [],
  scarce: [],
  lost: [],
  stuck: [],
  forbidden: [],
  uncovered: [],
  unserved: [],
  unsold: [],
  failed: [],
});

/** Services are chosen in the cart, for each product anew. */
export const chooseServicesAgain = 'Vuelve a elegir los servicios, como la instalación.';

/** Why products can stay out, in the order in which customers are told. */
const obstacles: Record<Obstacle, (products: LeftOut[]) => string> = {
  soldOut: (products) => `${products.length === 1 ? 'Agotado' : 'Agotados'}: ${inShort(products)}.`,
  scarce: (products) => `Sin más unidades: ${inShort(products)}.`,
  lost: (products) => `No pudimos agregar: ${inShort(products)}.`,
  // The lines in the cart say whether the stock is too small or the address too far.
  stuck: (products) => `Revisa en tu carrito: ${inShort(products)}.`,
  forbidden: (products) => `No permitido para tu edad: ${inShort(products)}.`,
  uncovered: (products) => `Sin garantía extendida: ${inShort(products)}.`,
  unserved: () => chooseServicesAgain,
  unsold: (products) =>
    `${countOf(unitsOf(products))} no se ${unitsOf(products) === 1 ? 'vende' : 'venden'} en esta tienda.`,
  failed: (products) => `No pudimos consultar ${countOf(unitsOf(products))}. Vuelve a intentarlo.`,
};

/**
 * Says which products stayed out of the cart, and why; nothing when none did. `failure` is the title when nothing went
 * in either.
 */
export function describeLeftOut(
  { added, wanted = added, had, left }: Purchase,
  failure: string,
): (ToastOptions & { text2: string }) | undefined {
  const sentences = Object.entries(obstacles).flatMap(([obstacle, describe]) => {
    const products = left[obstacle as Obstacle];
    return products.length > 0 ? describe(products) : [];
  });
  if (sentences.length === 0) return undefined;
  let title = failure;
  if (added > 0 && added < wanted) title = `Agregamos ${added} de ${countOf(wanted)}`;
  else if (added > 0) title = `Agregamos ${countOf(added)} a tu carrito`;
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

const unitsOf = (products: LeftOut[]) => products.reduce((sum, { units = 1 }) => sum + units, 0);

export const countOf = (count: number) => `${count} ${count === 1 ? 'producto' : 'productos'}`;

/** The first names, and how many more there are. */
function inShort(products: LeftOut[]): string {
  const [first, second, ...others] = products.map(({ name = '', sku }) =>
    sku ? `${truncate(name, 14)} (${sku})` : truncate(name, 24),
  );
  if (!second) return `${first}`;
  return others.length > 0 ? `${first}, ${second} y ${others.length} más` : `${first} y ${second}`;
}
