import { array, constant, constantFrom, integer, oneof, tuple, type Arbitrary } from 'fast-check';

import type { CartProduct } from '@/state/cart/types';

import type { Phone } from './Phone';

/** What the customers of the test buy. The phone doesn't know the limit of the eggs. */
export const goods: Record<string, CartProduct> = {
  rice: good('192785732', 'Arroz', { maximum_units_to_sell: '12' }),
  milk: good('128984087', 'Leche'),
  eggs: good('528848008', 'Huevos'),
  // The express store doesn't have it.
  coffee: good('908653093', 'Café'),
};

function good(id: string, name: string, facts: Partial<CartProduct> = {}): CartProduct {
  return { id, name, price: { value: 1000, itemId: id, sellerId: '1' }, ...facts };
}

/** One thing that a customer, the network or the store does. */
export type Step =
  | [act: 'add' | 'set', good: string, quantity: number]
  | [act: 'more' | 'fewer' | 'remove', good: string]
  | [act: 'clear' | 'switch store' | 'restart' | 'come back' | 'offline' | 'online']
  | [act: 'wait', ms: number]
  | [act: 'slow', there: number, back: number]
  | [act: 'fault', kind: string, match: string, times: number]
  | [act: 'stock', good: string, units: number];

const name = constantFrom(...Object.keys(goods));
const only = <Act extends string>(...acts: Act[]) => constantFrom(...acts);

export const steps: Arbitrary<Step[]> = array(
  oneof(
    { weight: 6, arbitrary: tuple(only('add', 'set'), name, integer({ min: 1, max: 6 })) },
    { weight: 1, arbitrary: tuple(only('set'), name, constant(0)) },
    { weight: 6, arbitrary: tuple(only('more', 'fewer', 'remove'), name) },
    {
      weight: 3,
      arbitrary: tuple(only('clear', 'switch store', 'restart', 'come back', 'offline', 'online')),
    },
    { weight: 8, arbitrary: tuple(only('wait'), constantFrom(100, 700, 2000, 3000, 9000)) },
    {
      weight: 2,
      arbitrary: tuple(only('slow'), constantFrom(0, 300, 2500), constantFrom(0, 300, 2500)),
    },
    {
      weight: 3,
      arbitrary: tuple(
        only('fault'),
        constantFrom('error', 'drop', 'lose-answer'),
        constantFrom('addToCart', 'updateItems', 'GET /api/checkout', 'removeAll'),
        integer({ min: 1, max: 4 }),
      ),
    },
    { weight: 1, arbitrary: tuple(only('stock'), name, integer({ min: 0, max: 3 })) },
  ) as Arbitrary<Step>,
  { minLength: 5, maxLength: 40, size: 'max' },
);

const failures = [
  'Producto no disponible',
  'Número de unidades no disponibles',
  'No pudimos actualizar tu carrito. Revísalo.',
];

interface Line {
  id: string;
  uniqueId: string;
  quantity: number;
}

const unitsOf = (lines: Line[], sku: string) =>
  lines.reduce((sum, { id, quantity }) => (id === sku ? sum + quantity : sum), 0);

/** What the customer believes of one cart: the units last wished, and of which goods a notice has said otherwise. */
class Customer {
  private wishes = new Map<string, number>();
  private mostWished = new Map<string, number>();
  /** Changed since device and platform last agreed. */
  private pending = new Set<string>();
  private warned = new Set<string>();

  constructor(private readonly phone: Phone) {}

  /** A cart that was left for another store keeps at most what was wished there. */
  checkLeft(lines: Line[]) {
    for (const { id } of lines) {
      expect(unitsOf(lines, id)).toBeLessThanOrEqual(this.mostWished.get(id) ?? 0);
    }
  }

  wish(sku: string, units: number) {
    this.wishes.set(sku, units);
    this.mostWished.set(sku, Math.max(units, this.mostWished.get(sku) ?? 0));
    this.pending.add(sku);
    this.warned.delete(sku);
  }

  wishNothing() {
    for (const sku of this.wishes.keys()) this.wish(sku, 0);
  }

