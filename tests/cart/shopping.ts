import { array, constantFrom, integer, oneof, tuple, type Arbitrary } from 'fast-check';

import { formatPesos } from '@/framework/utilities/formatPesos';
import { home, office } from '@/state/address/testing/addresses';
import type { CartItem, CartLines } from '@/state/cart/types';

import { Customer } from './Customer';
import {
  appliances,
  goods,
  installation,
  lineOf,
  names,
  plenty,
  productOf,
  skuOf,
  sum,
  unitsOf,
  unitsToHave,
  warranty,
  warrantyOf,
  type Line,
} from './goods';
import { calendar } from './calendar';
import { keysOf, type Phone } from './Phone';

/** One thing that a customer, the network or the store does. */
export type Step =
  | [act: 'add' | 'set', good: string, quantity: number]
  | [act: 'insure', appliance: string, quantity: number]
  | [act: 'install' | 'uninstall', appliance: string]
  | [act: 'more' | 'fewer', good: string, taps: number]
  | [act: 'remove', good: string]
  /** Something that the customer says about the order. */
  | [act: 'note', text: string]
  | [act: 'clear' | 'lose cart' | 'restart' | 'come back' | 'offline' | 'online']
  /** Another device of the same customer puts a unit into the cart, and tells nobody. */
  | [act: 'buy on other device', good: string]
  /** The platform ends the customer's sign-in by itself. */
  | [act: 'sign in' | 'end session']
  /** With "pay and close" the app is closed before it has seen that the order is placed. */
  | [act: 'pay' | 'pay and close', meanwhile?: Step]
  /** The customer leaves the checkout while the store still works on the payment, which takes so long. */
  | [act: 'pay and leave', ms: number]
  /** The customer answers the app's question whether some products are paid already, and is right. */
  | [act: 'answer']
  /** Orders go to the address in that city from now on. */
  | [act: 'deliver to', city: string]
  /** The system closes the app after so many writes. */
  | [act: 'switch store', writes?: number]
  | [act: 'wait', ms: number]
  /** The customer opens the app again after so many days. The platform keeps a cart for 90. */
  | [act: 'come back after', days: number]
  | [act: 'slow', there: number, back: number]
  | [act: 'fault', kind: string, match: string, times: number]
  | [act: 'stock', good: string, units: number];

const name = constantFrom(...Object.keys(goods));
const stocked = constantFrom(...Object.keys(goods), 'warranty');
const appliance = constantFrom(...appliances);
const shown = constantFrom(...Object.keys(goods), ...appliances.map(warrantyOf));
const only = <Act extends string>(...acts: Act[]) => constantFrom(...acts);
const email = 'luz@example.com';
const travel = constantFrom(0, 700, 2500);

/** Where the customer has orders delivered. Only appliances are brought to Leticia. */
const addresses = [
  home,
  office,
  { ...home, addressName: 'Playa', addressId: 'Playa', city: 'Leticia', state: 'Amazonas' },
];

/** What can happen to a cart at any moment. */
const changes = [
  { weight: 3, arbitrary: tuple(only('add', 'set'), name, integer({ min: 1, max: 6 })) },
  { weight: 2, arbitrary: tuple(only('insure'), appliance, integer({ min: 1, max: 4 })) },
  { weight: 2, arbitrary: tuple(only('install', 'uninstall'), only('stove')) },
  { weight: 2, arbitrary: tuple(only('more', 'fewer'), shown, integer({ min: 1, max: 5 })) },
  { weight: 2, arbitrary: tuple(only('remove'), shown) },
  { weight: 1, arbitrary: tuple(only('clear', 'lose cart')) },
  { weight: 1, arbitrary: tuple(only('note'), only('Tocar', '')) },
  { weight: 1, arbitrary: tuple(only('buy on other device'), only('eggs', 'moka', 'beans')) },
  { weight: 1, arbitrary: tuple(only('stock'), stocked, constantFrom(0, 2, plenty)) },
];

