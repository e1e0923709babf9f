import type { ShelfItem } from '../catalog/types';
import { quantityNotAvailable, withoutStock } from './messages';
import type { Line, Message } from './types';
import { unitsToBuy } from './unitsToBuy';

/** Gives a line as many units as are wished for and to be had, and says so when these are fewer. */
export function setUnits(line: Line, wished: number, item: ShelfItem): Message[] {
  const { name } = item.product;
  line.quantity = Math.min(wished, unitsToBuy(item));
  if (line.quantity === wished) return [];
  return [line.quantity ? quantityNotAvailable(name, line.quantity) : withoutStock(name)];
}
