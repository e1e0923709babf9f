/*
 * Routes under /_store that read and rewrite the state of a running store: its log, customers,
 * orders, carts, stock, clock and faults. A handler gets the store with the call, checks what it
 * was sent, mostly through asRecord, changes the store in place and answers with JSON. A malformed
 * body ends in a Refusal with 400, an unknown customer, cart or SKU in one with 404. Since the
 * changes stay on that one store object, later requests meet them. mayControl judges a request by
 * its headers alone, and no handler here calls it.
 */
import type { IncomingHttpHeaders } from 'node:http';

import { giftOf } from '../cart/giveGifts';
import type { Cart } from '../cart/types';
import { offersOf } from '../catalog/offersOf';
import { asExpressRules } from '../content/expressRules';
import { nowIn } from '../courier/followOrder';
import { emailOf, isEmail } from '../customers/emailOf';
import { byCard, cash } from '../customers/payments';
import { placeOrder } from '../customers/placeOrder';
import { createTokenPair } from '../customers/tokenPairs';
import type { Customer } from '../customers/types';
import { isLoopback } from '../http/isLoopback';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Routes } from '../http/types';
import type { Store } from '../openStore';
import { findCart } from '../platform/carts';
import { presentOrder } from '../platform/presentOrder';
import { presentProfile } from '../platform/presentProfile';
import { asFault } from './faults';
import { makeCustomer } from './makeCustomer';

