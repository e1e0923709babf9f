/*
 * Checks readHtml from the HTML to the finished blocks, with the reading of tags, the writing of
 * paragraphs and the tidying all at work. The sketch functions turn blocks into one short line, so
 * that a case is just its HTML beside the line expected. Cases of what is shown, left out,
 * addressed and sized come first, then random mixes of markup that must not throw. Long repeated
 * input comes last and bounds the time, the amount and the depth.
 */
import { array, assert, constantFrom, property } from 'fast-check';

import { readHtml } from './readHtml';
import type { Block, Cell, Piece } from './types';

jest.mock('@/device/settings', () => ({
  settings: { NORVANTA_IMAGE_HOST: 'https://imagenes.example' },
}));

/**
 * Relative addresses start from its folder: the last part, p, falls away, so fotos/a.png is looked
 * for under /cafe-molido/.
 */
const page = 'https://tienda.example/cafe-molido/p';

/** The blocks as one could type them. */
const sketch = (blocks: Block[]): string => blocks.map(sketchBlock).join(' ¶ ');

function sketchBlock(block: Block): string {
  switch (block.kind) {
    case 'line':
      return '---';
    case 'picture': {
      const { src, alt, width, height, link } = block;
      // A side that isn't known shows as a question mark, so a width of 300 alone gives 300x?, and
      // no size at all gives nothing.
      const size = width || height ? ` ${width ?? '?'}x${height ?? '?'}` : '';
      return `<${alt} ${src}${size}>${link ? `(${link})` : ''}`;
    }
    case 'text': {
      const { level = 0, isCentred, pieces } = block;
      return `${'#'.repeat(level)}${isCentred ? '|' : ''}${pieces.map(sketchPiece).join('')}`;
    }
    case 'list':
      return `{${block.items
        .map((item, index) => `${block.start ? index + block.start : '-'} ${sketch(item)}`)
        .join(', ')}}`;
    case 'table':
      return `[${block.rows.map((row) => row.map(sketchCell).join(' : ')).join(' / ')}]`;
  }
}

const sketchCell = ({ blocks, isHeader, columns }: Cell) =>
  `${isHeader ? '!' : ''}${sketch(blocks)}${columns > 1 ? `+${columns}` : ''}`;

const sketchPiece = ({ text, isBold, isItalic, isUnderlined, isStruck, link }: Piece) => {
  // The same marks stand before and after the text, so the edge between two neighbouring pieces
  // shows: a bold b after a plain A reads A*b*.
  const marks = `${isBold ? '*' : ''}${isItalic ? '/' : ''}${isUnderlined ? '_' : ''}${isStruck ? '~' : ''}`;
  return `${marks}${text}${marks}${link ? `(${link})` : ''}`;
};

const read = (html: string) => sketch(readHtml(html, { page }));

