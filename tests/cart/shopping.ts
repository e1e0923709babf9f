import { array, constantFrom, integer, oneof, tuple, type Arbitrary } from 'fast-check';

import { formatPesos } from '@/framework/utilities/formatPesos';

import { Customer } from './Customer';
import { goods, unitsToHave, type Line } from './goods';
import type { Phone } from './Phone';

/** One thing that a customer, the network or the store does. */
export type Step =
  | [act: 'add' | 'set', good: string, quantity: number]
  | [act: 'more' | 'fewer', good: string, taps: number]
  | [act: 'remove', good: string]
  | [act: 'clear' | 'switch store' | 'restart' | 'come back' | 'offline' | 'online']
  | [act: 'wait', ms: number]
  | [act: 'slow', there: number, back: number]
  | [act: 'fault', kind: string, match: string, times: number]
  | [act: 'stock', good: string, units: number];

const name = constantFrom(...Object.keys(goods));
const only = <Act extends string>(...acts: Act[]) => constantFrom(...acts);
const travel = constantFrom(0, 700, 2500);

export const steps: Arbitrary<Step[]> = array(
  oneof(
    { weight: 3, arbitrary: tuple(only('add', 'set'), name, integer({ min: 1, max: 6 })) },
    { weight: 2, arbitrary: tuple(only('more', 'fewer'), name, integer({ min: 1, max: 5 })) },
    { weight: 2, arbitrary: tuple(only('remove'), name) },
    { weight: 1, arbitrary: tuple(only('clear')) },
    {
      weight: 2,
      arbitrary: tuple(only('switch store', 'restart', 'come back', 'offline', 'online')),
    },
    { weight: 6, arbitrary: tuple(only('wait'), constantFrom(300, 2000, 3000, 9000)) },
    { weight: 2, arbitrary: tuple(only('slow'), travel, travel) },
    {
      weight: 4,
      arbitrary: tuple(
        only('fault'),
        constantFrom('error', 'timeout', 'drop', 'lose-answer'),
        constantFrom('graphql', 'GET /api/checkout', 'removeAll'),
        // A change is given up after three attempts.
        constantFrom(1, 3),
      ),
    },
    { weight: 1, arbitrary: tuple(only('stock'), name, constantFrom(0, 2, 50)) },
  ) as Arbitrary<Step>,
  { minLength: 5, maxLength: 40, size: 'max' },
);

export interface Shop {
  setFault(kind: string, match: string, times: number): Promise<void>;
  endFaults(): Promise<void>;
  setStock(sku: string, units: number): Promise<void>;
  /** `value` is what all lines cost together, in cents. */
  read(orderFormId: string): Promise<{ items: Line[]; value: number }>;
}

/** Plays the steps, and checks what came of them once the network is well again. */
export async function goShopping(phone: Phone, shop: Shop, steps: Step[]): Promise<void> {
  const cart = () => phone.cart.getState();
  const stock = new Map<string, number>();

  function enterStore(): Customer {
    const { isExpress } = phone;
    const { orderFormId } = cart();
    return new Customer(
      phone,
      (name) => unitsToHave(name, stock.get(name) ?? Infinity, isExpress),
      async () => (await shop.read(orderFormId!)).items,
    );
  }
  let customer = enterStore();
  const left = new Map<string, Customer>();

  async function play([act, ...details]: Step) {
    const [name, quantity] = details as [string, number];
    const product = goods[name]!;
    switch (act) {
      case 'add': {
        const isAdded = await phone.finish(cart().addItem({ ...product, quantity }));
        if (isAdded) customer.wish(name, quantity);
        return;
      }
      case 'set': {
        const isSet = await phone.finish(cart().updateCartItem(product, quantity));
        if (isSet) customer.wish(name, quantity);
        return;
      }
      case 'more':
      case 'fewer': {
        const line = cart().items.find(({ id }) => id === product.id);
        if (!line) return;
        const { incrementQuantity, decrementQuantity } = cart();
        const tap = act === 'more' ? incrementQuantity : decrementQuantity;
        const taps = Array.from({ length: quantity }, () => tap(line.uniqueId));
        const heeded = (await phone.finish(Promise.all(taps))).filter(Boolean).length;
        if (heeded === 0) return;
        return customer.wish(name, line.quantity + (act === 'more' ? heeded : -heeded));
      }
      case 'remove':
        if (cart().removeItem(product.id)) customer.wish(name, 0);
        return;
      case 'clear':
        cart().clearCart();
        return customer.wishNothing();
      case 'switch store':
        // Without a connection a notice covers the app.
        if (!phone.network.isOnline) return;
        left.set(cart().orderFormId!, customer);
        await phone.switchStore();
        customer = enterStore();
        return;
      case 'restart':
        return phone.restart();
      case 'come back':
        return phone.comeBack();
      case 'offline':
      case 'online':
        return phone.setOnline(act === 'online');
      case 'wait':
        return phone.pass(Number(name));
      case 'slow':
        phone.network.travel = { there: Number(name), back: quantity };
        return;
      case 'fault':
        return shop.setFault(...(details as [string, string, number]));
      case 'stock':
        await shop.setStock(product.id, quantity);
        stock.set(name, quantity);
        for (const each of [customer, ...left.values()]) each.seeStock(name);
    }
  }

  for (const step of steps) {
    phone.note(step.join(' '));
    await play(step);
    await phone.settle();
    await customer.look();
  }

  phone.note('all is well again');
  await shop.endFaults();
  phone.network.travel = { there: 0, back: 0 };
  phone.setOnline(false);
  phone.setOnline(true);
  await phone.pass(60_000);
  await customer.look();

  const { items, queuedItems, isSyncing, orderFormId, getTotalPrice } = cart();
  expect({ queuedItems, isSyncing }).toEqual({ queuedItems: [], isSyncing: false });
  const platform = await shop.read(orderFormId!);
  const namesOf = (lines: Line[]) =>
    lines.map(({ id, quantity, uniqueId }) => `${quantity} of ${id} (${uniqueId})`);
  expect(namesOf(items)).toEqual(namesOf(platform.items));
  expect(getTotalPrice()).toBe(formatPesos(platform.value / 100));
  customer.expectWishes(platform.items);
  for (const [orderFormId, earlier] of left) {
    earlier.expectLeft((await shop.read(orderFormId)).items);
  }
}
