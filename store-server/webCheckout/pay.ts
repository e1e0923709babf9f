import { newId } from '../cart/newId';
import type { Cart } from '../cart/types';
import { findObstacle } from '../customers/findObstacle';
import { byCard, cash, pse } from '../customers/payments';
import { addressOf, nextGroup, placeOrder } from '../customers/placeOrder';
import type { BankPayment, Payment } from '../customers/types';
import type { Answer, Call } from '../http/types';
import { presentCart } from '../platform/presentCart';
import { answerNotice, type Notice, sendOn } from './answerPage';
import { bankOrigin } from './bankOrigin';
import { installments } from './drawCheckout';
import {
  buyerOf,
  checkoutPath,
  goBack,
  groupOf,
  noCart,
  noteFailure,
  obstacleTo,
  placedPath,
} from './ownCart';
import { pesos } from './pesos';

const notApproved = 'Tu banco no aprobó el pago. No te cobramos nada.';

/** Has a customer pay the total that they saw, unless it has changed. */
export function pay(cart: Cart, call: Call): Answer {
  const { method, total, ...form } = call.body as Record<string, string>;
  const { value } = presentCart(cart, call);
  const { email, customer } = buyerOf(cart, call);
  // The checkout says by itself what stands in the way.
  if (!email || obstacleTo(cart, call)) return goBack(cart);
  if (Number(total) !== value) {
    return goBack(cart, { text: `El total cambió: ahora es ${pesos(value)}.`, method });
  }
  if (method === 'pse') return goToBank({ cart, email, customer, amount: value }, call);

  const payment = method === 'card' ? chargeCard(form) : method === 'cash' ? cash : undefined;
  if (!payment) return goBack(cart, { text: 'Elige cómo quieres pagar.' });
  if (typeof payment === 'string') return goBack(cart, { text: payment, method });
  const [{ group }] = placeOrder(call.store, cart, { email, customer, payment });
  return sendOn(placedPath(group));
}

/** How the order is paid, or what the customer must know. */
function chargeCard(form: Record<string, string | undefined>): Payment | string {
  const { cardNumber = '', cardExpiry = '', cardCode = '' } = form;
  const parts = Number(form.installments);
  const payment = byCard(cardNumber.replace(/\D/g, ''), parts);
  if (!payment) return 'Revisa el número de tu tarjeta.';
  const [, month, year] = /^(0[1-9]|1[0-2])\D*(\d\d)$/.exec(cardExpiry.trim()) ?? [];
  // A card is good until its month has ended.
  if (!month || Date.now() >= Date.UTC(2000 + Number(year), Number(month))) {
    return 'Revisa la fecha de vencimiento de tu tarjeta.';
  }
  if (!/^\d{3,4}$/.test(cardCode)) return 'Revisa el código de seguridad de tu tarjeta.';
  if (!installments.includes(parts)) return 'Elige en cuántas cuotas quieres pagar.';
  if (payment.lastDigits === '0002') return notApproved;
  return payment;
}

function goToBank(wish: Omit<BankPayment, 'id' | 'group' | 'store'>, call: Call): Answer {
  const bank = bankOrigin(call.url);
  if (!bank) return goBack(wish.cart, { text: 'PSE no está disponible aquí.' });
  const { origin } = call.url;
  const payment = { ...wish, id: newId(), group: nextGroup(call.store), store: origin };
  call.store.bankPayments.set(payment.id, payment);
  // The address to which the bank sends the customer back, though the order doesn't exist yet.
  const end = `${origin}${placedPath(payment.group)}`;
  const path = `${bank}/pse/?payment=${payment.id}&returnUrl=${end}`;
  // Through a page of the store: an app in a browser couldn't tell a bank from an answer that was lost.
  return leadOn({
    title: 'Te llevamos a tu banco',
    text: 'Allá apruebas el pago.',
    link: 'Ir al banco',
    path,
  });
}

/** Ends a payment when the customer comes back from the bank. Some come twice, others without a decision. */
export function returnFromBank(call: Call): Answer {
  const { store, url } = call;
  const paid = store.bankPayments.get(url.searchParams.get('payment') ?? '');
  if (!paid) return noCart();
  const { group, amount, decision, email, customer } = paid;
  const known = groupOf(store, paid.cart.id);
  if (known) return sendOn(placedPath(known));
  const cart = store.carts.get(paid.cart.id);
  if (!cart) return noCart();

  const giveBack = (reason: string) => `${reason} Tu banco te devuelve el dinero.`;
  const obstacle = findObstacle(store, cart, addressOf(cart, customer));
  let text = '';
  if (decision !== 'approved') text = notApproved;
  else if (obstacle) text = giveBack(obstacle);
  else if (presentCart(cart, call).value !== amount) text = giveBack('Tu carrito cambió.');
  if (!text) {
    placeOrder(store, cart, { email, customer, payment: pse, group });
    return sendOn(placedPath(group));
  }
  paid.decision = 'refused';
  noteFailure(cart, { text, method: 'pse' });
  // In a frame a browser sends no cookies along when another site leads to a page, only when this one does.
  const path = checkoutPath(cart.id);
  return leadOn({ title: 'Tu pago no se hizo', text, link: 'Volver a pagar', path });
}

/** A page that goes on by itself. */
function leadOn(notice: Notice): Answer {
  const page = answerNotice(notice);
  return { ...page, headers: { ...page.headers, Refresh: `0; url=${notice.path}` } };
}
