import type { OrderFormLine } from '../types';

/**
 * Puts together the platform's lines that differ in price alone: it has several of a product of which an offer makes
 * some units cheaper, such as "Pague 2, lleve 3".
 */
export function groupParts(lines: OrderFormLine[]): OrderFormLine[][] {
  const groups = new Map<string, OrderFormLine[]>();
  for (const line of lines) {
    const { id, seller, isGift = false, bundleItems = [], attachments = [] } = line;
    const services = bundleItems.map((service) => service.id);
    const key = JSON.stringify([id, seller, isGift, services, attachments]);
    groups.set(key, [...(groups.get(key) ?? []), line]);
  }
  return [...groups.values()];
}

/** The one line that customers see of them, with all units and what these cost together. */
export function joinParts(parts: OrderFormLine[]): OrderFormLine {
  const first = parts[0]!;
  if (parts.length === 1) return first;
  const sum = (amountOf: (part: OrderFormLine) => number) =>
    parts.reduce((total, part) => total + amountOf(part), 0);
  const quantity = sum((part) => part.quantity);
  const sellingPrice = sum((part) => part.sellingPrice * part.quantity) / quantity;
  const isPriced = parts.every(({ priceDefinition }) => priceDefinition);
  return {
    ...first,
    quantity,
    sellingPrice,
    availability: (parts.find((part) => part.availability !== 'available') ?? first).availability,
    priceTags: parts.flatMap(({ priceTags = [] }) => priceTags),
    priceDefinition: isPriced
      ? {
          calculatedSellingPrice: sellingPrice,
          total: sellingPrice * quantity,
          sellingPrices: parts.flatMap((part) => part.priceDefinition?.sellingPrices ?? []),
        }
      : undefined,
  };
}
