import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import type { OrderFormLine } from '../types';

const service = { id: 'text', name: 'text', price: 'number' } as const;

const lineShape: Shape<OrderFormLine> = {
  id: 'text',
  uniqueId: 'text',
  quantity: 'number',
  name: 'text',
  availability: 'text',
  price: 'number',
  sellingPrice: 'number',
  listPrice: 'number',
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
export function asLine(told: OrderFormLine): OrderFormLine {
  const line = ofShape(lineShape, told);
  if (!line) throw new TypeError('It is no line');
  // Without a `uniqueId` it would pass for a line that the platform hasn't got yet.
  const uniqueId = line.uniqueId || line.id;
  const quantity = line.quantity ?? (pricedUnits(line) || 1);
  const offerings = line.offerings?.filter(({ name, price }) => name && price !== undefined);
  const listPrice = line.listPrice ?? line.sellingPrice;
  const sellingPrice =
    line.sellingPrice ?? line.priceDefinition?.calculatedSellingPrice ?? listPrice;
  return { ...line, uniqueId, quantity, listPrice, sellingPrice, ...(offerings && { offerings }) };
}
