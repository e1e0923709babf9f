import type { Cart } from '../cart/types';
import { emailOf, isEmail } from '../customers/emailOf';
import { placeOrder } from '../customers/placeOrder';
import { signedIn } from '../customers/signedIn';
import { Refusal } from '../http/Refusal';
import type { Call, Routes } from '../http/types';
import { cartOfCookie } from '../platform/carts';
import { presentCart } from '../platform/presentCart';
import { answerPage, sendOn } from './drawFrame';
import { html } from './html';
import { pesos } from './pesos';

/** A browser sees the cart that its own cookie names, and no other. */
function findOwnCart(call: Call, id: string | null): Cart | undefined {
  const cart = cartOfCookie(call);
  return !id || cart?.id === id ? cart : undefined;
}

const noCart = () =>
  answerPage('Pagar', html`<main><h1>No encontramos este carrito</h1></main>`, 404);

/** Where the web store's customers pay. */
export const webCheckout: Routes = {
  'GET /checkout/': (call) => {
    const cart = findOwnCart(call, call.url.searchParams.get('orderFormId'));
    if (!cart) return noCart();
    const { items, value, shippingData } = presentCart(cart, call);
    const email = signedIn(call)?.email ?? cart.buyer?.email;
    const { street, city } = shippingData?.address ?? {};
    return answerPage(
      'Pagar',
      html`<main>
        <h1>Finaliza tu compra</h1>
        <ul>
          ${items.map(({ name, quantity }) => html`<li>${quantity} × ${name}</li>`)}
        </ul>
        <p>Total: ${pesos(value)}</p>
        <h2>Entrega</h2>
        <p>${street}, ${city}</p>
        <form method="post" action="/checkout/pay">
          <input type="hidden" name="orderFormId" value="${cart.id}" />
          <p>
            <label>
              Correo electrónico
              <input type="email" name="email" required value="${email}" />
            </label>
          </p>
          <button>Pagar</button>
        </form>
      </main>`,
    );
  },

  'POST /checkout/pay': (call) => {
    const cart = findOwnCart(call, String(call.body?.orderFormId));
    if (!cart) return noCart();
    const customer = signedIn(call);
    const email = customer?.email ?? emailOf(call.body.email);
    if (!isEmail(email)) throw new Refusal(400, 'An order needs an e-mail address');
    const { group } = placeOrder(call.store, cart, { email, customer });
    return sendOn(`/checkout/orderPlaced/?og=${group}`);
  },

  'GET /checkout/orderPlaced/': ({ url }) =>
    answerPage(
      'Gracias',
      html`<main>
        <h1>¡Gracias por tu compra!</h1>
        <p>Pedido ${url.searchParams.get('og')}</p>
      </main>`,
    ),
};
