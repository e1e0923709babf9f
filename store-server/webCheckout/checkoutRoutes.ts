import { emailOf, isEmail } from '../customers/emailOf';
import { addressOf } from '../customers/placeOrder';
import type { Routes } from '../http/types';
import { presentCart } from '../platform/presentCart';
import { presentDetails } from '../platform/presentDetails';
import { answerNotice, answerPage, sendOn } from './answerPage';
import { bankOrigin } from './bankOrigin';
import { drawCheckout } from './drawCheckout';
import { buyerOf, failureOf, findOwnCart, goBack, noCart, obstacleTo, placedPath } from './ownCart';
import { pay, returnFromBank } from './pay';

/** The web store's checkout, where customers pay. Without its last slash `/checkout` is a screen of the app. */
export const checkoutRoutes: Routes = {
  'GET /checkout/': (call) => {
    const { cart, group } = findOwnCart(call, call.url.searchParams.get('orderFormId'));
    if (group) {
      return answerNotice({
        title: 'Este carrito ya está pagado',
        text: `El código de tu pedido es ${group}.`,
        link: 'Ver la confirmación',
        path: placedPath(group),
      });
    }
    if (!cart) return noCart();
    const buyer = buyerOf(cart, call);
    const page = drawCheckout({
      ...buyer,
      // Nothing is masked for who pays here.
      cart: { ...presentCart(cart, call), ...presentDetails(cart) },
      address: addressOf(cart, buyer.customer),
      obstacle: obstacleTo(cart, call),
      failure: failureOf(cart),
      hasBank: !!bankOrigin(call.url),
    });
    return answerPage('Pagar | Norvanta', page);
  },

  'POST /checkout/email': (call) => {
    const { cart } = findOwnCart(call, String(call.body?.orderFormId));
    if (!cart) return noCart();
    const email = emailOf(call.body.email ?? '');
    if (!isEmail(email)) return goBack(cart, { text: 'Escribe un correo como ana@correo.com.' });
    const named = { ...cart, buyer: { ...cart.buyer, email } };
    call.store.carts.set(cart.id, named);
    return goBack(named);
  },

  'POST /checkout/pay': (call) => {
    const { cart, group } = findOwnCart(call, String(call.body?.orderFormId));
    // Somebody pressed twice, or never got the answer.
    if (group) return sendOn(placedPath(group));
    return cart ? pay(cart, call) : noCart();
  },

  'GET /checkout/bankReturn': returnFromBank,

  'GET /checkout/orderPlaced/': ({ store, url }) => {
    const group = url.searchParams.get('og');
    if (!store.orders.some((order) => order.group === group)) return noCart();
    return answerNotice({
      title: '¡Gracias por tu compra!',
      text: `El código de tu pedido es ${group}.`,
      link: 'Seguir comprando',
      path: '/',
    });
  },
};
