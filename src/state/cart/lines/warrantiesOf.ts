/*
 * Links warranties to their products in both directions by comparing a warranty's `parentItemId`,
 * as text, with the product's `id`, `productId` and `uniqueId`.
 */
import type { CartItem, CartProduct } from '../types';

/** Whether a line is the extended warranty of another one. */
const covers = (warranty: CartProduct, { id, productId, uniqueId }: CartProduct) =>
  !!warranty.isWarranty &&
  warranty.parentItemId !== undefined &&
  [id, productId, uniqueId].some((key) => String(key) === String(warranty.parentItemId));

export const warrantiesOf = (product: CartProduct, lines: CartItem[]): CartItem[] =>
  lines.filter((line) => covers(line, product));

/**
 * Passes over warranties, so that a product is found and not another warranty with a matching id.
 */
export const coveredBy = (warranty: CartProduct, lines: CartItem[]): CartItem | undefined =>
  lines.find((line) => !line.isWarranty && covers(warranty, line));
