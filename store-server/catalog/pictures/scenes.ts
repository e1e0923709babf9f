import { drawIcon } from './drawIcon';

const frame = '<clipPath id="frame"><circle cx="160" cy="160" r="156"/></clipPath>';

/** Pictures that show more of a good than its front does, on the same ground of 320 by 320. */
export const scenes = {
  servido: (_: string, food: string) =>
    `<circle cx="160" cy="166" r="150" fill="#0001"/><circle cx="160" cy="160" r="148" fill="#fff"/>` +
    `<circle cx="160" cy="160" r="148" fill="#e9e4da" fill-opacity=".6"/>` +
    `<circle cx="160" cy="160" r="112" fill="#fff"/>` +
    drawIcon(food, { x: 74, y: 72, width: 172, height: 172 }),

  /** Through a magnifying glass. */
  detalle: (thing: string) =>
    `${frame}<g clip-path="url(#frame)"><path fill="#f7f7f7" d="M0 0h320v320H0z"/>` +
    `<g transform="translate(-112 -120) scale(1.7)">${thing}</g></g>` +
    `<circle cx="160" cy="160" r="156" fill="none" stroke="#cfd4d8" stroke-width="8"/>`,

  'en-casa': (thing: string) =>
    `${frame}<g clip-path="url(#frame)">` +
    `<path fill="#dcebf7" d="M0 0h320v236H0z"/><path fill="#d9b98c" d="M0 236h320v84H0z"/></g>` +
    drawIcon('potted-plant', { x: 222, y: 150, width: 96, height: 96 }) +
    `<g transform="translate(26 56) scale(.66)">${thing}</g>`,
};
