import { pathInStore } from '../catalog/normalizers/parts';
import { withoutNulls } from '../catalog/normalizers/withoutNulls';
import { pictureUrl } from '../catalog/pictureUrl';
import type { PlacedOrder, PlacedOrderItem } from './types';

export const CurrencyCode = { Usd: 'USD', Eur: 'EUR', Cop: 'COP' } as const;

/** What the platform tells of a purchase. Money is in cents. */
interface OrderGroup {
  orders?: (Omit<PlacedOrder, 'items' | 'totals'> & {
    items?: OrderGroupItem[];
    totals?: PlacedOrder['totals'];
  })[];
}

interface OrderGroupItem {
  id: string;
  quantity: number;
  name: string;
  detailUrl?: string;
  imageUrl?: string;
  listPrice: number;
  bundleItems?: { name: string }[];
  // In pesos, where an item has them at all
  ListPrice?: number | string;
  PriceWithoutDiscount?: number | string;
}

/** The orders of a purchase; none for an answer that doesn't tell of any. */
export const NormalizeOrderPlaced = (group: OrderGroup | null): PlacedOrder[] | undefined =>
  withoutNulls(group)?.orders?.map((order) => ({
    orderId: order.orderId,
    items: (order.items ?? []).map(normalizeItem),
    totals: order.totals ?? [],
    sellers: order.sellers,
    paymentData: order.paymentData,
    deliveryParcels: order.deliveryParcels,
    pickUpParcels: order.pickUpParcels,
    value: order.value,
  }));

const normalizeItem = (item: OrderGroupItem): PlacedOrderItem => ({
  id: item.id,
  quantity: item.quantity,
  name: item.name,
  path: item.detailUrl,
  slug: pathInStore(item.detailUrl),
  price: {
    listPrice: item.listPrice / 100,
    value: Number(item.PriceWithoutDiscount ?? 0),
    currencyCode: CurrencyCode.Cop,
    discountPercentage: discountPercentage(item),
  },
  images: [{ url: pictureUrl(item.imageUrl ?? '') }],
  services: item.bundleItems?.map(({ name }) => name),
});

function discountPercentage({ ListPrice, PriceWithoutDiscount }: OrderGroupItem): number | '0' {
  const listPrice = Number(ListPrice);
  const price = Number(PriceWithoutDiscount);
  return listPrice > price ? Math.round(((listPrice - price) / listPrice) * 100) : '0';
}
