import type { Order } from '../../customers/types';
import type { Store } from '../../openStore';
import { html } from '../../webCheckout/html';
import { isCanceled } from '../cancelOrder';
import { nowIn, planSteps } from '../followOrder';
import { type DrawPage, followPage } from './followPage';

type Point = [x: number, y: number];

/** From the shop to the customer's street. The app covers the upper middle of the map. */
const route: Point[] = [
  [62, 206],
  [62, 160],
  [146, 160],
  [146, 222],
  [236, 222],
  [236, 178],
  [264, 178],
];
const home: Point = [298, 178];

const style = `
html, body { height: 100%; overflow: hidden; }
svg { display: block; width: 100%; height: 100%; background: #eceff1; }
text { fill: #595959; font-size: 9px; }
#rider { transition: transform 4s linear; }
@media (prefers-reduced-motion: reduce) { #rider { transition: none; } }
`;

/** The streets between the shop and the customer, and where on them the order is. */
export const drawMap: DrawPage = (order, { store }) => {
  const way = wayOf(order, store);
  const [x, y] = placeAt(way ?? 0);
  const line = `M${[...route, home].join('L')}`;
  return followPage({
    title: 'Mapa del pedido',
    content: html`<svg
      viewBox="0 0 360 260"
      preserveAspectRatio="xMidYMax slice"
      role="img"
      aria-label="Mapa con la tienda, tu casa y el pedido"
    >
      <path d="M0 0H360V40Q250 66 120 34T0 52Z" fill="#cfe3f1" />
      <rect x="166" y="86" width="54" height="58" rx="6" fill="#d3e9cf" />
      <g stroke="#fff" stroke-width="10" fill="none">
        <path
          d="M-60 80H420M-60 160H420M-60 222H420M-60 250H420M62 40V300M146 30V300M236 50V300M298 40V300"
        />
        <path d="M-60 120H146M236 178H420M190 160V222M20 60V300M340 60V300" stroke-width="6" />
      </g>
      <text x="70" y="77">Calle 12</text>
      <text x="160" y="247">Calle 9</text>
      <text x="250" y="157">Calle 10</text>
      <text x="150" y="132" transform="rotate(-90 150 132)">Carrera 43A</text>
      <path d="${line}" fill="none" stroke="#005ca9" stroke-width="5" stroke-linejoin="round" />
      <g transform="translate(62 206)">
        <circle r="15" fill="#e30613" stroke="#fff" stroke-width="3" />
        <path d="M-7-2L-5-7H5L7-2ZM-6 0H6V6H-6Z" fill="#fff" />
      </g>
      <g transform="translate(${home.join(' ')})">
        <circle r="15" fill="#005ca9" stroke="#fff" stroke-width="3" />
        <path d="M0-8L8-1H6V6H2V1H-2V6H-6V-1H-8Z" fill="#fff" />
      </g>
      <g
        id="rider"
        data-live
        style="transform: translate(${x}px, ${y}px)"
        ${way === undefined && 'hidden'}
      >
        <circle r="17" fill="#fff" stroke="#e5e5e5" />
        <g
          fill="none"
          stroke="#1d1d1b"
          stroke-width="1.8"
          stroke-linecap="round"
          stroke-linejoin="round"
        >
          <circle cx="-7" cy="5" r="3.2" />
          <circle cx="7" cy="5" r="3.2" />
          <path d="M-4 5H3L6-4H3M-9 1Q-2-2 0 5" />
        </g>
        <rect x="-10" y="-8" width="8" height="7" rx="1" fill="#e30613" />
      </g>
    </svg>`,
    style,
  });
};

/** What share of its way an order has gone; nothing while it is in the shop, and after it was cancelled. */
function wayOf(order: Order, store: Store): number | undefined {
  const [, dispatch, near, atDoor] = planSteps(order, store).map((moment) => moment.getTime());
  const now = nowIn(store).getTime();
  if (isCanceled(order, store) || now < dispatch!) return undefined;
  if (now < near!) return (0.7 * (now - dispatch!)) / (near! - dispatch!);
  return Math.min(1, 0.7 + (0.3 * (now - near!)) / (atDoor! - near!));
}

/** The point at a share of the route. */
function placeAt(share: number): Point {
  const parts = route.slice(1).map(([x, y], index) => {
    const [fromX, fromY] = route[index]!;
    return { fromX, fromY, x, y, length: Math.hypot(x - fromX, y - fromY) };
  });
  let left = share * parts.reduce((sum, { length }) => sum + length, 0);
  for (const { fromX, fromY, x, y, length } of parts) {
    if (left <= length) {
      const along = left / length;
      return [Math.round(fromX + along * (x - fromX)), Math.round(fromY + along * (y - fromY))];
    }
    left -= length;
  }
  return route.at(-1)!;
}
