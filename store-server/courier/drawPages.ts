/*
 * Draws three short pages about an order: map, steps and chat. The first two rest on followOrder,
 * where a step has a start only once it has begun; the chat needs just the order's id.
 */
import type { Order } from '../customers/types';
import type { Answer } from '../http/types';
import type { Store } from '../openStore';
import { answerPage } from '../webCheckout/answerPage';
import { html } from '../webCheckout/html';
import { followOrder } from './followOrder';

const labels = {
  ALISTAMIENTO: 'Estamos alistando tu pedido',
  DESPACHO: 'Tu pedido salió de la tienda',
  'LLEGADA A PUNTO': 'Tu pedido está cerca',
  ENTREGA: 'Entrega',
};

/**
 * An express order of 6 minutes ago, with no lateness set, shows "2 de 4": its steps begin after
 * 1, 5, 8 and 11 minutes.
 */
export const drawMap = (order: Order, store: Store): Answer =>
  answerPage(
    'Mapa del pedido',
    html`<main>
      <p>${followOrder(order, store).filter(({ start }) => start).length} de 4</p>
    </main>`,
  );

export const drawTimeline = (order: Order, store: Store): Answer =>
  answerPage(
    'Pasos del pedido',
    html`<ol>
      ${followOrder(order, store).map(({ name, start }) => html`<li>${start && '✓'} ${labels[name]}</li>`)}
    </ol>`,
  );

export const drawChat = (order: Order): Answer =>
  answerPage(
    'Chat del pedido',
    html`<header class="courier-brand">Norvanta</header>
      <main class="chat-container"><p>Hola, ¿en qué te ayudo con tu pedido ${order.id}?</p></main>`,
  );
