import { drawIcon } from './drawIcon';
import { write, writeWithin } from './lettering';
import { roundLight, shapes } from './shapes';

const red = '#e30613';
const blue = '#005ca9';

/** What the app's own content shows: its menus, the benefits of the express store, seals and cards. */
const signs: Record<string, () => string> = {
  'menu-supermercado': () => icon('shopping-cart'),
  'menu-desayuno': () => icon('cooking'),
  'menu-despensa': () => icon('canned-food'),
  'menu-drogueria': () => icon('pill'),
  'menu-marca-norvanta': () => svg(320, 320, bag),
  'menu-tecnologia': () => icon('laptop'),
  'menu-celulares-y-accesorios': () => icon('mobile-phone'),
  'menu-electrohogar': () =>
    svg(320, 320, `${roundLight}<g color="#cfd4d8">${shapes.washer!.body}</g>`),
  'menu-decohogar': () => icon('potted-plant'),
  'menu-muebles-y-colchones': () => icon('couch-and-lamp'),
  'menu-jugueteria': () => icon('teddy-bear'),
  'menu-deportes': () => icon('soccer-ball'),
  'menu-moda-y-accesorios': () => icon('dress'),
  'menu-mundo-del-bebe': () => icon('baby-bottle'),
  'menu-belleza': () => icon('lipstick'),
  'menu-utiles-y-papeleria': () => icon('pencil'),
  'menu-tienda-deportiva': () => icon('running-shoe'),
  'menu-vehiculos-y-ferreteria': () => icon('toolbox'),
  'menu-otras-categorias': () => icon('wrapped-gift'),

  'beneficio-entrega': () => icon('motor-scooter'),
  'beneficio-horario': () => icon('alarm-clock'),
  'beneficio-pago': () => icon('credit-card'),
  'pedido-entregado': () => icon('shopping-bags'),
  'pedido-retrasado': () => icon('hourglass-not-done'),
  'anuncio-entrega': () => banner('#fdecee', 'motor-scooter', ['Tu pedido', 'en 15 minutos']),
  'anuncio-horario': () => banner('#e8f1f8', 'alarm-clock', ['Abierto', 'todos los días']),
  'anuncio-pago': () => banner('#fff4dc', 'credit-card', ['Paga en línea', 'fácil y seguro']),

  'sello-exclusivo': () =>
    seal(blue, glyph('M160 88l22 46 50 7-36 35 9 50-45-24-45 24 9-50-36-35 50-7z')),
  'sello-precios-rojos': () => seal(red, white('$', 76, 168)),
  'sello-premium': () =>
    seal('#b07a12', glyph('M88 206L76 118l44 34 40-58 40 58 44-34-12 88zM90 218h140v16H90z')),
  'sello-envio-gratis': () =>
    seal(
      '#1b7f4b',
      glyph('M76 114h104v84H76zM188 138h32l24 30v30h-56z') +
        [112, 208].map((x) => `<circle cx="${x}" cy="202" r="17" ${ring}/>`).join(''),
    ),

  'garantia-extendida': () =>
    seal(
      blue,
      glyph('M160 78l74 26v54c0 46-32 76-74 92-42-16-74-46-74-92v-54z') +
        `<path fill="none" stroke="${blue}" stroke-width="18" d="M126 162l26 26 46-52"/>`,
    ),

  // Without a ground, since it lies over the colour of either store.
  'fondo-listas': () => backdrop('none', 0.08),
  'fondo-puntos': () => backdrop(blue, 0.08),
  'fondo-recomendados': () => backdrop('#e8f1f8', 0.6),
  nua: () =>
    svg(
      320,
      320,
      `<circle cx="160" cy="160" r="160" fill="${blue}"/>` +
        `<path fill="#fff" d="M104 76h112a48 48 0 0 1 48 48v56a48 48 0 0 1-48 48h-52l-46 38v-38h-14a48 48 0 0 1-48-48v-56a48 48 0 0 1 48-48z"/>` +
        `<path fill="none" stroke="${blue}" stroke-width="16" stroke-linecap="round" d="M122 128v14M198 128v14"/>` +
        `<path fill="none" stroke="${red}" stroke-width="16" stroke-linecap="round" d="M118 172q42 34 84 0"/>`,
    ),

  'avatar-pedidos': () =>
    svg(
      320,
      320,
      `<path fill="#e8f1f8" d="M0 0h320v320H0z"/>` +
        `<circle cx="160" cy="126" r="54" fill="${blue}"/>` +
        `<path fill="${blue}" d="M52 320c0-76 44-120 108-120s108 44 108 120z"/>` +
        `<path fill="${red}" d="M104 112a56 56 0 0 1 112 0h18a10 10 0 0 1 0 20H104z"/>`,
    ),

  ImgCart: () => icon('shopping-bags'),

  whatsappImage: () =>
    svg(
      320,
      320,
      `<circle cx="160" cy="160" r="160" fill="#25a556"/>` +
        glyph(
          'M160 72a88 84 0 0 1 0 168q-22 0-42-10l-46 14 16-42a82 82 0 0 1-16-46a88 84 0 0 1 88-84z',
        ) +
        [120, 160, 200].map((x) => `<circle cx="${x}" cy="156" r="12" fill="#25a556"/>`).join(''),
    ),

  'tarjeta-norvanta': () => card(red, 'N'),
  'tarjeta-aliada': () => card(blue, 'A'),
  'TC-norvanta': () => card(red, 'N'),
  Tcodensa: () => card(blue, 'A'),
  terpel: () =>
    svg(
      200,
      200,
      `<circle cx="100" cy="100" r="96" fill="#fff" stroke="${red}" stroke-width="6"/>` +
        drawIcon('fuel-pump', { x: 64, y: 30, width: 72, height: 72 }) +
        write('colibrí', 44, 142, { size: 36, weight: 'bold', ink: red }),
    ),
};