export const steps: Arbitrary<Step[]> = array(
  oneof(
    ...changes,
    { weight: 2, arbitrary: tuple(only('sign in', 'end session')) },
    { weight: 1, arbitrary: tuple(only('pay', 'pay and close')) },
    { weight: 2, arbitrary: tuple(only('pay'), oneof(...changes)) },
    { weight: 2, arbitrary: tuple(only('pay and leave'), constantFrom(0, 1000, 6000, 30_000)) },
    { weight: 1, arbitrary: tuple(only('answer')) },
    { weight: 2, arbitrary: tuple(only('restart', 'come back', 'offline', 'online')) },
    {
      weight: 2,
      arbitrary: tuple(only('deliver to'), only(...addresses.map(({ city }) => city!))),
    },
    { weight: 1, arbitrary: tuple(only('come back after'), constantFrom(61, 90)) },
    { weight: 1, arbitrary: tuple(only('switch store')) },
    { weight: 1, arbitrary: tuple(only('switch store'), integer({ min: 1, max: 20 })) },
    { weight: 6, arbitrary: tuple(only('wait'), constantFrom(300, 2000, 3000, 9000)) },
    { weight: 2, arbitrary: tuple(only('slow'), travel, travel) },
    {
      weight: 4,
      arbitrary: tuple(
        only('fault'),
        constantFrom('error', 'timeout', 'drop', 'lose-answer'),
        constantFrom(
          'graphql',
          'GET /api/checkout',
          'offerings',
          'removeAll',
          'forceNewCart',
          'sessions',
        ),
        // The app gives a change up after three attempts.
        constantFrom(1, 3),
      ),
    },
  ) as Arbitrary<Step>,
  { minLength: 5, maxLength: 40, size: 'max' },
);

interface SoldLine extends Line {
  /** The services that were chosen for it. */
  bundleItems: { id: string }[];
}

export interface Shop {
  setFault(kind: string, match: string, times: number): Promise<void>;
  endFaults(): Promise<void>;
  setStock(sku: string, units: number): Promise<void>;
  /** Puts a unit of a SKU into a cart, unless the request fails. */
  add(orderFormId: string, line: { id: string; seller: string }): Promise<void>;
  /** Deletes a cart that isn't paid. */
  forget(orderFormId: string): Promise<void>;
  /** Places the order of a cart, and deletes the cart. Gives the group of the orders; nothing for an empty cart. */
  sell(orderFormId: string): Promise<string | undefined>;
  /** `value` is what all lines cost together, in cents. */
  read(orderFormId: string): Promise<{
    items: SoldLine[];
    value: number;
    salesChannel: string;
    shippingData: { address?: { city?: string } | null };
  }>;
  /** The sales channel of the session with that token. */
  channelOf(session: string): Promise<number>;
}

