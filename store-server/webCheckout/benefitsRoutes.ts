import { signedIn } from '../customers/signedIn';
import { Refusal } from '../http/Refusal';
import type { Call, Routes } from '../http/types';
import { pointsAccount, redeem } from '../loyalty/pointsAccount';
import { surroundings } from './accountRoutes';
import { answerPage, sendOn } from './answerPage';
import { html } from './html';

const path = '/beneficios';
/** The part of the page that members pay a partner on. */
const partner = `${path}#/aliados-puntos-cirel/terpel`;

/** Where members turn points into a code for a partner's till. */
export const benefitsRoutes: Routes = {
  [`GET ${path}`]: (call) =>
    answerPage(
      'Canjea tus puntos | Norvanta',
      html`<div class="vtex-account">
          <main class="vtex-account__page-body">
            <h1>Canjea tus puntos</h1>
            <section class="vtex-fidelizacion-container">
              ${signedIn(call)?.isMember ? drawChoices(call) : drawWayIn(call)}
            </section>
          </main>
        </div>
        ${surroundings}`,
    ),

  [`POST ${path}`]: (call) => {
    try {
      redeem(call, Number(call.body?.points));
    } catch (error) {
      // Another page may have spent them: this one shows what is left.
      if (!(error instanceof Refusal)) throw error;
    }
    return sendOn(partner);
  },
};

function drawChoices(call: Call) {
  const { points } = pointsAccount(call);
  const latest = signedIn(call)?.redemptions.at(-1);
  return html`<p>Tienes <b>${points}</b> puntos para usar en las estaciones Terpel.</p>
    ${latest && html`<p>Tu último código: <b>${latest.code}</b>, por ${latest.points} puntos.</p>`}
    ${[500, 1000, 2000]
      .filter((choice) => choice <= points)
      .map(
        (choice) =>
          html`<form method="post" action="${path}">
            <input type="hidden" name="points" value="${choice}" />
            <button class="action">Canjear ${choice} puntos</button>
          </form>`,
      )}`;
}

const drawWayIn = (call: Call) =>
  signedIn(call)
    ? html`<p>Esta página es para Clientes Puntos Norvanta.</p>`
    : html`<p>Inicia sesión para usar tus puntos.</p>
        <a class="action" target="_top" href="/auth/signin/vtex-auth">Iniciar sesión</a>`;
