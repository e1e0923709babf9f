import { hash } from '../../catalog/hash';
import { html } from '../../webCheckout/html';
import { isCanceled } from '../cancelOrder';
import { nowIn, progressOf } from '../followOrder';
import { planDelivery } from '../planDelivery';
import { tellTime } from './clock';
import { type DrawPage, followPage } from './followPage';

/** The carrier's own page, on which customers follow what a partner of the chain sends them. */
export const drawShipment: DrawPage = (order, { store }) => {
  const { begun, isDelivered } = progressOf(order, store);
  const onItsWay = begun > 1 ? 'En reparto' : 'En la bodega del vendedor';
  const state = isDelivered ? 'Entregado' : onItsWay;
  return followPage({
    title: 'Seguimiento del envío',
    content: html`<main>
      <h1>Envíos del Valle</h1>
      <p>Guía ${hash(order.id)}</p>
      <p id="state" data-live>
        <b>${isCanceled(order, store) ? 'Cancelado' : state}</b><br />
        Llega antes de: ${tellTime(planDelivery(order, store)[0]!.end, nowIn(store))}
      </p>
    </main>`,
  });
};
