import { pageStyle } from './pageStyle';
import type { PageText } from './types';

const row = (name: string) => `vtex-flex-layout-0-x-flexRow vtex-flex-layout-0-x-flexRow--${name}`;
const column = (name: string) => `vtex-flex-layout-0-x-flexCol--${name}`;
const richText = (part: string) =>
  `vtex-rich-text-0-x-${part} vtex-rich-text-0-x-${part}--terminos-title`;

/** The HTML of a page: its text, and around it what a web store draws on every page. */
export function drawPage({ title, titleClass, textClass, extras = {}, ...page }: PageText): string {
  return `<!doctype html>
<html lang="es-CO">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)} | Norvanta</title>
<style>${pageStyle}</style>
</head>
<body>
<header class="brand ${row('main-header-mobile')}"><a href="/">norvanta</a></header>
<nav class="${row('options-header')}">
<div class="options ${column('options-header')}"><a href="/home/categories">Categorías</a><a href="/home/lists">Mis listas</a></div>
</nav>
<p class="news ${row('top-bar')}">Recoge gratis en tu tienda</p>
<button class="place norvanta-advance-geolocation-0-x-containerTrigger">¿Dónde quieres recibir tu pedido?</button>
<main>
<div class="${titleClass ?? richText('container')}"><div class="${richText('wrapper')}"><h1>${escape(title)}</h1></div></div>
${Object.entries(extras)
  .map(([name, text]) => `<p class="extra ${name}">${escape(text)}</p>`)
  .join('\n')}
<div class="${textClass ?? ''}">
${Object.entries(page.sections)
  .map(([heading, content]) => drawSection(escape(heading), drawContent(content), page.asks))
  .join('\n')}
</div>
</main>
<nav class="legal ${column('conoce-mas-informacion-legal')}">
<a href="/terminos-y-condiciones">Términos y condiciones</a>
<a href="/politica-de-privacidad">Política de privacidad</a>
<a href="/derecho-de-retracto">Derecho de retracto</a>
</nav>
<footer class="vtex-store-footer-2-x-footerLayout">Norvanta, Colombia</footer>
<template>
<div class="search vtex-sticky-layout-0-x-container--header-sticky-mobile">¿Qué estás buscando?</div>
<a class="help norvanta-kovrin-0-x-helpButton--closed" href="/contactanos">Ayuda</a>
</template>
<script>
// As on a real store, some of it comes when the page already stands.
addEventListener('load', () =>
  setTimeout(() => document.body.append(document.querySelector('template').content), 300),
);
</script>
</body>
</html>`;
}

const drawSection = (heading: string, content: string, asks?: boolean) =>
  asks
    ? `<details><summary>${heading}</summary>${content}</details>`
    : `<h2>${heading}</h2>${content}`;

const drawContent = (content: string | string[]) =>
  Array.isArray(content)
    ? `<ul>${content.map((point) => `<li>${escape(point)}</li>`).join('')}</ul>`
    : `<p>${escape(content)}</p>`;

export const escape = (text: string) =>
  text
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    // An hour stays in one line, and so does the number of a house.
    .replace(/ (?=[ap]\. m\.)|(?<=[ap]\.) (?=m\.)|(?<=#) /g, '\u00a0')
    .replace(/(?<=\d)-(?=\d)/g, '\u2011');
