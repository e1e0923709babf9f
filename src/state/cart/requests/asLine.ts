import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import type { OrderFormLine } from '../types';

/** A line as the platform writes it. */
interface ToldLine extends OrderFormLine {
  /** How much of its unit of measure a unit of the line has: 0.5 for goods that are sold by the half kilo. */
  unitMultiplier?: number;
}

const service = { id: 'text', name: 'text', price: 'number' } as const;

const lineShape: Shape<ToldLine> = {
  id: 'text',
  uniqueId: 'text',
  quantity: 'number',
  name: 'text',
  availability: 'text',
  price: 'number',
  sellingPrice: 'number',
  listPrice: 'number',
  unitMultiplier: 'number',
  seller: 'text',
  detailUrl: 'text',
  imageUrl: 'text',
  imageUrls: { at3x: 'text' },
  additionalInfo: { brandName: 'text' },
  skuSpecifications: [{ fieldName: 'text', fieldValues: ['text'] }],
  offerings: [service],
  bundleItems: [{ ...service, quantity: 'number', priceDefinition: { total: 'number' } }],
  priceDefinition: {
    calculatedSellingPrice: 'number',
    total: 'number',
    sellingPrices: [{ value: 'number', quantity: 'number' }],
  },
  priceTags: [{ name: 'text', identifier: 'text' }],
};

/** How many units the platform has priced. */
export const pricedUnits = ({ priceDefinition }: OrderFormLine): number =>
  priceDefinition?.sellingPrices?.reduce((sum, { quantity = 0 }) => sum + quantity, 0) ?? 0;

/**
 * A line of the platform's cart as its readers can trust it. An incomplete one is kept: the customer pays for it too.
 */
export function asLine(told: ToldLine): OrderFormLine {
  const known = ofShape(lineShape, told);
  if (!known) throw new TypeError('It is no line');
  const { unitMultiplier = 1, ...line } = known;
  // Without a `uniqueId` it would pass for a line that the platform hasn't got yet.
  const uniqueId = line.uniqueId || line.id;
  const quantity = line.quantity ?? (pricedUnits(line) || 1);
  const offerings = line.offerings?.filter(({ name, price }) => name && price !== undefined);
  // All prices but `sellingPrice` are for a whole unit of measure, such as a kilo.
  const ofUnit = (cents?: number) => cents && Math.round(cents * unitMultiplier);
  const listPrice = ofUnit(line.listPrice) ?? line.sellingPrice;
  const sellingPrice =
    line.sellingPrice ?? line.priceDefinition?.calculatedSellingPrice ?? listPrice;
  return {
    ...line,
    uniqueId,
    quantity,
    price: ofUnit(line.price),
    listPrice,
    sellingPrice,
    ...(offerings && { offerings }),
  };
}