/** Plays the steps, ends all faults, and then checks the cart. */
export async function goShopping(phone: Phone, shop: Shop, steps: Step[]): Promise<void> {
  const cart = () => phone.cart.getState();
  const stock = new Map<string, number>();

  const readCart = async () => {
    const { orderFormId } = cart();
    return orderFormId ? shop.read(orderFormId) : { items: [], value: 0, salesChannel: undefined };
  };

  function enterStore(): Customer {
    const isExpress = phone.app.isExpressActive();
    return new Customer(
      phone,
      (name) => {
        const [product = '', isWarranty] = name.split(' ');
        const units = unitsToHave(product, stock.get(product) ?? Infinity, isExpress);
        const warranties = stock.get('warranty') ?? plenty;
        return isWarranty && warranties < plenty
          ? Array.from({ length: Math.min(units, warranties) + 1 }, (_, index) => index)
          : [units];
      },
      async () => (await readCart()).items,
    );
  }
  let customer = enterStore();
  const left = new Map<string, { earlier: Customer; sc: number }>();
  const lost = new Set<string>();
  const sold = new Set<string>();
  /** The carts that wait until the customer signs in again. */
  const kept = new Map<string, Customer>();
  /** The store that the customer is about to leave, and whether a cart has come back in the other one. */
  let leaving: number | undefined;
  let hasMoved = false;
  /** What those had that have come back. */
  const returned = new Map<string, Map<string, number[]>>();
  /** The day on which the platform has opened each cart. */
  const openedOn = new Map([[cart().orderFormId ?? '', calendar.daysAhead]]);
  const isGivenAway = (orderFormId = '') =>
    calendar.daysAhead - (openedOn.get(orderFormId) ?? Infinity) >= 90;
  phone.onCart = (orderFormId, key) => {
    if (!openedOn.has(orderFormId)) openedOn.set(orderFormId, calendar.daysAhead);
    if (!key) return;
    const earlier = kept.get(key);
    if (!earlier) {
      const had = returned.get(key);
      if (had) customer.mayGetAgain(had);
      return;
    }
    returned.set(key, earlier.choices());
    kept.delete(key);
    phone.note('their cart is back');
    // What was put into the other store's cart stays there.
    const isFirst = !hasMoved && !!leaving && phone.app.activeSalesChannel() !== leaving;
    earlier.comeBack(isFirst ? enterStore() : customer);
    hasMoved ||= isFirst;
    customer = earlier;
  };
  const buyBeside = (lines: CartItem[]) => {
    for (const earlier of kept.values()) earlier.mayNeedFewer(lines);
  };

  async function sellCart(orderFormId: string | undefined): Promise<string | undefined> {
    const group = orderFormId && (await shop.sell(orderFormId));
    if (!group) return undefined;
    lost.add(orderFormId);
    sold.add(orderFormId);
    // The sale has reduced the stock, so it is set again.
    for (const name of [...Object.keys(goods), 'warranty']) {
      await shop.setStock(skuOf(name), stock.get(name) ?? plenty);
    }
    return group;
  }

  /** Gives the function that leaves the checkout; nothing when the customer can't get there. */
  async function goToCheckout(meanwhile?: Step) {
    // Without a connection a notice covers the app, and nothing can be pressed.
    if (!phone.network.isOnline) return undefined;
    const { canBePaid } = phone.app;
    const hasLost = cart().watchForLoss();
    const hasChanged = cart().watchForChange();
    // An answer that is on its way by now may have left before the loss.
    const gone = phone.network.isBusy ? [] : [...lost];
    if (!(await phone.finish(canBePaid({ isReadLater: true })))) return undefined;
    if (meanwhile) {
      phone.note(`meanwhile: ${meanwhile.join(' ')}`);
      await play(meanwhile);
    }
    if (!(await phone.finish(canBePaid())) || hasLost()) return undefined;
    if (hasChanged()) {
      // Nobody is stopped for what they have changed themselves, unless the app was closed after it had failed.
      expect(phone.journal.join()).toMatch(/buy on other device|No pudimos actualizar/);
      return undefined;
    }
    // The checkout's screen asks again.
    if (!(await phone.finish(canBePaid()))) return undefined;
    const { orderFormId = '', items, enterCheckout } = cart();
    // An empty cart can't be paid.
    if (items.length === 0) return undefined;
    // The app mustn't open the checkout of a cart that was lost before: the web store has no page for it.
    expect(gone).not.toContain(orderFormId);
    // The cart was lost after the app had checked it, so the checkout's page is empty.
    if (lost.has(orderFormId)) return undefined;
    // What another device has bought since the last answer shows only on the checkout's page.
    if (!customer.hasUnseen()) await expectSameGoods();
    return enterCheckout(orderFormId);
  }

  /**
   * Expects the phone to show the same goods and the same total as the platform's cart, which can have several lines of a
   * product with an offer.
   */
  async function expectSameGoods() {
    const { items, getTotalPrice } = cart();
    const platform = await readCart();
    const unitsBySku = (lines: Line[]) =>
      [...new Set(lines.map(({ id }) => id))].map(
        (sku) => `${sum(lines.filter(({ id }) => id === sku))} of ${sku}`,
      );
    expect(unitsBySku(items)).toEqual(unitsBySku(platform.items));
    const firstOfEach = (lines: Line[]) => {
      const isSame = (one: Line, other: Line) => one.id === other.id && one.isGift === other.isGift;
      return lines.filter((line) => lines.find((other) => isSame(line, other)) === line);
    };
    const namesOf = (lines: Line[]) =>
      lines.filter(({ id }) => id !== warranty.id).map(({ uniqueId }) => uniqueId);
    expect(namesOf(items)).toEqual(namesOf(firstOfEach(platform.items)));
    expect(items.flatMap(({ selectedOffering }) => selectedOffering?.id ?? [])).toEqual(
      platform.items.flatMap(({ bundleItems }) => bundleItems.map(({ id }) => id)),
    );
    expect(getTotalPrice()).toBe(formatPesos(platform.value / 100));
  }

  /** The lines that the phone has from the platform. The others go into the next cart if this one is lost. */
  function knownToPlatform({ items, queuedItems }: CartLines = cart()) {
    const ids = new Set(items.map(({ uniqueId }) => uniqueId));
    const removals = queuedItems.filter(({ uniqueId }) => !ids.has(uniqueId));
    return [...items, ...removals].filter(({ uniqueId }) => !uniqueId.startsWith('temp-'));
  }

  /** Payments that the store still works on. */
  let slowPayments: { at: number; orderFormId: string; lines: SoldLine[] }[] = [];

  async function leaveWhilePaying(ms: number) {
    const leaveCheckout = await goToCheckout();
    if (!leaveCheckout) return;
    const { orderFormId = '' } = cart();
    const { items: lines } = await shop.read(orderFormId);
    slowPayments.push({ at: phone.clock.now + ms, orderFormId, lines });
    leaveCheckout();
  }

  async function endPayments(now: number) {
    const due = slowPayments.filter(({ at }) => at <= now);
    slowPayments = slowPayments.filter((payment) => !due.includes(payment));
    for (const { orderFormId, lines } of due) {
      if (lost.has(orderFormId)) continue;
      // The store refuses the payment if the cart has changed since the customer saw it.
      const { items } = await shop.read(orderFormId);
      if (JSON.stringify(items) !== JSON.stringify(lines)) continue;
      if (!(await sellCart(orderFormId))) continue;
      phone.note('the order is placed');
      // A cart that was left for the other store isn't shown any more.
      if (left.has(orderFormId)) continue;
      const waiting = kept.get(orderFormId);
      if (waiting) {
        const { known } = cart().keptCarts.find((one) => one.orderFormId === orderFormId)!;
        waiting.expectGone(knownToPlatform(known), orderFormId, items);
        continue;
      }
      expect(cart().orderFormId).toBe(orderFormId);
      buyBeside(cart().items);
      customer.expectGone(knownToPlatform(), orderFormId, items);
    }
  }

  /** Answers the app's question whether the products of a doubtful payment are paid. */
  async function answer() {
    const [doubtful] = cart().perhapsPaid;
    if (!doubtful) return;
    if (sold.has(doubtful.orderFormId)) return cart().confirmPaid();
    const before = cart().items;
    if (!(await phone.finish(cart().takeBack()))) return;
    for (const name of names) {
      const units = unitsOf(name, doubtful.items);
      // A warranty comes back only together with its product.
      if (units > 0 && !lineOf(productOf(name), before)) customer.wish(name, units);
    }
  }

  /** The platform loses the cart, and the phone doesn't know yet. */
  async function loseCart() {
    const { orderFormId, checkoutCart, items } = cart();
    if (!orderFormId || lost.has(orderFormId)) return;
    // The cart is in the checkout, so the app can't know whether its products were paid.
    if (checkoutCart === orderFormId) {
      buyBeside(items);
      // An answer that has left by now still shows what the platform had.
      const { items: had } = await shop.read(orderFormId);
      customer.expectGone(knownToPlatform(), orderFormId, had);
      customer.mayMiss(had);
    }
    customer.loseCart();
    lost.add(orderFormId);
    await shop.forget(orderFormId);
  }

  /** The customer closes the app, and opens it again months later. By then the platform has given old ids away. */
  async function comeBackAfter(days: number) {
    await endPayments(Infinity);
    await phone.restart(async () => {
      calendar.daysAhead += days;
      const { orderFormId, keptCarts } = cart();
      if (isGivenAway(orderFormId)) await loseCart();
      // Its goods move to a new one, which begins without them.
      else customer.loseCart();
      for (const [index, one] of keptCarts.entries()) {
        const waiting = kept.get(keysOf(keptCarts)[index]!);
        if (!waiting || !isGivenAway(one.orderFormId)) continue;
        waiting.loseCart();
        if (one.known.checkoutCart !== one.orderFormId) continue;
        buyBeside(one.known.items);
        waiting.expectGone(knownToPlatform(one.known), one.orderFormId!);
      }
      for (const orderFormId of openedOn.keys()) {
        if (!isGivenAway(orderFormId)) continue;
        lost.add(orderFormId);
        phone.network.givenAway.add(orderFormId);
      }
    });
  }

  async function pay(isClosed: boolean, meanwhile?: Step) {
    const leaveCheckout = await goToCheckout(meanwhile);
    if (!leaveCheckout) return;
    const { items, orderFormId = '' } = cart();
    const group = await sellCart(orderFormId);
    if (!group) return leaveCheckout();
    buyBeside(items);
    customer = enterStore();
    if (isClosed) {
      customer.expectGone(items, orderFormId);
      return phone.restart();
    }
    phone.app.notePaidCart(group, orderFormId);
    phone.app.generateNewCart(group, {});
  }

  async function play([act, ...details]: Step) {
    const [name, quantity] = details as [string, number];
    const product = goods[name]!;
    const { items } = cart();
    const line = lineOf(name, items);
    const covered = unitsOf(warrantyOf(name), items);
    /** The units of a warranty follow those of its product. */
    const wish = (units: number) => {
      customer.wish(name, units);
      if (covered > 0) customer.wish(warrantyOf(name), units);
    };
    switch (act) {
      case 'add': {
        const added = await phone.finish(cart().addItem({ ...product, quantity }));
        if (!added?.taken.length) return;
        customer.wish(name, quantity);
        if (quantity < covered) customer.wish(warrantyOf(name), quantity);
        return;
      }
      case 'insure': {
        const cover = { ...warranty, parentItemId: product.id, quantity };
        const added = await phone.finish(cart().addItem([{ ...product, quantity }, cover]));
        if (!added?.taken.length) return;
        customer.wish(name, quantity);
        return customer.wish(warrantyOf(name), quantity);
      }
      case 'set': {
        const isSet = await phone.finish(cart().updateCartItem(product, quantity));
        if (isSet) wish(quantity);
        return;
      }
      case 'install':
      case 'uninstall':
        if (line) phone.chooseService(line.uniqueId, act === 'install' ? installation : undefined);
        return;
      case 'more':
      case 'fewer': {
        // There can't be more warranties than units of their product.
        if (!line || (act === 'more' && line.isWarranty)) return;
        const { incrementQuantity, decrementQuantity } = cart();
        const tap = act === 'more' ? incrementQuantity : decrementQuantity;
        const taps = Array.from({ length: quantity }, () => tap(line.uniqueId));
        const heeded = (await phone.finish(Promise.all(taps)))!.filter(Boolean).length;
        if (heeded > 0) wish(line.quantity + (act === 'more' ? heeded : -heeded));
        return;
      }
      case 'remove':
        if (line && cart().removeItem(product?.id ?? line.uniqueId)) wish(0);
        return;
      case 'note':
        return phone.writeNote(name);
      case 'clear':
        // An empty cart has no button for it.
        if (items.length === 0) return;
        cart().clearCart();
        return customer.wishNothing();
      case 'lose cart':
        return loseCart();
      case 'buy on other device': {
        const { orderFormId } = cart();
        if (!orderFormId || lost.has(orderFormId)) return;
        await shop.add(orderFormId, { id: product.id, seller: String(product.price!.sellerId) });
        const { items: lines } = await shop.read(orderFormId);
        const bought = lines.filter(({ id, isGift }) => id === product.id && !isGift);
        return customer.wishElsewhere(name, sum(bought));
      }
      case 'sign in':
        // The sign-in can't be reached without a connection.
        if (!phone.network.isOnline) return;
        phone.app.stateMachines.send('authentication', 'LOGIN', { user: { email } });
        // The products go along into another cart, which begins without them.
        if (await phone.finish(cart().moveToAccount(email))) customer.loseCart();
        phone.app.stateMachines.send('authentication', 'LOGIN_SUCCESS');
        return;
      case 'end session': {
        const { keptCarts: before } = cart();
        await phone.finish(cart().keepCart(email));
        const [latest] = keysOf(cart().keptCarts);
        if (latest && cart().keptCarts !== before) kept.set(latest, customer);
        await phone.signOut();
        customer = enterStore();
        await phone.finish(cart().ensureCart());
        return;
      }
      case 'pay':
      case 'pay and close':
        return pay(act === 'pay and close', details[0] as Step | undefined);
      case 'pay and leave':
        return leaveWhilePaying(Number(name));
      case 'answer':
        return answer();
      case 'deliver to': {
        // Without a connection a notice covers the app, and nothing can be pressed.
        if (!phone.network.isOnline) return;
        const address = addresses.find(({ city }) => city === name)!;
        const before = phone.app.chosenAddress()?.city;
        const delivery = await phone.finish(phone.app.makeDeliveryAddress(address));
        // Whatever fails leaves orders going where they went.
        const now = delivery?.outcome === 'changed' ? name : before;
        expect(phone.app.chosenAddress()?.city).toBe(now);
        return;
      }
      case 'switch store': {
        // Without a connection a notice covers the app, and nothing can be pressed.
        if (!phone.network.isOnline) return;
        const { orderFormId } = cart();
        const sc = phone.app.activeSalesChannel();
        const earlier = customer;
        leaving = sc;
        hasMoved = false;
        await phone.switchStore(details[0] as number | undefined);
        leaving = undefined;
        if (phone.app.activeSalesChannel() === sc) return;
        if (orderFormId) left.set(orderFormId, { earlier, sc });
        if (!hasMoved) customer = enterStore();
        return;
      }
      case 'restart':
        return phone.restart();
      case 'come back':
        return phone.comeBack();
      case 'offline':
      case 'online':
        return phone.setOnline(act === 'online');
      case 'come back after':
        return comeBackAfter(Number(name));
      case 'wait':
        return phone.pass(Number(name));
      case 'slow':
        phone.network.travel = { there: Number(name), back: quantity };
        return;
      case 'fault':
        return shop.setFault(...(details as [string, string, number]));
      case 'stock':
        await shop.setStock(skuOf(name), quantity);
        stock.set(name, quantity);
        customer.seeStock();
        for (const { earlier } of left.values()) earlier.seeStock();
        for (const earlier of kept.values()) earlier.seeStock();
    }
  }

  /** Whether a kept cart of the signed-in customer is to come back: no other one is in the checkout. */
  function isCartDue(): boolean {
    const { keptCarts, checkoutCart } = cart();
    const sc = phone.app.activeSalesChannel();
    const isHere = keptCarts.some(({ salesChannel }) => salesChannel === sc);
    return phone.app.isSignedIn() && isHere && !checkoutCart;
  }

  for (const step of steps) {
    phone.note(step.join(' '));
    await play(step);
    await endPayments(phone.clock.now);
    await phone.settle();
    // One that was back when the app was closed can still be on its way again.
    if (!isCartDue()) await customer.look();
  }
  await endPayments(Infinity);

  phone.note('all is well again');
  await shop.endFaults();
  phone.network.travel = { there: 0, back: 0 };
  phone.setOnline(false);
  phone.setOnline(true);
  // The phone learns of a lost cart, or of another device's change, only when it reads the cart again.
  if (lost.size > 0 || steps.flat(2).includes('buy on other device')) phone.comeBack();
  await phone.pass(60_000);
  await customer.look();

  const { queuedItems, isSyncing } = cart();
  expect(isCartDue()).toBe(false);
  expect({ queuedItems, isSyncing }).toEqual({ queuedItems: [], isSyncing: false });
  await expectSameGoods();
  await expectOneStore(phone, shop, (await readCart()).salesChannel);
  await expectOneAddress(phone, shop);
  await expectOnePlace(phone);
  for (const [orderFormId, { earlier, sc }] of left) {
    if (lost.has(orderFormId)) continue;
    const { items, salesChannel } = await shop.read(orderFormId);
    expect(salesChannel).toBe(String(sc));
    earlier.expectLeft(items);
  }
}

