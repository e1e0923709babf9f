import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { pathInStore } from '../catalog/normalizers/parts';
import { pictureUrl } from '../catalog/pictureUrl';
import { priceOfCents } from './amounts';
import { paymentShape } from './OrderDocument';
import { priceOfUnit } from './priceOfUnit';
import type { PlacedOrder, PlacedOrderItem } from './types';

export const CurrencyCode = { Usd: 'USD', Eur: 'EUR', Cop: 'COP' } as const;

/** What the platform tells of a purchase. Money is in cents. */
interface OrderGroup {
  orders?: GroupedOrder[];
}

type GroupedOrder = Partial<Omit<PlacedOrder, 'items'>> & {
  items?: OrderGroupItem[];
};

interface OrderGroupItem {
  id: string;
  quantity?: number;
  name: string;
  detailUrl?: string;
  imageUrl?: string;
  listPrice: number;
  sellingPrice?: number;
  unitMultiplier?: number;
  isGift?: boolean;
  bundleItems?: { name: string }[];
  // In pesos, where an item has them at all
  ListPrice?: number | string;
  PriceWithoutDiscount?: number | string;
}

const parcel = {
  address: { street: 'text', city: 'text' },
  deliveryWindow: { startDateUtc: 'text', endDateUtc: 'text' },
  shippingEstimateDate: 'text',
} as const;

const ordersShape: Shape<GroupedOrder[]> = [
  {
    orderId: 'text',
    creationDate: 'text',
    items: [
      {
        id: 'text',
        quantity: 'number',
        name: 'text',
        detailUrl: 'text',
        imageUrl: 'text',
        listPrice: 'number',
        sellingPrice: 'number',
        unitMultiplier: 'number',
        bundleItems: [{ name: 'text' }],
      },
    ],
    totals: [{ id: 'text', name: 'text', value: 'number' }],
    sellers: [{ id: 'text', name: 'text' }],
    paymentData: { transactions: [{ payments: [paymentShape] }] },
    deliveryParcels: [parcel],
    pickUpParcels: [parcel],
    value: 'number',
  },
];

/** The orders of a purchase; none for an answer that doesn't tell of any. */
export const NormalizeOrderPlaced = (group: OrderGroup | null): PlacedOrder[] | undefined =>
  ofShape(ordersShape, group?.orders)?.map(({ totals = [], ...order }) => ({
    orderId: order.orderId ?? '',
    creationDate: order.creationDate,
    items: (order.items ?? []).map(normalizeItem),
    totals,
    sellers: order.sellers,
    paymentData: order.paymentData,
    deliveryParcels: order.deliveryParcels,
    pickUpParcels: order.pickUpParcels,
    value: order.value ?? totals.reduce((sum, { value = 0 }) => sum + value, 0),
  }));

const normalizeItem = (item: OrderGroupItem): PlacedOrderItem => ({
  id: item.id,
  quantity: item.quantity ?? 1,
  name: item.name,
  path: item.detailUrl,
  slug: pathInStore(item.detailUrl),
  price: {
    listPrice: priceOfUnit(item, item.listPrice) / 100,
    value: Number(item.PriceWithoutDiscount ?? 0),
    sellingPrice: priceOfCents(item.sellingPrice),
    currencyCode: CurrencyCode.Cop,
    discountPercentage: discountPercentage(item),
  },
  images: [{ url: pictureUrl(item.imageUrl ?? '') }],
  isGift: item.isGift,
  services: item.bundleItems?.map(({ name }) => name),
});

function discountPercentage({ ListPrice, PriceWithoutDiscount }: OrderGroupItem): number | '0' {
  const listPrice = Number(ListPrice);
  const price = Number(PriceWithoutDiscount);
  return listPrice > price ? Math.round(((listPrice - price) / listPrice) * 100) : '0';
}