/** The SVG text of a sign, on no ground of its own; nothing for an unknown name. */
export const drawSign = (name: string): string | undefined =>
  Object.hasOwn(signs, name) ? signs[name]!() : undefined;

const svg = (width: number, height: number, content: string, fit = 'meet') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid ${fit}">${content}</svg>`;

const icon = (motif: string) =>
  svg(320, 320, drawIcon(motif, { x: 0, y: 0, width: 320, height: 320 }));

const glyph = (path: string) => `<path fill="#fff" d="${path}"/>`;
const white = (text: string, y: number, height: number) =>
  writeWithin(text, { x: 60, y, width: 200, height });
const ring = 'fill="#fff" stroke="#1b7f4b" stroke-width="8"';

const bag =
  roundLight +
  `<path fill="none" stroke="${red}" stroke-width="18" d="M112 116V84a48 48 0 0 1 96 0v32"/>` +
  `<path fill="${red}" d="M52 104h216l18 176q2 24-22 24H56q-24 0-22-24z"/>` +
  `<path fill="url(#round)" d="M52 104h216l18 176q2 24-22 24H56q-24 0-22-24z"/>` +
  white('N', 124, 160);

/** A disc with teeth, like the seal on a certificate. */
function seal(colour: string, content: string) {
  const points = Array.from({ length: 40 }, (_, index) => {
    const angle = (index * Math.PI) / 20;
    const radius = index % 2 ? 140 : 156;
    return [160 + radius * Math.cos(angle), 160 + radius * Math.sin(angle)].map(Math.round).join();
  });
  return svg(
    320,
    320,
    `<polygon fill="${colour}" points="${points.join(' ')}"/>` +
      `<circle cx="160" cy="160" r="122" fill="none" stroke="#fff" stroke-width="6"/>${content}`,
  );
}

/** A credit card that can still be recognised when it is as high as a line of text. */
const card = (colour: string, letter: string) =>
  svg(
    92,
    72,
    // The white edge sets it off from the red of a discount.
    `<rect x="1.5" y="5.5" width="89" height="61" rx="10" fill="${colour}" stroke="#fff" stroke-width="3"/>` +
      `<path fill="#fff" fill-opacity=".35" d="M3 16h86v10H3z"/>` +
      `<rect x="10" y="36" width="22" height="18" rx="4" fill="#ffd166"/>` +
      writeWithin(letter, { x: 40, y: 26, width: 48, height: 42 }),
  );

/** Fills a place of any form behind other things. */
const backdrop = (ground: string, light: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 360" preserveAspectRatio="xMidYMid slice">` +
  `<path fill="${ground}" d="M0 0h360v360H0z"/><g fill="#fff" fill-opacity="${light}">` +
  `<circle cx="320" cy="150" r="90"/><circle cx="60" cy="270" r="130"/></g></svg>`;

function banner(ground: string, motif: string, [first, second]: [string, string]) {
  const ink = '#1d1d1b';
  return svg(
    720,
    400,
    `<path fill="${ground}" d="M0 0h720v400H0z"/><circle cx="570" cy="200" r="220" fill="#fff" fill-opacity=".6"/>` +
      write(first, 48, 190, { size: 42, weight: 'medium', ink }) +
      write(second, 48, 248, { size: 46, weight: 'bold', ink }) +
      drawIcon(motif, { x: 450, y: 80, width: 240, height: 240 }),
    // It fills its place, whatever form that has.
    'slice',
  );
}