/** Expects the order to go where the phone says, once the checkout has looked at that. */
async function expectOneAddress(phone: Phone, shop: Shop) {
  const { app, cart } = phone;
  const { orderFormId } = cart.getState();
  const chosen = app.chosenAddress();
  if (!orderFormId || !chosen) return;
  expect(await phone.finish(app.resyncAddress(orderFormId))).toBe(true);
  const { shippingData } = await shop.read(orderFormId);
  expect(shippingData.address?.city).toBe(chosen.city);
}

/** Expects the session to sell what is sent to the phone's address, and gives its city. */
export async function expectOnePlace({ app }: Phone): Promise<string | undefined> {
  const city = app.chosenAddress()?.city;
  const { vtex_segment } = await app.cookieJar.get(app.commerceConfig.variables.domain);
  const { regionId = '' } = vtex_segment ? JSON.parse(atob(vtex_segment.value)) : {};
  const shops = regionId && (atob(regionId).includes('norvantaswl1013;') ? 'all' : 'appliances');
  const expected = city && (city === 'Leticia' ? 'appliances' : 'all');
  expect({ city, shops }).toEqual({ city, shops: expected ?? '' });
  return city;
}

/** Expects cart, session, cookies and machines to have the same store, and the same cart in it. */
async function expectOneStore({ app, cart }: Phone, shop: Shop, salesChannel?: string) {
  const sc = app.activeSalesChannel();
  const { orderFormId } = cart.getState();
  const jar = await app.cookieJar.get(app.commerceConfig.variables.domain);
  // After a sign-out there may be no session: then the platform sells from the main store.
  const session = jar.vtex_session?.value;
  expect([...new Set(await app.sessionChannels())]).toEqual(session ? [sc] : []);
  expect(session ? await shop.channelOf(session) : 1).toBe(sc);
  if (!orderFormId) return;
  const { idCart } = app.stateMachines.getData('geoManager')!.context;
  expect([salesChannel, jar['checkout.vtex.com']?.value, idCart]).toEqual([
    String(sc),
    `__ofid=${orderFormId}`,
    `__ofid=${orderFormId}`,
  ]);
}
