/*
 * Shows the chat of an order and takes the customer's messages. answerChat stores a message
 * together with its answer in order.talk, then has drawChat render the page again. messagesOf
 * mixes that talk with greetings, which are never stored but worked out from the order's progress
 * at each drawing. An answer is dated two seconds ahead, so it shows only when the store's clock
 * gets there, and the page's script loads again shortly after that.
 */
import type { Message, Order } from '../../customers/types';
import type { Store } from '../../openStore';
import { html } from '../../webCheckout/html';
import { isCanceled } from '../cancelOrder';
import { followOrder, nowIn } from '../followOrder';
import { assignedTo, teamOf } from '../people';
import { tellTime } from './clock';
import { type DrawPage, followPage } from './followPage';

/**
 * The min-height of 0 on .chat-container lets it shrink below its content, so that a long talk
 * scrolls inside #talk instead of pushing the form off the screen.
 */
const style = `
body { display: flex; flex-direction: column; height: 100dvh; }
.courier-brand { padding: 12px 16px; color: #e30613; font-size: 22px; font-weight: 800; }
.courier-legal { padding: 12px 16px; background: #f7f7f7; color: #595959; font-size: 12px; }
.chat-container { display: flex; flex: 1; flex-direction: column; min-height: 0; padding: 0; border: 1px solid #e5e5e5; }
#talk { display: flex; flex: 1; flex-direction: column; gap: 8px; padding: 16px; overflow-y: auto; }
#talk li { max-width: 85%; padding: 8px 12px; border-radius: 16px 16px 16px 4px; background: #f7f7f7; }
#talk li.own { align-self: flex-end; border-radius: 16px 16px 4px 16px; background: #005ca9; color: #fff; }
#talk li.note { align-self: center; padding: 0; background: none; color: #595959; text-align: center; }
#lost { padding: 0 16px 8px; }
time { display: block; color: #595959; font-size: 12px; }
.own time { color: inherit; }
form { display: flex; gap: 8px; padding: 8px 16px 16px; }
input { flex: 1; min-width: 0; min-height: 44px; padding: 0 16px; border: 1px solid #8c8c8c; border-radius: 24px; color: inherit; font: inherit; font-size: 16px; }
button { min-width: 80px; min-height: 44px; border: 0; border-radius: 24px; background: #e30613; color: #fff; font: inherit; font-weight: 700; }
`;

/** As on a real page, some parts come late, and answers come a while after the question. */
const script = `
const talk = document.querySelector('#talk');
const form = document.querySelector('form');
const showNewest = () => talk.scrollTo(0, talk.scrollHeight);
new MutationObserver(showNewest).observe(talk, { childList: true });
addEventListener('load', () =>
  setTimeout(() => {
    document.body.append(document.querySelector('template').content);
    showNewest();
  }, 500),
);
form.addEventListener('submit', async (event) => {
  event.preventDefault();
  const { text } = form.elements;
  if (!text.value.trim()) return;
  const body = new URLSearchParams(new FormData(form));
  text.value = '';
  const wasSent = await load({ method: 'POST', body });
  document.querySelector('#lost').hidden = wasSent;
  if (wasSent) setTimeout(load, 2100);
  else text.value = body.get('text');
});
`;