// Each row holds a title, the HTML and its sketch. Where cells take several rows, A takes two, so
// the second row begins with an empty cell before c; the third, with D alone, is filled up to the
// width of two.
test.each([
  ['plain text', 'Café\n molido  fuerte', 'Café molido fuerte'],
  ['paragraphs', '<p>Uno</p>\n<p>Dos</p><p>&nbsp;</p>', 'Uno ¶ Dos'],
  ['breaks', 'Uno<br>dos <br/>tres<br><br><br><br>cuatro<br>', 'Uno\ndos \ntres\n\ncuatro'],
  ['lines', '<div>Uno</div><div><div>dos</div></div>tres', 'Uno\ndos\ntres'],
  ['headings', '<h2>Usos</h2>En casa<h4>Y<h4>Fuera', '##Usos ¶ En casa ¶ ####Y ¶ ####Fuera'],
  ['words', '<b>A</b><em>b</em> <u>c</u><del>d</del><strong><i>e', '*A*/b/ _c_~d~*/e*/'],
  ['words whose ends cross', '<b>A<i>b</b>c</i>d', '*A**/b*//c/d'],
  [
    'what styles mean',
    '<b style="font-weight:normal">A</b><span style="FONT-WEIGHT: 700">b',
    'A*b*',
  ],
  ['what is centred', '<center>A</center><p style="text-align:center">B</p>c', '|A ¶ |B ¶ c'],
  ['small digits', '10<sup>2</sup> m<sup>3</sup> CO<sub>2</sub> X<sup>®</sup>', '10² m³ CO₂ X®'],
  ['lists', '<ul><li>A</li><li>B<ol start="3"><li>c<li>d</ol></ul>', '{- A, - B ¶ {3 c, 4 d}}'],
  ['a list right within one', '<ul><li>A</li><ul><li>b</li></ul><li>C</ul>', '{- A ¶ {- b}, - C}'],
  ['items without a list', '<li>A</li><li>B</li><p>C', '{- A, - B} ¶ C'],
  ['a line', 'A<hr>B', 'A ¶ --- ¶ B'],
  ['typed lines', '<pre>A\n  b</pre>', 'A\n  b'],
  [
    'a table',
    '<table><caption>Por porción</caption><tr><th colspan=2>Energía<tr><td><p>Grasa</p><td>2 g</table>',
    'Por porción ¶ [!Energía+2 / Grasa : 2 g]',
  ],
  [
    'cells over several rows, and missing ones',
    '<table><tr><td rowspan=2>A</td><td>b</td></tr><tr><td>c</td></tr><tr><td>D</td></tr></table>',
    '[A : b /  : c / D : ]',
  ],
  ['a table that only places things', '<table><tr><td><p>A</p>B</td></tr></table>', 'A ¶ B'],
  [
    'a table in a cell',
    '<table><tr><td>A<td><table><tr><td>b<td>c</table></table>d',
    '[A : [b : c]] ¶ d',
  ],
  [
    'stray ends and signs',
    '</b></p></li></td>Peso < 3 kg & más</div> a<3',
    'Peso < 3 kg & más a<3',
  ],
  ['unfinished tags', '<p>Uno</p><b class="x', 'Uno'],
  ['an unclosed quote', '<a href="/x/p>Ver</a> más', 'Ver(https://tienda.example/x/p) más'],
  [
    'text typed in Word',
    `<!--[if gte mso 9]><xml><o:x>1</o:x></xml><![endif]--><p class=MsoNormal><span lang=ES-CO
      style='font-size:11.0pt;mso-bidi-theme-font:minor-latin'><![if !supportLists]>·<![endif]>Uno<o:p></o:p></span></p>`,
    '·Uno',
  ],
  [
    'names of characters',
    'A&ntilde;o &#233;&#xE9; &lt;b&gt; &amp;nbsp; &#150; &nbspX &AT; AT&T &#0; &#99999999; &euro;5',
    'Año éé <b> &nbsp; –  X &AT; AT&T � � €5',
  ],
])('%s', (_, html, shown) => {
  // Blanks that don't break are kept by the reader; they become plain ones here so that the
  // expected text can be typed.
  expect(read(html).replaceAll('\u00A0', ' ')).toBe(shown);
});

test.each([
  '<script>alert("<b>")</script>',
  '<SCRIPT type=x>a</script >',
  '<style>p{position:fixed}</style><title>x</title>',
  '<iframe src="https://videos.example/1"><p>x</p></iframe>',
  '<video src=x><source src=y>No disponible</video>',
  '<object data=x><embed src=x><p>x</p></object>',
  '<svg><text>x</text></svg><noscript><img src=x></noscript><button>x</button><input value=x>',
  '<!-- x > y --><!doctype html><?xml x?><p style="display: none">x<br>y</p><meta http-equiv=refresh>',
  '<img src="file:///C:/x.png"><img src="javascript:x"><img src="data:image/svg+xml,x"><img>',
  '<img src="https://cuentas.example/visita" width="1" height="1">',
])('shows nothing of %s', (html) => {
  // What stands between A and B may still part them, by a line break or as blocks, but must leave
  // no text or picture of its own.
  expect(read(`A${html}B`)).toMatch(/^A(\n| ¶ )?B$/);
});

test.each([
  ['/arquivos/ficha.png', 'https://imagenes.example/arquivos/ficha.png'],
  [
    'https://otra.example/arquivos/a.png?x=1&amp;y=2',
    'https://otra.example/arquivos/a.png?x=1&y=2',
  ],
  ['/arquivos-viejos/a.png', 'https://tienda.example/arquivos-viejos/a.png'],
  ['//otra.example/a.png', 'https://otra.example/a.png'],
  ['http://otra.example/a.png', 'https://otra.example/a.png'],
  ['fotos/a.png', 'https://tienda.example/cafe-molido/fotos/a.png'],
  ['data:image/png;base64,AAAA', 'data:image/png;base64,AAAA'],
])('a picture at %s comes from %s', (src, address) => {
  expect(read(`<img alt=Foto src="${src}">`)).toBe(`<Foto ${address}>`);
  // Without a src the first address of the set is taken. The set is split only at blanks, so the
  // comma inside the data address doesn't cut it.
  expect(read(`<img alt=Foto srcset="${src} 1x, /b.png 2x">`)).toBe(`<Foto ${address}>`);
});