/** What people and tests steer and see, beside what the platform serves. */
export const control: Routes = {
  'POST /_store/faults': ({ store, body }) => {
    // asFault throws on a bad body before anything is pushed. The order of pushing counts:
    // meetFaults goes through the list from the front and stops at the first hit that isn't a
    // delay.
    store.faults.push(asFault(body));
    return json({});
  },
  'DELETE /_store/faults': ({ store }) => {
    // Empties the same array instead of setting a new one: a request held by a delay keeps looking
    // for its fault in this array, and goes on early once it is gone.
    store.faults.length = 0;
    return json({});
  },
  'GET /_store/log': ({ store }) => json(store.log),
  'GET /_store/ads': ({ store }) => json(store.adEvents),
  'GET /_store/events': ({ store }) => json(store.events),
  'POST /_store/events': ({ store, body }) => {
    // Takes one record or an array of them, as flat() unwraps one level. All are checked before
    // push runs, so a single bad entry keeps out the whole batch.
    store.events.push(...[body].flat().map(asRecord));
    return json({});
  },
  'GET /_store/mails': ({ store }) => json(store.mails),
  // Makes all codes expire.
  'DELETE /_store/codes': ({ store }) => {
    for (const transaction of store.transactions.values()) delete transaction.sent;
    return json({});
  },
  // Has every sign-in run out.
  'DELETE /_store/sign-ins': ({ store }) => {
    store.signIns.clear();
    return json({});
  },
  'POST /_store/customers': ({ store, body }) =>
    json(presentProfile(makeCustomer(store, asRecord(body)))),
  'POST /_store/holders': ({ store, body }) => {
    // Whoever isn't said to be a member or not is one, but a given value counts only if it is the
    // boolean true: the text "true" makes isMember false.
    const { document, documentType = 'CC', email, isMember = true, ...facts } = asRecord(body);
    if (!document || !isEmail(emailOf(email))) {
      throw new Refusal(400, 'A holder is {"document", "documentType", "email", "firstName" …}');
    }
    const holder = {
      ...facts,
      document: String(document),
      documentType: String(documentType),
      email: emailOf(email),
      isMember: isMember === true,
    };
    store.holders.push(holder);
    return json(holder);
  },
  'POST /_store/tokens': ({ store, body }) => {
    const { email, expiresInDays = 90 } = asRecord(body);
    if (typeof expiresInDays !== 'number') {
      throw new Refusal(400, 'A token pair is for {"email", "expiresInDays": n}');
    }
    return json(createTokenPair(findCustomer(store, email).email, expiresInDays));
  },
  'GET /_store/orders': (call) => {
    const { orders } = call.store;
    return json(
      orders.map((order) => ({
        ...presentOrder(order, call),
        note: order.cart.note,
        pages: `/seguimiento/${order.key}`,
      })),
    );
  },
  'POST /_store/orders': (call) => {
    const { orderFormId, ...body } = asRecord(call.body);
    const email = emailOf(body.email);
    // An email without an account is no error: customer is then undefined, and the order is placed
    // with the email alone.
    const customer = call.store.customers.get(email);
    const { minutesAgo = 0, gift } = body;
    const cart = withGift(findCart(call, String(orderFormId)), gift);
    const installments = Number(body.installments ?? 1);
    // Without a card number the order is paid in cash and the installments go unused. The check
    // below treats a missing payment like any other bad field.
    const payment = body.cardNumber ? byCard(String(body.cardNumber), installments) : cash;
    if (!isEmail(email) || !payment || typeof minutesAgo !== 'number') {
      throw new Refusal(
        400,
        'A purchase is {"orderFormId", "email", "cardNumber", "installments", "minutesAgo": n, "gift"}',
      );
    }
    // Counts back from the store's clock, not the machine's: with minutesAhead at 30, a minutesAgo
    // of 45 dates the order 15 minutes before the real time.
    const date = new Date(nowIn(call.store).getTime() - minutesAgo * 60_000);
    const [order] = placeOrder(call.store, cart, { email, customer, payment, date });
    return json(presentOrder(order, call));
  },
  // Forgets a cart, as the platform does with each that isn't used for long, paid or not.
  'DELETE /_store/carts/:id': ({ store, params }) => {
    if (!store.carts.delete(params.id!)) throw new Refusal(404, `There is no cart "${params.id}"`);
    return json({});
  },
  // Closes all shops, and opens others in their places.
  'DELETE /_store/shops': ({ store }) => {
    // Only the first run of digits in a shop grows: "a12b3" becomes "a112b3", and "a212b3" on a
    // second call.
    store.shops = store.shops.map((shop) => shop.replace(/\d+/, (number) => `${+number + 100}`));
    return json({});
  },
  'PUT /_store/courier': ({ store, body }) => {
    // The store's own values come first, so a field that the body leaves out stays as it is:
    // {"minutesLate": 20} changes nothing else. A null does override, and is refused below.
    const { minutesAhead, minutesLate, stopsPicking } = { ...store, ...asRecord(body) };
    if (
      typeof minutesAhead !== 'number' ||
      typeof minutesLate !== 'number' ||
      typeof stopsPicking !== 'boolean'
    ) {
      throw new Refusal(
        400,
        'Orders are brought by {"minutesAhead": n, "minutesLate": n, "stopsPicking": true}',
      );
    }
    Object.assign(store, { minutesAhead, minutesLate, stopsPicking });
    return json({});
  },
  'PUT /_store/gifts': ({ store, body }) => {
    const gifts = asRecord(body);
    const { shelf } = store.assortments['1'];
    // Flattening the entries checks both sides of each pair: {"10": "20"} looks up 10 and 20, in
    // the assortment of channel 1 only.
    for (const sku of Object.entries(gifts).flat()) {
      if (!shelf.has(String(sku))) throw new Refusal(404, `There is no SKU "${sku}"`);
    }
    // Replaces all former gifts. An empty record passes the loop and leaves none.
    store.gifts = gifts as Store['gifts'];
    return json({});
  },
  'PUT /_store/stock/:sku': ({ store, params, body }) => {
    const { stock, price, salesChannel } = asRecord(body);
    // A price may be left out but not be 0, which the assignment below would take for no price at
    // all. Stock may be 0.
    const isPrice = price === undefined || (typeof price === 'number' && price > 0);
    if (typeof stock !== 'number' || !Number.isInteger(stock) || stock < 0 || !isPrice) {
      throw new Refusal(400, 'Stock is {"stock": n, "price": n, "salesChannel": "1" or "5"}');
    }
    // Without a salesChannel this covers each assortment. One that lacks the SKU adds nothing, so
    // the 404 comes only when no chosen channel has it.
    const items = Object.entries(store.assortments)
      .filter(([channel]) => !salesChannel || channel === String(salesChannel))
      .flatMap(([, { shelf }]) => shelf.get(params.sku!) ?? []);
    if (!items.length) throw new Refusal(404, `There is no SKU "${params.sku}"`);
    for (const { offer } of items.flatMap(({ sku }) => offersOf(sku))) {
      // Sets both prices to the same amount. Without a price the last argument is undefined, which
      // Object.assign skips, so the old ones stay.
      Object.assign(offer, { stock }, price && { price, listPrice: price });
    }
    return json({});
  },
  'PUT /_store/content': ({ store, body }) => {
    store.content = asRecord(body);
    return json({});
  },
  'PUT /_store/express': ({ store, body }) => {
    store.express = asExpressRules(asRecord(body));
    return json({});
  },
  'PUT /_store/framework': ({ store, body }) => {
    store.framework = asRecord(body);
    return json({});
  },
  'DELETE /_store/framework': ({ store }) => {
    store.framework = undefined;
    return json({});
  },
};

/** Adds a gift to a cart, on a line of its own. */
function withGift(cart: Cart, sku: unknown): Cart {
  // The gift goes into a copy, so the cart that was found keeps its own lines.
  if (!sku) return cart;
  return { ...cart, lines: [...cart.lines, giftOf(String(sku))] };
}

function findCustomer({ customers }: Store, email: unknown): Customer {
  const customer = customers.get(emailOf(email));
  if (!customer) throw new Refusal(404, `There is no customer "${email}"`);
  return customer;
}

function asRecord(body: unknown): Record<string, unknown> {
  if (typeof body === 'object' && body && !Array.isArray(body))
    return body as Record<string, unknown>;
  throw new Refusal(400, 'The body must be a JSON record');
}

/**
 * Whether a request may steer the store. Any website can send one to this machine, so only the store's own pages may,
 * and what isn't a browser.
 */
export function mayControl({ host, origin }: IncomingHttpHeaders): boolean {
  // The port is cut off for this test only: the origin must match the host with its port, so a
  // page from localhost:5173 can't steer a store at localhost:3000. The name is tested too because
  // a foreign one may resolve to this machine, and then host and origin would agree.
  const isOwnName = isLoopback(host?.replace(/:\d+$/, ''));
  return isOwnName && (origin === undefined || origin === `http://${host}`);
}
