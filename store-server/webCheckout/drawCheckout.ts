import type { Address } from '../cart/types';
import type { Customer } from '../customers/types';
import type { presentCart } from '../platform/presentCart';
import { type Html, html } from './html';
import { lateParts } from './lateParts';
import { pesos } from './pesos';

interface Checkout {
  cart: ReturnType<typeof presentCart>;
  email: string;
  customer?: Customer;
  address?: Address;
  /** Why nobody can pay right now. */
  obstacle?: string;
  /** What went wrong when the customer tried to, and how they had wanted to pay. */
  failure?: { text: string; method?: string };
  /** Whether there is a bank to go to. */
  hasBank: boolean;
}

/** The numbers of parts in which a card can pay. */
export const installments = [1, 2, 3, 6, 12, 24, 36];

/**
 * The checkout, and around it what a web store draws on it. Apps know that by its classes and ids, and some of it
 * comes late.
 */
export function drawCheckout(checkout: Checkout): Html {
  const { cart, email, customer, address, obstacle, failure } = checkout;
  const isExpress = cart.salesChannel === '5';
  const message = obstacle ?? failure?.text;
  return html`
    <header class="header_checkout"><a href="/" target="_top">norvanta</a></header>
    <p class="header_checkout-image">Compra segura</p>
    ${
      isExpress &&
      html`<p class="header_checkout-vrumo">Vrumo, en 15 minutos</p>
        <a id="volverVrumo" href="/vrumo" target="_top">Volver a Vrumo</a>`
    }
    <main class="checkout">
      <h1>Finaliza tu compra</h1>
      ${message && html`<p class="message" role="alert">${message}</p>`}
      <section>
        <h2>Entrega</h2>
        ${drawAddress(address)}
        <button type="button" id="when">${isExpress ? 'En 15 minutos' : 'En la mañana'}</button>
        <p class="vtex-omnishipping-1-x-datePopper" hidden>
          ${
            isExpress
              ? 'Tu pedido llega 15 minutos después del pago.'
              : 'Tu pedido llega mañana, entre las 8 y las 12. Los electrodomésticos llegan dos días después.'
          }
        </p>
      </section>
      <section class="buyer">
        <h2>Tus datos</h2>
        ${
          email &&
          html`<template
            ><button type="button" id="edit-profile-data" class="link-box-edit btn btn-small">
              <i class="icon-edit"></i></button
          ></template>`
        }
        ${drawBuyer(checkout)}
      </section>
      ${
        !customer &&
        html`<template>
          <section class="signup-step-container">
            <h2>Crea tu cuenta</h2>
            <p>Guarda tus direcciones y compra más rápido.</p>
          </section>
        </template>`
      }
      <section>
        <h2>Tu pedido</h2>
        ${drawLines(cart)}
      </section>
      ${email && drawPayment(checkout)}
    </main>
    ${
      customer &&
      html`<template
        ><p id="container_logout">
          ¿No eres tú? <a href="/" target="_top">Sal de tu cuenta</a>
        </p></template
      >`
    }
    <template><footer class="footer-container">Norvanta, Colombia</footer></template>
    ${lateParts}
  `;
}

function drawAddress(address?: Address) {
  if (!address) {
    return html`<p>Aún no elegiste a dónde va tu pedido.</p>
      <button type="button" id="where" class="second">Elegir dirección</button>`;
  }
  const { receiverName, street, complement, neighborhood, city, state } = address;
  const write = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(', ');
  return html`<p class="address">
    ${receiverName && html`<b>${receiverName}</b>`}
    <span>${write(street, complement)}</span>
    <span>${write(neighborhood, city, state)}</span>
  </p>`;
}