/** The page on which a customer writes to whoever picks their order, and then to whoever brings it. */
export const drawChat: DrawPage = (order, { store }) => {
  const now = nowIn(store);
  const messages = messagesOf(order, store);
  // Messages dated ahead are held back, and their presence brings up "Escribiendo…". For a message
  // of 10:00:00 the answer is dated 10:00:02: a drawing at 10:00:01 shows the note, one at
  // 10:00:03 the answer.
  const said = messages.filter(({ date }) => date <= now);
  const { picker } = assignedTo(order, store);
  // Only an accepted cancellation closes the chat; one that is still undecided, or was denied,
  // doesn't do so by itself.
  const isOpen = !!picker && !isCanceled(order, store);
  return followPage({
    title: 'Chat del pedido',
    content: html`<header class="courier-brand">Norvanta</header>
      <main class="chat-container">
        <ol id="talk" aria-live="polite" data-live>
          ${said.map(
            ({ isCustomers, text, date }) =>
              html`<li class="${isCustomers && 'own'}">
                ${text}<time>${tellTime(date, now)}</time>
              </li>`,
          )}
          ${said.length < messages.length && html`<li class="note">Escribiendo…</li>`}
          ${
            !isOpen &&
            html`<li class="note">
              ${
                said.length
                  ? 'Este chat ya terminó.'
                  : 'Cuando empecemos a alistar tu pedido, aquí te escribe quien lo haga.'
              }
              <a href="/contactanos" target="_blank">Contáctanos</a>
            </li>`
          }
        </ol>
        <p id="lost" role="alert" hidden>No pudimos enviar tu mensaje. Vuelve a intentarlo.</p>
        <form id="write" method="post" data-live ${!isOpen && 'hidden'}>
          <input
            name="text"
            aria-label="Tu mensaje"
            placeholder="Escribe un mensaje"
            maxlength="300"
            autocomplete="off"
          />
          <button>Enviar</button>
        </form>
      </main>
      <template><footer class="courier-legal">Norvanta Domicilios, Colombia</footer></template>`,
    style,
    script,
  });
};

/** The greetings of those who work on the order, and the talk with them. */
function messagesOf(order: Order, store: Store): Message[] {
  // followOrder takes no notice of a cancellation and lets the steps go on as planned. Without
  // this line a driver would still announce a delivery that was called off.
  if (isCanceled(order, store)) return order.talk ?? [];
  const { picker, driver } = teamOf(order);
  const [picking, dispatch] = followOrder(order, store);
  // A step that hasn't begun has no start and gives no greeting: 3 minutes after an express
  // purchase the picker has written, but the driver, due after 5, hasn't.
  const greet = (date: Date | undefined, text: string): Message[] =>
    date ? [{ isCustomers: false, text, date }] : [];
  // Sorts a new array, so order.talk keeps its own order. For equal dates the sort is stable and
  // leaves a greeting before the talk.
  return [
    ...greet(
      picking!.start,
      `Hola, soy ${picker.first_name} y estoy alistando tu pedido. ¿Te faltó algo?`,
    ),
    ...greet(dispatch!.start, `Hola, soy ${driver.first_name}. Ya voy en camino con tu pedido.`),
    ...(order.talk ?? []),
  ].sort((one, other) => one.date.getTime() - other.date.getTime());
}

/** The answers to a customer's message, by words in it. */
const answers: [RegExp, string][] = [
  [/gracias/i, 'Con mucho gusto.'],
  [/d[oó]nde|demora|cu[aá]nto|hora|llega/i, 'Ya casi. Míralo en el mapa de tu pedido.'],
  [/falt|olvid|agreg|cambi/i, 'Claro. Dime cuál producto y lo busco.'],
  [/./s, 'Listo, lo tengo en cuenta.'],
];

/** Takes a message of the customer's. Its answer comes two seconds later. */
export const answerChat: DrawPage = (order, call) => {
  // A missing text counts as empty. Trimming comes before the cut, so spaces at the start don't
  // use up the 300 characters.
  const text = String(call.body?.text ?? '')
    .trim()
    .slice(0, 300);
  // The first pattern that fits wins: "Gracias, ¿dónde está?" gets the reply to thanks, not the
  // one about the map. The last pattern fits any character, so only an empty text stays without an
  // answer.
  const answer = answers.find(([words]) => words.test(text))?.[1];
  // An empty message, or one for an order without a picker, is dropped without an error, and the
  // page is drawn all the same.
  if (answer && assignedTo(order, call.store).picker) {
    // Both entries are dated from this one moment, which keeps the answer behind its question when
    // messagesOf sorts them.
    const date = nowIn(call.store);
    order.talk = [
      ...(order.talk ?? []),
      { isCustomers: true, text, date },
      { isCustomers: false, text: answer, date: new Date(date.getTime() + 2000) },
    ];
  }
  return drawChat(order, call);
};
