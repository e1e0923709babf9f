import type { CompiledHooks } from '@/framework/documents';

import { lookUpSkus, type SkuFinding } from '../catalog/lookUpSkus';
import { canHaveWarranty, readWarrantyRecord } from '../warranty/findWarrantyOffer';
import type { OrderItem } from './types';

export type OrderedUnits = Pick<OrderItem, 'id' | 'quantity'>;

/** The warranty that units of a product were bought with. */
export interface OrderedWarranty extends OrderedUnits {
  /** The product's SKU. */
  product: string;
}

export const countUnits = (lines: Pick<OrderItem, 'quantity'>[]): number =>
  lines.reduce((sum, { quantity }) => sum + Number(quantity), 0);

export interface SortedOrder<Line = OrderedUnits> {
  goods: Line[];
  warranties: OrderedWarranty[];
  /** What the customer's store says of each SKU now. */
  findings: Record<string, SkuFinding>;
}

interface Options {
  /** Also finds the warranties of products that the customer's store no longer sells. */
  alsoOfUnsold?: boolean;
}

/**
 * Looks up an order's SKUs, and separates its products from their extended warranties, which are lines like any other.
 * A product whose warranty can't be looked up counts as failed.
 */
export async function sortOrder<Line extends OrderedUnits>(
  hooks: CompiledHooks,
  lines: Line[],
  { alsoOfUnsold = false }: Options = {},
): Promise<SortedOrder<Line>> {
  const skus = [...new Set(lines.map(({ id }) => id))];
  const answers = await Promise.all(lookUpSkus(hooks, skus));
  const findings: SortedOrder['findings'] = Object.assign({}, ...answers);

  const mayBeCovered = (found: SkuFinding) =>
    typeof found === 'string'
      ? alsoOfUnsold && found === 'unsold'
      : canHaveWarranty(found.categories);
  // An order with a single SKU has no warranty.
  const appliances = skus.length > 1 ? skus.filter((sku) => mayBeCovered(findings[sku]!)) : [];
  const table = await readWarranties(appliances);
  if (!table) for (const sku of appliances) findings[sku] = 'failed';
  const warranties = shareWarranties(lines, table ?? []);
  return {
    goods: lines.filter((line) => !warranties.some(({ id }) => id === line.id)),
    warranties,
    findings,
  };
}

/** Pairs of a product's SKU and its warranty's SKU. Nothing when one of them can't be read. */
async function readWarranties(products: string[]): Promise<[string, string][] | undefined> {
  const records = await Promise.all(products.map((sku) => readWarrantyRecord(sku)));
  const known = records.flatMap((record) => (record.came === 'answer' ? record.answer : []));
  if (known.length < records.length) return undefined;
  return known.flatMap(({ warrantyPlu }, place) =>
    warrantyPlu ? [[products[place]!, warrantyPlu]] : [],
  );
}

/** Several products can have the same warranty SKU, on one line: its units are shared out among them. */
function shareWarranties(lines: OrderedUnits[], table: [string, string][]): OrderedWarranty[] {
  const unitsOf = (sku: string) => countUnits(lines.filter(({ id }) => id === sku));
  const shared = new Map<string, number>();
  return table.flatMap(([product, id]) => {
    const given = shared.get(id) ?? 0;
    const quantity = Math.min(unitsOf(product), unitsOf(id) - given);
    shared.set(id, given + quantity);
    return quantity > 0 ? { product, id, quantity } : [];
  });
}