test.each([
  ['width="300" height=150', ' 300x150'],
  ['style="max-width:90px; width:300px"', ' 300x?'],
  ['width="100%"', ''],
])('the size of a picture with %s', (size, told) => {
  expect(read(`<img alt=A src=//a.co/b ${size}>`)).toBe(`<A https://a.co/b${told}>`);
});

// Named and numbered characters are decoded before the address is judged, so a tab written as &#9;
// within the scheme changes nothing.
test.each([
  ['/panela/p', 'https://tienda.example/panela/p'],
  ['/arquivos/manual.pdf', 'https://imagenes.example/arquivos/manual.pdf'],
  ['mailto:ayuda@tienda.example', 'mailto:ayuda@tienda.example'],
  ['tel:+576015550100', 'tel:+576015550100'],
  ['java&#9;script:alert(1)', undefined],
  [' JavaScript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['intent://x', undefined],
  ['#usos', undefined],
  ['http://[', undefined],
])('a link to %s leads to %s', (href, address) => {
  // A refused address takes away only the link; the word stays.
  expect(read(`<a onclick="x()" href="${href}">Ver</a>`)).toBe(address ? `Ver(${address})` : 'Ver');
});

test('a text begins with a big letter, wherever its first one stands', () => {
  const html = '<p> </p><img src=//a.co/b><h2 title="x"><b>&aacute;rbol</b> de café</h2>otro';
  // The empty paragraph leaves no block, so the picture comes first and is skipped. Neither uses
  // up the big letter, which goes to the á in the heading's bold piece.
  const [, heading, text] = readHtml(html, { page, isSentence: true });
  expect(sketch([heading!, text!])).toBe('##*Árbol* de café ¶ otro');
});

/**
 * The tags in the later lists are cut at their blanks, so the mixes also hold halves of tags. The
 * last two words are names that plain objects inherit, which a lookup by name could find by
 * mistake.
 */
const parts = [
  ...'<>/="\'&;! -a1\n'.split(''),
  ...'<b <ul> <li> </li> <table> <tr> <td rowspan=9> </table> <p> <div> </div> <a href= <img src=a>'.split(
    ' ',
  ),
  ...'<!-- --> <script> </script> &amp &#x <h1> <pre> __proto__ constructor'.split(' '),
];

test('whatever text it is given, it reads it', () => {
  assert(
    property(array(constantFrom(...parts), { maxLength: 60 }), (some) => {
      expect(Array.isArray(readHtml(some.join(''), { page, isSentence: true }))).toBe(true);
    }),
  );
});

/**
 * The length of the blocks as JSON, not their number, so long texts and addresses weigh too.
 */
const countBlocks = (blocks: Block[]): number => JSON.stringify(blocks).length;
/**
 * Nesting is counted by braces, one for each object; the arrays between them don't count. This
 * suits text without braces of its own, as in the cases below.
 */
const depthOf = (text: string) => {
  let depth = 0;
  let deepest = 0;
  for (const sign of text) {
    depth += sign === '{' ? 1 : sign === '}' ? -1 : 0;
    deepest = Math.max(deepest, depth);
  }
  return deepest;
};

test.each([
  '<ul><li>a',
  '<div>a',
  '<table><tr><td>a<td>b',
  '<b>a',
  '<a href="',
  "<a b='",
  '<!--',
  '<!',
  '<p',
  '< ',
  'a&',
  '<script>',
  '</b',
  '<td colspan=999999999>',
  '<img src=a>',
  '<a b ',
  ' ',
  'a\n',
])('a hundred thousand times %j is read at once, and little comes of it', (part) => {
  const start = performance.now();
  const blocks = readHtml(part.repeat(100_000), { page });
  // It takes a tenth of a second, but minutes if each character is compared with all others.
  expect(performance.now() - start).toBeLessThan(10_000);
  expect(countBlocks(blocks)).toBeLessThan(500_000);
  // A cell adds two objects, its table and itself, and an item only its list. Cells and items stop
  // nesting at five levels, so the depth stays far below this.
  expect(depthOf(JSON.stringify(blocks))).toBeLessThan(40);
});

test('neither does a long style take longer than its length', () => {
  const start = performance.now();
  // That makes 300,000 letters without a colon, so a search that ran to the end from each of them
  // would take far longer than a second.
  readHtml(`<p style="${'text-decoration'.repeat(20_000)}">a`, { page });
  expect(performance.now() - start).toBeLessThan(1000);
});