function drawBuyer({ cart, email, customer }: Checkout) {
  const profile: Record<string, unknown> = { ...customer?.profile, ...cart.clientProfileData };
  const name = [profile.firstName, profile.lastName].filter(Boolean).join(' ');
  const form = html`<form class="email" method="post" action="/checkout/email" ${email && 'hidden'}>
    <input type="hidden" name="orderFormId" value="${cart.id}" />
    <label>
      Correo electrónico
      <input type="email" name="email" required autocomplete="email" value="${email}" />
    </label>
    <button class="second">${email ? 'Guardar' : 'Continuar'}</button>
  </form>`;
  return html`${name && html`<p>${name}</p>`}
  ${email ? html`<p>${email}</p>` : html`<p>Te enviamos la confirmación a tu correo.</p>`}
  ${!customer && form}`;
}

function drawLines({ items, totalizers, value, openTextField }: Checkout['cart']) {
  const totalOf = (id: string) => totalizers.find((totalizer) => totalizer.id === id)?.value;
  const discounts = totalOf('Discounts');
  return html`<ul class="lines">
      ${items.map(
        ({ name, skuName, quantity, imageUrl, priceDefinition, bundleItems }) =>
          html`<li>
            <img src="${imageUrl}" alt="" width="48" height="48" />
            <div>
              <span>${name}</span>
              <small
                >${quantity}
                ${quantity === 1 ? 'unidad' : 'unidades'}${skuName !== 'Única' && `, ${skuName}`}</small
              >
              ${bundleItems.map(
                (service) =>
                  html`<small>${service.name}: ${pesos(service.priceDefinition.total)}</small>`,
              )}
            </div>
            <b>${pesos(priceDefinition.total)}</b>
          </li>`,
      )}
    </ul>
    ${openTextField.value && html`<p class="note">Nota: ${openTextField.value}</p>`}
    <dl>
      <dt>Productos</dt>
      <dd>${pesos(totalOf('Items') ?? 0)}</dd>
      ${
        discounts &&
        html`<dt>Descuentos</dt>
          <dd>${pesos(discounts)}</dd>`
      }
      <dt>Envío</dt>
      <dd>Gratis</dd>
      <dt class="total">Total</dt>
      <dd class="total">${pesos(value)}</dd>
    </dl>`;
}

function drawPayment({ cart, obstacle, failure, hasBank }: Checkout) {
  const choose = (method: string, label: string, more?: Html) =>
    html`<li>
      <label>
        <input
          type="radio"
          name="method"
          value="${method}"
          required
          ${failure?.method === method && 'checked'}
        />
        ${label}
      </label>
      ${more}
    </li>`;
  return html`<form class="pay" method="post" action="/checkout/pay">
    <h2>¿Cómo quieres pagar?</h2>
    <input type="hidden" name="orderFormId" value="${cart.id}" />
    <input type="hidden" name="total" value="${cart.value}" />
    <ul>
      ${choose('cash', 'Efectivo, cuando recibas')}
      ${choose('card', 'Tarjeta de crédito', cardFields)}
      ${hasBank && choose('pse', 'PSE, desde tu banco')}
    </ul>
    <div class="bar">
      <button class="action" ${obstacle && 'disabled'}>Pagar ${pesos(cart.value)}</button>
    </div>
  </form>`;
}

const cardFields = html`<fieldset disabled hidden>
  <label class="wide">
    Número de la tarjeta
    <input name="cardNumber" inputmode="numeric" autocomplete="cc-number" maxlength="23" required />
  </label>
  <label>
    Vence (MM/AA)
    <input name="cardExpiry" inputmode="numeric" autocomplete="cc-exp" maxlength="5" required />
  </label>
  <label>
    Código (CVV)
    <input name="cardCode" inputmode="numeric" autocomplete="cc-csc" maxlength="4" required />
  </label>
  <label class="wide">
    Cuotas
    <select name="installments">
      ${installments.map((count) => html`<option>${count}</option>`)}
    </select>
  </label>
  <p class="wide">Esta tienda es de prueba. Usa la tarjeta 4111 1111 1111 1111.</p>
</fieldset>`;
