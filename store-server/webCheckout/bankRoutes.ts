import type { BankPayment } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Call, Routes } from '../http/types';
import { answerPage, sendOn } from './answerPage';
import { Html, html } from './html';
import { pesos } from './pesos';

function findPayment({ store }: Call, id: unknown): BankPayment {
  const payment = store.bankPayments.get(String(id));
  if (!payment) throw new Refusal(404, 'The bank knows no such payment');
  return payment;
}

/**
 * A bank on another site than the store. Nothing of the customer's cookies or of the app's scripts may reach it, so its
 * page lists what has. Some of its elements have the names of the store's.
 */
export const bankRoutes: Routes = {
  'GET /pse/': (call) => {
    const { id, amount } = findPayment(call, call.url.searchParams.get('payment'));
    return answerPage(
      'Banco de la Sabana',
      html`<header class="header_checkout">Banco de la Sabana</header>
        <main class="notice">
          <h1>Paga ${pesos(amount)} a Norvanta</h1>
          <p>Este banco es de prueba.</p>
          <form method="post" action="/pse/">
            <input type="hidden" name="payment" value="${id}" />
            <button class="action" name="decision" value="approved">Aprobar</button>
            <button class="second" name="decision" value="refused">Rechazar</button>
          </form>
        </main>
        <p id="edit-profile-data" class="extra">Atención: 018000 123 456</p>
        <footer class="footer-container">
          Lo que otros dejan aquí:
          <output id="seen" data-cookies="${Object.keys(call.cookies).join(' ')}"></output>
        </footer>
        ${watcher}`,
    );
  },

  'POST /pse/': (call) => {
    const payment = findPayment(call, call.body?.payment);
    payment.decision ??= call.body.decision === 'approved' ? 'approved' : 'refused';
    return sendOn(`${payment.store}/checkout/bankReturn?payment=${payment.id}`);
  },
};

const watcher = new Html(`<script>
{
  const output = document.querySelector('#seen');
  // The window of a new frame has the browser's own globals alone.
  const frame = document.createElement('iframe');
  document.body.append(frame);
  const usual = new Set(Object.getOwnPropertyNames(frame.contentWindow));
  frame.remove();

  const touched = new Set();
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      if (output.contains(target)) continue;
      const nodes = addedNodes.length ? [...addedNodes] : [target];
      // The browser itself is still adding the text behind this script.
      for (const node of nodes.filter(({ nodeType }) => nodeType === Node.ELEMENT_NODE)) {
        touched.add(node.id || node.className || node.nodeName);
      }
    }
  }).observe(document, { subtree: true, childList: true, attributes: true });

  const look = () => {
    const cookies = document.cookie.split('; ').map((cookie) => cookie.split('=')[0]);
    const globals = Object.getOwnPropertyNames(window).filter(
      (name) => !usual.has(name) && !/^\\d+$/.test(name),
    );
    const seen = new Set([...output.dataset.cookies.split(' '), ...cookies, ...globals, ...touched]);
    seen.delete('');
    const text = [...seen].join(', ') || 'nada';
    if (output.textContent !== text) output.textContent = text;
  };
  look();
  setInterval(look, 100);
}
</script>`);
