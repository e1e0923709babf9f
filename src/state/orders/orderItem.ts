import { pictureUrl } from '../catalog/pictureUrl';
import { priceOfCents } from './amounts';
import type { OrderLine } from './OrderDocument';
import { priceOfUnit } from './priceOfUnit';
import type { OrderItem } from './types';

interface Options {
  /** Gives the chain's own sellers the id 1, as in the cart. */
  isOwnSeller1?: boolean;
}

/** A line of an order as its screens hold it. */
export const orderItem = (line: OrderLine, { isOwnSeller1 = false }: Options = {}): OrderItem => ({
  id: line.id,
  name: line.name,
  price: {
    itemId: line.id,
    value: priceOfCents(priceOfUnit(line, line.price ?? line.listPrice)),
    listPrice: line.listPrice,
    sellerName: line.seller,
    sellerId: isOwnSeller1 && line.seller?.includes('norvanta') ? 1 : line.seller,
    sellingPrice: priceOfCents(line.sellingPrice),
  },
  brand: line.additionalInfo?.brandName,
  images: [{ url: pictureUrl(line.imageUrl ?? ''), imageId: '', imageText: 'default' }],
  path: line.detailUrl,
  quantity: line.quantity ?? 1,
  selectedSku: [],
  selectedSkuImage: '',
  isGift: line.isGift,
  services: line.bundleItems?.map(({ name }) => name),
});
