/*
 * Feeds sample HTML to the Html component: running text, lists, tables, pictures and a text with
 * nothing to show. The samples are strings built when the module loads, and one small wrapper
 * draws each with the same settings and the same fallback.
 */
import { picture } from '@/content/pictures';
import { Html } from '@/store/components/common/Html/Html';
import { Text } from '@/store/components/common/primitives';
import { texts } from '@/theme/looks';

import type { Section } from '../Section';

const Shown = ({ html }: { html: string }) => (
  <Html
    html={html}
    isSentence
    otherwise={<Text style={texts.secondary}>No hay descripción</Text>}
  />
);

/**
 * Puts inline marks side by side with uneven spaces and line breaks, so that lost or doubled
 * spaces between words become visible.
 */
const words = `
<h2>Café de altura</h2>
<p>cultivado entre 1.700 y 2.000 metros, <b>tostado</b> <i>cada semana</i> y <u>molido</u> <s>ayer</s> hoy.<br>
Dos tazas por m<sup>2</sup>. <a href="https://otra.example">Conoce la finca</a>, o escríbenos.</p>
<p style="text-align:center">Hecho en <strong>Colombia</strong></p><hr>
<h4>Y además</h4><p><a href="mailto:ayuda@tienda.example">Escríbenos un correo</a></p>`;

/**
 * One list sits inside an item of another, and one item is nothing but a link. The numbered list
 * starts at 9, so its second number, 10, is a digit wider.
 */
const lists = `
<ul><li>En casa</li><li>En la oficina:<ul><li>Por la mañana, con un pan recién horneado y algo de queso</li></ul></li>
<li><a href="/supermercado">Solo un enlace</a></li></ul>
<ol start="9"><li>Calienta el agua</li><li>Sirve</li></ol>`;

/**
 * Repeats the cells as one heading row and two body rows. Cells and rows are left unclosed, as
 * HTML allows: ['Talla', 'Pecho'] starts as <tr><th>Talla<th>Pecho<tr><td>Talla.
 */
const rows = (cells: string[]) =>
  ['th', 'td', 'td']
    .map((name) => `<tr>${cells.map((cell) => `<${name}>${cell}`).join('')}`)
    .join('');
/**
 * The first table tests a heading over two columns and a word too long to break; the second has
 * five columns to fit in the width.
 */
const tables = `
<table><tr><th colspan=2>Porción: 50 g<tr><td>Energía<td>180 kcal<tr><td>Hidroxipropilmetilcelulosaextrafina<td>2 g</table>
<table>${rows(['Talla', 'Pecho', 'Cintura', 'Cadera', 'Largo'])}</table>`;

const banner = picture('campana-despensa');
/**
 * The sizes given vary: none, both, or height alone. The missing file declares 300 by 300 and
 * stands between two texts, which shows what becomes of its room.
 */
const pictures = `
<img src="${banner}" alt="El mercado de la semana">
<img src="${picture('granos')}" alt="Granos" width="120" height="120">
<center><a href="/supermercado"><img src="${picture('granos')}" alt="Ver los granos" height="80"></a></center>
<p>Entre este texto</p><img src="/no-existe.png" width="300" height="300"><p>y este falta una imagen.</p>`;

/**
 * The last sample holds a script and a non-breaking space, neither of which is text to read.
 */
export const html: Section = {
  title: 'Textos con HTML',
  pieces: {
    'Html, con palabras': () => <Shown html={words} />,
    'Html, con listas': () => <Shown html={lists} />,
    'Html, con tablas': () => <Shown html={tables} />,
    'Html, con imágenes': () => <Shown html={pictures} />,
    'Html, sin nada que mostrar': () => <Shown html={'<script>alert(1)</script><p>&nbsp;</p>'} />,
  },
};
