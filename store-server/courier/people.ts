import { hash } from '../catalog/hash';
import type { Order } from '../customers/types';
import type { Store } from '../openStore';
import { progressOf } from './followOrder';

const pickers = [
  { first_name: 'Luz Marina', last_name: 'Ospina' },
  { first_name: 'Jhon Fredy', last_name: 'Cárdenas' },
];
const drivers = [
  { first_name: 'Andrés Felipe', last_name: 'Quintero' },
  { first_name: 'Yuliana', last_name: 'Mosquera' },
];

/** Who picks an order and who brings it, also before they have begun. */
export const teamOf = ({ id }: Order) => ({
  picker: pickers[hash(id) % pickers.length]!,
  driver: drivers[hash(id) % drivers.length]!,
});

/** Who works on it right now: the picker from when they begin, the driver from when it leaves the shop. */
export function assignedTo(order: Order, store: Store) {
  const { begun, isDelivered } = progressOf(order, store);
  const { picker, driver } = teamOf(order);
  return {
    picker: begun > 0 && !isDelivered ? picker : undefined,
    driver: begun > 1 && !isDelivered ? driver : undefined,
  };
}
