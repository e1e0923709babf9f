import type { Order } from '../../customers/types';
import type { Answer, Call } from '../../http/types';
import { typeface } from '../../pages/typeface';
import { Html, html } from '../../webCheckout/html';

export type DrawPage = (order: Order, call: Call) => Answer;

const style = `
${typeface}
* { box-sizing: border-box; }
body { margin: 0; background: #fff; color: #1d1d1b; font: 500 14px/1.4 Montserrat, "Avenir Next", "Segoe UI", system-ui, sans-serif; overflow-wrap: break-word; }
h1 { margin: 0 0 8px; font-size: 18px; }
p, ol { margin: 0; padding: 0; list-style: none; }
a { color: #005ca9; }
main { padding: 16px; }
[hidden] { display: none !important; }
`;

/**
 * Reads the page again every few seconds, and puts what has changed into the parts that are marked as live. The rest
 * stays, so that what moves can glide and what is being written isn't lost.
 */
const script = `
// The page as the store sent it. The one on the screen may have additions of the browser.
let last = document.cloneNode(true);
const show = (text) => {
  const next = new DOMParser().parseFromString(text, 'text/html');
  for (const part of document.querySelectorAll('[data-live]')) {
    const now = next.getElementById(part.id);
    part.setAttribute('style', now.getAttribute('style') ?? '');
    part.toggleAttribute('hidden', now.hasAttribute('hidden'));
    if (last.getElementById(part.id).innerHTML !== now.innerHTML) part.innerHTML = now.innerHTML;
  }
  last = next;
};
const load = async (init) => {
  const answer = await fetch(location.href, init).catch(() => undefined);
  if (answer?.ok) show(await answer.text());
  return !!answer?.ok;
};
setInterval(() => document.hidden || load(), 4000);
`;

interface Page {
  title: string;
  content: Html;
  /** The page's own looks, beside those of all pages. */
  style?: string;
  script?: string;
  status?: number;
}

/**
 * A page on which a customer follows an order. It opens for everybody who has its address, so nobody may list or keep
 * it, and no link may tell where it lies.
 */
export const followPage = ({ title, content, status = 200, ...page }: Page): Answer => ({
  status,
  headers: {
    'Content-Type': 'text/html; charset=utf-8',
    'Cache-Control': 'no-store',
    'X-Robots-Tag': 'noindex',
    'Referrer-Policy': 'no-referrer',
  },
  body: html`<!doctype html>
    <html lang="es-CO">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${new Html(style + (page.style ?? ''))}
        </style>
      </head>
      <body>
        ${content}
        <script>
          ${new Html(script + (page.script ?? ''))};
        </script>
      </body>
    </html>`.text,
});

export const answerLost = (): Answer =>
  followPage({
    title: 'Pedido',
    content: html`<main>
      <h1>No encontramos este pedido</h1>
      <p>Búscalo en “Mis pedidos”.</p>
    </main>`,
    status: 404,
  });
