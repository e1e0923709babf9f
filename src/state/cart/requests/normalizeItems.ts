import type { CartItem, ItemOffering, OrderFormLine } from '../types';
import { pricedUnits } from './asLine';
import { describeLine } from './describeLine';

/** The platform's lines as the cart shows them: money in pesos. */
export const normalizeItems = (lines?: OrderFormLine[] | null): CartItem[] =>
  (lines ?? []).map((line, index) => ({
    ...describeLine(line),
    selectedOffering: chosenService(line),
    priceDefinition: line.priceDefinition,
    quantityCartSimulation: unitsSold(line),
    price: {
      value: (line.sellingPrice * line.quantity) / 100,
      listPrice: line.listPrice / 100,
      discountPercentage: discountPercentage(line),
    },
    unitPrice: line.sellingPrice,
    basePrice: line.price ?? line.sellingPrice,
    seller: line.seller,
    index,
    idGiftList: line.priceTags?.find(({ name }) => name === 'DISCOUNT@GIFT')?.identifier ?? '',
  }));

/**
 * The service of a line. The app lets customers choose one; several that were chosen in the web store are shown as one.
 */
function chosenService({ bundleItems: services = [] }: OrderFormLine): ItemOffering | undefined {
  const [first] = services;
  if (!first) return undefined;
  const unitPrices = services.map(({ price, quantity, priceDefinition }) =>
    priceDefinition ? priceDefinition.total / quantity : price,
  );
  return {
    id: first.id,
    name: services.map(({ name }) => name).join(' + '),
    price: unitPrices.reduce((sum, price) => sum + price, 0),
  };
}

function unitsSold(line: OrderFormLine): number | undefined {
  const units = pricedUnits(line);
  return units > 0 && units < line.quantity ? units : undefined;
}

const discountPercentage = ({ sellingPrice, listPrice }: OrderFormLine): number =>
  listPrice > 0 ? 100 - Math.ceil((100 * sellingPrice) / listPrice) : 0;
