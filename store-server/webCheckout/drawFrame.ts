import type { Answer } from '../http/types';
import { pageStyle } from '../pages/pageStyle';
import { html, Html } from './html';

/** A page of the web store that nobody may keep: it shows what is so right now. */
export const answerPage = (title: string, content: Html, status = 200): Answer => ({
  status,
  headers: { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' },
  body: html`<!doctype html>
    <html lang="es-CO">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} | Norvanta</title>
        <style>
          ${new Html(pageStyle)}
        </style>
      </head>
      <body>
        ${content}
      </body>
    </html>`.text,
});

/** Sends a browser on, within the store. */
export const sendOn = (path: `/${string}`): Answer => ({
  status: 303,
  headers: { Location: path },
});
