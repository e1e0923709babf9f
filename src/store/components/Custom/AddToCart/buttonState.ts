import type { CartStoreState } from '@/state/cart/CartStoreState';
import { lineOf } from '@/state/cart/productLine';
import type { StoreSetting } from '@/state/store/types';

/** How many units of a SKU were chosen on a stepper, if any were, and how many the cart has. */
interface Units {
  chosen?: number;
  inCart: number;
}

export type CartContents = Pick<CartStoreState, 'items' | 'tempQuantity' | 'getTotalQuantity'>;

export const unitsOf = (sku: string, { items, tempQuantity }: CartContents): Units => ({
  chosen: tempQuantity[sku],
  inCart: lineOf(sku, items)?.quantity ?? 0,
});

/**
 * The units that count on a card: a 0 that a product's page has left isn't a wish while the cart has none of the
 * product.
 */
export function unitsOnCard(sku: string, cart: CartContents): Units {
  const units = unitsOf(sku, cart);
  return units.chosen || units.inCart ? units : { inCart: 0 };
}

interface ButtonState {
  label: 'Agregar' | 'Agregado' | 'Actualizar' | 'Eliminar' | 'Limite alcanzado';
  isDisabled: boolean;
}

/** What the button of a product says. A changed warranty counts like a changed quantity. */
export function productState({ chosen, inCart }: Units, isWarrantyChanged = false): ButtonState {
  const isDisabled = chosen === inCart && !isWarrantyChanged;
  if (inCart === 0) return { label: 'Agregar', isDisabled };
  if (chosen === 0) return { label: 'Eliminar', isDisabled };
  return { label: isDisabled ? 'Agregado' : 'Actualizar', isDisabled };
}

/** What the button says of a kit whose parts are chosen one by one. Those that nobody wants don't count. */
export function kitState(parts: Units[]): ButtonState {
  const wanted = parts.filter(({ chosen, inCart }) => chosen || inCart);
  const isChanged = wanted.some(({ inCart, chosen = inCart }) => chosen !== inCart);
  const isThere = wanted.length > 0 && wanted.every(({ inCart }) => inCart > 0);
  return {
    label: !isThere ? 'Agregar' : isChanged ? 'Actualizar' : 'Agregado',
    isDisabled: wanted.length === 0,
  };
}

export const limitReached: ButtonState = { label: 'Limite alcanzado', isDisabled: true };

/** Whether the customer shops in the express store and has as many units as it sells at once. */
export const isAtLimit = (express: StoreSetting | undefined, cart: CartContents): boolean =>
  !!express?.active && express.limitProducts === cart.getTotalQuantity();
