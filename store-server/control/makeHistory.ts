import { newId } from '../cart/newId';
import { openCart } from '../cart/openCart';
import { splitOffers } from '../cart/splitOffers';
import type { Address, Line } from '../cart/types';
import { chances } from '../catalog/chances';
import { sellerId } from '../catalog/sellerId';
import type { SalesChannel } from '../catalog/types';
import { nowIn } from '../courier/followOrder';
import { isAppliance } from '../customers/isSentTo';
import { cash, otherPayments, ownCard, pse } from '../customers/payments';
import { bookOrders } from '../customers/placeOrder';
import type { Customer, Origin, Payment } from '../customers/types';
import type { Store } from '../openStore';
import { isOnPlatform } from '../platform/ownOrders';

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

interface Purchase {
  origin: Origin;
  minutesAgo: number;
  /** In how many hours its delivery begins, from the nearest full one, where that isn't the usual time. */
  comesIn?: number;
  /** How many minutes after the purchase it was cancelled. */
  canceledAfter?: number;
  byPartner?: boolean;
  /** Comes in parts: an appliance takes longer than what is beside it. */
  withAppliance?: boolean;
}

/** What is under way, the newest first: each state in both stores. */
const latest: Purchase[] = [
  { origin: 'Vrumo Norvanta', minutesAgo: 0 },
  { origin: 'Vrumo Norvanta', minutesAgo: 3 },
  { origin: 'App Norvanta', minutesAgo: 4 },
  { origin: 'Vrumo Norvanta', minutesAgo: 6 },
  { origin: 'Vrumo Norvanta', minutesAgo: 9 },
  { origin: 'Vrumo Norvanta', minutesAgo: 12 },
  { origin: 'Vrumo Norvanta', minutesAgo: 17 },
  { origin: 'Vrumo Norvanta', minutesAgo: 21, canceledAfter: 0.5 },
  { origin: 'norvanta.example', minutesAgo: 35, withAppliance: true },
  { origin: 'App Norvanta', minutesAgo: 50, canceledAfter: 5 },
  { origin: 'App Norvanta', minutesAgo: 70, byPartner: true },
  { origin: 'App Norvanta', minutesAgo: 180, comesIn: 1 },
  { origin: 'norvanta.example', minutesAgo: 200, comesIn: 0 },
  { origin: 'App Norvanta', minutesAgo: 240, comesIn: -2 },
];

const earlier: Pick<Purchase, 'origin' | 'byPartner'>[] = [
  { origin: 'App Norvanta' },
  { origin: 'Tienda' },
  { origin: 'Vrumo Norvanta' },
  { origin: 'App Norvanta', byPartner: true },
  { origin: 'Telefónico' },
  { origin: 'norvanta.example' },
  { origin: 'Vrumo Norvanta' },
  { origin: 'Whatsapp' },
  { origin: 'App Norvanta' },
  { origin: 'Kiosko' },
  { origin: 'Tienda' },
];

const card = (paymentSystem: string, paymentSystemName: string, installments: number): Payment => ({
  paymentSystem,
  paymentSystemName,
  group: 'creditCard',
  installments,
  lastDigits: '1111',
});
const payments: (Payment | undefined)[] = [
  card('2', 'Visa', 3),
  cash,
  ownCard,
  pse,
  card('4', 'Mastercard', 12),
  ...otherPayments,
  undefined,
  card('1', 'American Express', 1),
  card('3', 'Diners', 36),
];

/** How many lines an order has. */
const sizes = [1, 3, 2, 14, 1, 5, 4];

const someAddress: Address = {
  addressId: 'home',
  addressName: 'Casa',
  street: 'Calle 10 # 43-12',
  city: 'Medellín',
  state: 'Antioquia',
  country: 'COL',
};

/**
 * Gives a customer so many orders, as if they had bought for months: the newest are under way, the others came at some
 * time or were cancelled. The same number gives the same orders each time.
 */
export function makeHistory(store: Store, customer: Customer, count: number): void {
  const now = nowIn(store).getTime();
  for (let place = count - 1; place >= 0; place--) {
    const purchase = latest[place] ?? buyEarlier(place - latest.length);
    const { origin, minutesAgo, comesIn, canceledAfter } = purchase;
    const date = new Date(now - minutesAgo * minute);
    const isExpress = origin === 'Vrumo Norvanta';
    const cart = openCart(isExpress ? '5' : '1');
    cart.lines = chooseGoods(store, cart.salesChannel, place, purchase);
    const [order] = bookOrders(store, cart, {
      email: customer.email,
      customer,
      address: customer.addresses[0] ?? someAddress,
      origin,
      payment: payments[place % payments.length],
      date,
    });
    // Purchases from a shop have the number of its till.
    if (!isOnPlatform(order)) order.id = String(730_000_000 + order.sequence);
    if (comesIn !== undefined) order.comes = new Date((Math.round(now / hour) + comesIn) * hour);
    if (canceledAfter) {
      const decided = new Date(date.getTime() + canceledAfter * minute);
      order.cancellation = { decided, isAccepted: true };
    }
  }
  if (count <= latest.length) return;
  // Who has bought for months did so as a guest at first, and has paid with points too.
  customer.wasGuest = true;
  if (!customer.isMember) return;
  customer.redemptions = [52, 30, 6].map((days, index) => ({
    date: new Date(now - days * day),
    points: 500 * (index + 1),
    code: `TP${4170 + index}`,
  }));
}

function chooseGoods(
  { assortments }: Store,
  salesChannel: SalesChannel,
  place: number,
  { byPartner, withAppliance }: Purchase,
): Line[] {
  const chance = chances(`order ${place}`);
  const skus = assortments[salesChannel].products.flatMap((product) => product.skus);
  const theirs = byPartner ? skus.filter(({ partner }) => partner) : [];
  const goods = theirs.length ? theirs : skus;
  const size = theirs.length ? 1 : sizes[place % sizes.length]!;
  const chosen = new Set(
    Array.from({ length: size }, () => goods[Math.floor(chance() * goods.length)]!),
  );
  const appliance = withAppliance && assortments[salesChannel].products.find(isAppliance);
  if (appliance) chosen.add(appliance.skus[0]!);
  const lines = [...chosen].map(({ id, partner }) => ({
    uniqueId: newId(),
    sku: id,
    seller: theirs.length ? partner!.sellerId : sellerId,
    quantity: 1 + Math.floor(chance() * 3),
    services: [],
  }));
  return splitOffers(lines, assortments[salesChannel].shelf);
}

/** One of those of the past months, every third day or so. */
const buyEarlier = (index: number): Purchase => ({
  ...earlier[index % earlier.length]!,
  minutesAgo: ((4 + 2.7 * index) * day) / minute,
  ...(index % 8 === 5 && { canceledAfter: 0.5 }),
});
