import type { Html } from '../../webCheckout/html';
import { html } from '../../webCheckout/html';
import { isCanceled } from '../cancelOrder';
import { followOrder, nowIn, type Step } from '../followOrder';
import { tellTime } from './clock';
import { type DrawPage, followPage } from './followPage';

/** What each step is called before it, in it and after it. */
const labels: Record<Step['name'], [string, string, string]> = {
  ALISTAMIENTO: ['Alistar tu pedido', 'Alistando tu pedido', 'Pedido alistado'],
  DESPACHO: ['Salir de la tienda', 'Salió de la tienda', 'Salió de la tienda'],
  'LLEGADA A PUNTO': ['Llegar cerca de ti', 'Cerca de ti', 'Llegó cerca de ti'],
  ENTREGA: ['Entregar', 'En tu puerta', 'Entregado'],
};

const style = `
body { overflow: hidden; }
li { position: relative; height: 65px; padding: 2px 0 0 40px; }
li::before { content: ""; position: absolute; top: 0; left: 0; z-index: 1; box-sizing: border-box; width: 24px; height: 24px; border: 2px solid #8c8c8c; border-radius: 12px; background: #fff; }
li:not(:last-child)::after { content: ""; position: absolute; top: 24px; bottom: 0; left: 11px; width: 2px; background: #e5e5e5; }
li.now::before { border: 7px solid #005ca9; }
li.done::before { content: "✓" / ""; border-color: #005ca9; background: #005ca9; color: #fff; font: 700 14px/20px system-ui, sans-serif; text-align: center; }
li.done:not(:last-child)::after { background: #005ca9; }
li b { display: block; overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
li.later b { font-weight: 500; }
li span { color: #595959; font-size: 12px; }
`;

/** All steps of an order with their hours, one below the other, each 65 points high: the app has room for just that. */
export const drawTimeline: DrawPage = (order, { store }) => {
  const now = nowIn(store);
  const drawStep = ({ name, start, end }: Step): Html => {
    const [later, current, done] = labels[name];
    // The last one is told by its end, the others by when they began.
    const moment = (name === 'ENTREGA' && end) || start;
    return html`<li class="${end ? 'done' : start ? 'now' : 'later'}">
      <b>${end ? done : start ? current : later}</b>
      <span>${moment ? tellTime(moment, now) : 'Pendiente'}</span>
    </li>`;
  };
  return followPage({
    title: 'Pasos del pedido',
    content: html`<ol id="steps" data-live>
      ${
        isCanceled(order, store)
          ? html`<li class="later"><b>Este pedido se canceló</b></li>`
          : followOrder(order, store).map(drawStep)
      }
    </ol>`,
    style,
  });
};
