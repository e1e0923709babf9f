import { linesLike, unitsOf } from '../cart/linesLike';
import { quantityNotAvailable, withoutStock } from '../cart/messages';
import { soldBy } from '../cart/soldBy';
import type { Address, Cart } from '../cart/types';
import { unitsToBuy } from '../cart/unitsToBuy';
import type { Store } from '../openStore';
import { deliversTo } from './deliversTo';
import { isSentTo } from './isSentTo';

/** Why a cart can't be bought right now, in words for its customer; nothing when it can. */
export function findObstacle(
  { assortments, express }: Store,
  { salesChannel, lines: all }: Cart,
  address: Address | undefined,
): string | undefined {
  // A gift that has sold out is no obstacle.
  const lines = all.filter(({ isGift }) => !isGift);
  if (!lines.length) return 'Tu carrito está vacío.';

  const { shelf } = assortments[salesChannel];
  for (const line of lines) {
    const item = soldBy(line.seller, line.sku, shelf)!;
    const units = unitsToBuy(item);
    const { name } = item.product;
    if (unitsOf(linesLike(line, lines)) > units) {
      return `${(units ? quantityNotAvailable(name, units) : withoutStock(name)).text}.`;
    }
    if (!isSentTo(address?.postalCode ?? '', item.product)) {
      return `${name} no llega a la dirección de este pedido.`;
    }
  }

  if (salesChannel === '5' && !express.hours) return 'Vrumo está cerrado ahora.';
  const units = unitsOf(lines);
  if (salesChannel === '5' && units > express.productsLimit) {
    return `En Vrumo puedes llevar ${express.productsLimit} unidades por pedido.`;
  }
  if (!address) return 'Falta la dirección de entrega.';
  const [longitude, latitude] = address.geoCoordinates ?? [];
  if (longitude && latitude && !deliversTo(longitude, latitude, salesChannel)) {
    return 'Vrumo no llega a la dirección de este pedido.';
  }
  return undefined;
}
