import type { Answer } from '../http/types';
import { pageStyle } from '../pages/pageStyle';
import { checkoutStyle } from './checkoutStyle';
import { Html, html } from './html';

/** A page that nobody may keep: it shows what is so right now. */
export const answerPage = (title: string, content: Html, status = 200): Answer => ({
  status,
  headers: { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' },
  body: html`<!doctype html>
    <html lang="es-CO">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${new Html(pageStyle + checkoutStyle)}
        </style>
      </head>
      <body>
        ${content}
      </body>
    </html>`.text,
});

export interface Notice {
  title: string;
  text: string;
  link: string;
  path: string;
}

/** A page with one thing to say, and one way on. To the store it leads out of the frame in which it may stand. */
export const answerNotice = ({ title, text, link, path }: Notice, status?: number): Answer =>
  answerPage(
    `${title} | Norvanta`,
    html`<main class="notice">
      <h1>${title}</h1>
      <p>${text}</p>
      <a class="action" href="${path}" target="${path === '/' && '_top'}">${link}</a>
    </main>`,
    status,
  );

/** Sends a browser on, after a form as after a link. */
export const sendOn = (address: string): Answer => ({
  status: 303,
  headers: { Location: address },
});
