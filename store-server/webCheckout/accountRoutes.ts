import { cardName } from '../customers/payments';
import { signedIn } from '../customers/signedIn';
import type { Customer } from '../customers/types';
import type { Routes } from '../http/types';
import { answerPage, sendOn } from './answerPage';
import { Html, html } from './html';

/**
 * The customer's saved cards, and around them what a web store draws on its account pages. Apps know that by its
 * classes; it comes late, and the link back comes again when it is gone.
 */
export const accountRoutes: Routes = {
  'GET /account': (call) => {
    const customer = signedIn(call);
    return answerPage(
      'Tus tarjetas | Norvanta',
      html`<div class="vtex-account">
          <main class="vtex-account__page-body">
            <h1>Tus tarjetas</h1>
            <section class="vtex-account__cards-list">
              ${
                customer
                  ? drawCards(customer)
                  : html`<p>Inicia sesión para ver tus tarjetas guardadas.</p>
                      <a class="action" target="_top" href="/auth/signin/otp">Iniciar sesión</a>`
              }
            </section>
          </main>
        </div>
        ${surroundings}`,
    );
  },

  'POST /account/removeCard': (call) => {
    const customer = signedIn(call);
    if (customer) {
      customer.cards = customer.cards.filter((card) => cardName(card) !== call.body?.card);
    }
    return sendOn('/account#/cards');
  },
};

const drawCards = ({ cards }: Customer) =>
  cards.length
    ? html`<ul class="vtex-my-cards-1-x-paymentsList">
        ${cards.map(
          (card) =>
            html`<li>
              <b>${cardName(card)}</b>
              <form method="post" action="/account/removeCard">
                <input type="hidden" name="card" value="${cardName(card)}" />
                <button aria-label="Eliminar ${cardName(card)}">Eliminar</button>
              </form>
            </li>`,
        )}
      </ul>`
    : html`<p>Aún no tienes tarjetas guardadas. Las que uses al pagar quedan aquí.</p>`;

/** What a web store draws around each page of an account. */
export const surroundings = new Html(`<script>
{
  const body = document.querySelector('.vtex-account__page-body');
  const draw = (className, text, place, add = 'append') => {
    const part = document.createElement('div');
    part.className = className;
    part.textContent = text;
    place[add](part);
  };
  const link = 'vtex-pageHeader-link__container';
  addEventListener('load', () => {
    setTimeout(() => {
      draw('vtex-sticky-layout-0-x-container', 'norvanta', document.body, 'prepend');
      draw('vtex-store-footer-2-x-footerLayout', 'Norvanta, Colombia', document.body);
      draw(link, 'Mi cuenta', body, 'prepend');
    }, 300);
    setTimeout(() => draw('norvanta-kovrin-0-x-helpButton', 'Ayuda', document.body), 2000);
    for (const seconds of [1, 2, 3]) {
      setTimeout(() => {
        if (!body.querySelector('.' + link)) draw(link + ' mb3', 'Volver', body, 'prepend');
      }, seconds * 1000);
    }
  });
}
</script>`);