  /** Heeds the notices, and compares what the phone shows with what was wished. */
  look() {
    if (this.phone.notices().some((text) => failures.includes(text))) {
      this.pending.forEach((sku) => this.warned.add(sku));
    }
    const { items, queuedItems, isSyncing } = this.phone.cart.getState();
    if (queuedItems.length === 0 && !isSyncing) this.pending.clear();
    this.compare(items);
  }

  compare(lines: Line[]) {
    for (const [good, { id }] of Object.entries(goods)) {
      const units = unitsOf(lines, id);
      const wished = this.wishes.get(id) ?? 0;
      const mostWished = this.mostWished.get(id) ?? 0;
      if (units === wished || (this.warned.has(id) && units <= mostWished)) continue;
      throw new Error(`${units} of ${good} instead of ${wished}`);
    }
  }
}

export interface Shop {
  setFault(kind: string, match: string, times: number): Promise<void>;
  setStock(sku: string, units: number): Promise<void>;
  endFaults(): Promise<void>;
  linesOf(orderFormId: string): Promise<Line[]>;
}

/** Plays the steps, and checks what came of them once the network is well again. */
export async function goShopping(phone: Phone, shop: Shop, steps: Step[]): Promise<void> {
  const cart = () => phone.cart.getState();
  const left = new Map<string, Customer>();
  let customer = new Customer(phone);
  const lineOf = (good: string) => cart().items.find(({ id }) => id === goods[good]!.id);

  async function play([act, ...details]: Step) {
    const [good, quantity] = details as [string, number];
    const product = goods[good]!;
    switch (act) {
      case 'add': {
        if (await phone.finish(cart().addItem({ ...product, quantity }))) {
          customer.wish(product.id, quantity);
        }
        return;
      }
      case 'set': {
        const isSet = await phone.finish(cart().updateCartItem(product, quantity));
        if (isSet) customer.wish(product.id, quantity);
        return;
      }
      case 'more':
      case 'fewer': {
        const line = lineOf(good);
        if (!line) return;
        const step = act === 'more' ? 1 : -1;
        const isChanged = await (act === 'more'
          ? phone.finish(cart().incrementQuantity(line.uniqueId))
          : cart().decrementQuantity(line.uniqueId));
        if (isChanged) customer.wish(product.id, line.quantity + step);
        return;
      }
      case 'remove':
        if (cart().removeItem(product.id)) customer.wish(product.id, 0);
        return;
      case 'clear':
        cart().clearCart();
        return customer.wishNothing();
      case 'switch store':
        // Without a connection a notice covers the app.
        if (!phone.isOnline) return;
        left.set(cart().orderFormId!, customer);
        await phone.switchStore();
        customer = new Customer(phone);
        return;
      case 'restart':
        return phone.restart();
      case 'come back':
        return phone.comeBack();
      case 'offline':
      case 'online':
        return phone.setOnline(act === 'online');
      case 'wait':
        return phone.pass(Number(good));
      case 'slow':
        phone.travel = { there: Number(good), back: quantity };
        return;
      case 'fault':
        return shop.setFault(...(details as [string, string, number]));
      case 'stock':
        return shop.setStock(product.id, quantity);
    }
  }

  for (const step of steps) {
    await play(step);
    await phone.settle();
    customer.look();
  }

  await shop.endFaults();
  phone.travel = { there: 0, back: 0 };
  phone.setOnline(false);
  phone.setOnline(true);
  await phone.pass(60_000);
  customer.look();

  const { items, queuedItems, isSyncing, orderFormId } = cart();
  expect({ queuedItems, isSyncing }).toEqual({ queuedItems: [], isSyncing: false });
  const lines = await shop.linesOf(orderFormId!);
  const namesOf = (lines: Line[]) =>
    lines.map(({ id, quantity, uniqueId }) => `${quantity} of ${id} (${uniqueId})`);
  expect(namesOf(items)).toEqual(namesOf(lines));
  customer.compare(lines);
  for (const [orderFormId, earlier] of left) earlier.checkLeft(await shop.linesOf(orderFormId));
}
