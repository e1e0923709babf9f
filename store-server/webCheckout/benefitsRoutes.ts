import { writtenDay } from '../courier/colombianTime';
import { mustBeMember, signedIn } from '../customers/signedIn';
import type { Redemption } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Call, Routes } from '../http/types';
import { pointsAccount, redeem } from '../loyalty/pointsAccount';
import { surroundings } from './accountRoutes';
import { answerPage, sendOn } from './answerPage';
import { html } from './html';
import { pesos } from './pesos';

const path = '/beneficios';
/** The part of the page that members pay a partner on. */
const partner = `${path}#/aliados-puntos-cirel/terpel`;

/** The page on which members turn points into a code for a partner's till. */
export const benefitsRoutes: Routes = {
  [`GET ${path}`]: (call) =>
    answerPage(
      'Paga en Colibrí con tus puntos | Norvanta',
      html`<div class="vtex-account">
          <main class="vtex-account__page-body">
            <h1>Paga en Colibrí con tus puntos</h1>
            <section class="vtex-fidelizacion-container">
              ${signedIn(call)?.isMember ? drawChoices(call) : drawWayIn(call)}
            </section>
          </main>
        </div>
        ${surroundings}`,
    ),

  [`POST ${path}`]: (call) => {
    try {
      redeem(call, Number(call.body?.points), Number(call.body?.count));
    } catch (error) {
      // Another page may have spent them: this one shows what is left.
      if (!(error instanceof Refusal)) throw error;
    }
    return sendOn(partner);
  },
};

function drawChoices(call: Call) {
  const { points } = pointsAccount(call);
  const { redemptions } = mustBeMember(call);
  const choices = [500, 1000, 2000].filter((choice) => choice <= points);
  return html`<p class="balance"><b>${grouped(points)}</b> puntos disponibles</p>
    ${drawCode(redemptions.at(-1))}
    ${
      choices.length > 0
        ? html`<form class="pay" method="post" action="${path}">
            <input type="hidden" name="count" value="${redemptions.length}" />
            <h2>¿Cuántos quieres usar?</h2>
            <ul>
              ${choices.map(
                (choice) =>
                  html`<li>
                    <label>
                      <input
                        type="radio"
                        name="points"
                        value="${choice}"
                        ${choice === choices[0] && 'checked'}
                      />
                      <span>${grouped(choice)} puntos</span>
                      <span>${worth(choice)}</span>
                    </label>
                  </li>`,
              )}
            </ul>
            <button class="action">Canjear</button>
          </form>`
        : html`<p class="note">Puedes canjear desde 500 puntos. Cada compra te acerca.</p>`
    }`;
}

const drawCode = (latest?: Redemption) =>
  latest &&
  html`<section class="code">
    <h2>Tu último código</h2>
    <b>${latest.code}</b>
    <p>Vale ${worth(latest.points)} en las estaciones.</p>
    <small>${grouped(latest.points)} puntos, ${writtenDay(latest.date)}</small>
  </section>`;

const grouped = (points: number) => points.toLocaleString('es-CO');
/** A partner takes $7 for each point. */
const worth = (points: number) => pesos(points * 700);

const drawWayIn = (call: Call) =>
  signedIn(call)
    ? html`<p>Esta página es para Clientes Puntos Norvanta.</p>`
    : html`<p>Inicia sesión para usar tus puntos.</p>
        <a class="action" target="_top" href="/auth/signin/vtex-auth">Iniciar sesión</a>`;
