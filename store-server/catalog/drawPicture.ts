/*
 * Draws a picture as SVG text from nothing but its name. A name is tried as a banner, then as the
 * picture of a variant, then as the slug of a kit or category, and at last as a sign. Pictures of
 * variants pass through show, which may set a scene, and arrange, which places one thing or
 * several, down to draw, which makes the thing itself. Kits, categories and banners call draw
 * directly through drawSome. The two maps are filled once on loading and only read afterwards.
 */
import { brands } from './goods/brands';
import { goods } from './goods/goods';
import { kits } from './goods/kits';
import type { PictureOrder } from './goods/readGoods';
import { banners } from './pictures/banners';
import { drawBanner } from './pictures/drawBanner';
import { drawCover } from './pictures/drawCover';
import { drawFacts } from './pictures/drawFacts';
import { drawIcon } from './pictures/drawIcon';
import { drawLabel } from './pictures/drawLabel';
import { drawSign } from './pictures/drawSign';
import { writeWithin } from './pictures/lettering';
import { scenes } from './pictures/scenes';
import { type Box, roundLight, shapes } from './pictures/shapes';
import { picturesOf } from './picturesOf';
import { slugOf } from './slugOf';

/**
 * Goes through picturesOf just as the catalogue does, so both know the same names. Were two
 * pictures to share a name, the later would replace the earlier.
 */
const orders = new Map(
  goods.flatMap((good) =>
    good.variants.flatMap(({ picture }) =>
      picturesOf(good, picture).map((order) => [order.name, order] as const),
    ),
  ),
);

/**
 * Kits are looked up by the slug of their name; the parts are slugs of goods.
 */
const partsOfKits = new Map(Object.entries(kits).map(([name, parts]) => [slugOf(name), parts]));

/**
 * The SVG text of a picture that the catalogue or the app's content names; nothing for an unknown
 * name. The slugs of kits and categories are names of pictures too, which show some of their goods.
 */
export function drawPicture(name: string): string | undefined {
  // The check for an own key keeps inherited names such as "constructor" from passing as banners.
  const banner = Object.hasOwn(banners, name) && banners[name];
  if (banner) {
    // What a banner shows is first taken for a kit or category. If no goods are found under it, it
    // is taken for the name of an icon.
    const some = drawSome(banner.shows);
    return drawBanner(banner, some.length ? some : [drawIcon(banner.shows, wholeGround)]);
  }

  // An order goes before an assortment of the same name. An assortment without goods is an empty
  // string, which counts as no content and leads on to drawSign.
  const order = orders.get(name);
  const content = order ? show(order) : drawAssortment(name);
  if (!content) return drawSign(name);
  // Pictures of categories have no ground of their own.
  const isForSale = order || partsOfKits.has(name);
  // Things are drawn on a square of 320. The box adds a margin of 14 on all sides, hence 14 + 320
  // + 14 = 348, and the white ground has to reach from -14 to 334 to fill it.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-14 -14 348 348">
${roundLight}
${isForSale ? '<path fill="#fff" d="M-14-14H334V334H-14Z"/>' : ''}${content}</svg>`;
}

/**
 * Leaves 10 free on each side of the square of 320.
 */
const wholeGround = { x: 10, y: 10, width: 300, height: 300 };

/**
 * Where the upper left corner of a square of 320 goes, and by how much the square shrinks.
 */
type Place = readonly [x: number, y: number, scale: number];

/** Where three things lie that are shown together. */
const heap: Place[] = [
  [0, 8, 0.52],
  [154, 8, 0.52],
  [77, 146, 0.52],
];
/**
 * At 0.8 a square is 256 wide, so the first two overlap and reach 32 beyond the sides. The third
 * is drawn last and lies in front.
 */
const multipack: Place[] = [
  [-32, 0, 0.8],
  [96, 0, 0.8],
  [32, 64, 0.8],
];
/**
 * At 0.6 a square is 192 wide: the second ends at 128 + 192 = 320, and so does the third
 * downwards. The length of this list also sets how many goods drawSome picks.
 */
const assortment: Place[] = [
  [0, 0, 0.6],
  [128, 0, 0.6],
  [64, 128, 0.6],
];

/**
 * SVG applies the scale before the shift here, so x and y are in units of the outer picture and
 * aren't shrunk.
 */
const put = (thing: string, [x, y, scale]: Place) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${thing}</g>`;

/**
 * There are never more things than places, because drawSome goes through the same list.
 */
const drawAssortment = (slug: string) =>
  drawSome(slug)
    .map((thing, index) => put(thing, assortment[index]!))
    .join('');

/** Three of the goods of a kit or a category, from its beginning, its middle and its end. */
function drawSome(name: string): string[] {
  const parts = partsOfKits.get(name);
  // The members come in the order of the goods, also for a kit whose parts are listed in another
  // one.
  const members = goods.filter(({ slug, categories }) =>
    parts ? parts.includes(slug) : categories.some((category) => category.slug === name),
  );
  // Picks at no, one and two thirds of the list: of 10 members numbers 0, 3 and 6. Of 2 members it
  // takes 0, 0 and 1, and a single one appears three times. Without members there is nothing at
  // index 0, and the result is empty.
  return assortment.flatMap((_, index) => {
    const member = members[Math.floor((index * members.length) / assortment.length)];
    return member ? draw(member.variants[0]!.picture) : [];
  });
}

/**
 * The view "reverso" needs no scene, since draw itself turns the thing round. For the other views
 * the last word of the motif goes along to the scene.
 */
const show = (order: PictureOrder) =>
  order.view && order.view !== 'reverso'
    ? scenes[order.view](arrange(order), order.motif.split(' ').at(-1)!)
    : arrange(order);

/** One thing, a heap of fruit or a pack of cans. A small size looks smaller than its neighbours. */
function arrange(order: PictureOrder) {
  // "12 botellas de 250 ml" gives the count 12 and the size "250 ml", while "1,5 L" or "24 un"
  // doesn't match and leaves both undefined.
  const [, count, each] = /^(\d+) \S+ de (.+)/.exec(order.size) ?? [];
  // The label of a thing in a pack shows the size of the single unit; the count goes into the
  // badge.
  const thing = draw({ ...order, size: each ?? order.size });
  // A count goes before the ending " x3" of a motif.
  const places = count ? multipack : order.motif.endsWith(' x3') ? heap : undefined;
  if (!places) {
    // With bigger at 1 the scale is 0.88 and the shift 19.2 and 36.24. The point (160, 302) then
    // stays where it is, so a smaller thing keeps standing on the same line and in the middle.
    const scale = 1 - 0.12 * order.bigger;
    return put(thing, [160 * (1 - scale), 302 * (1 - scale), scale]);
  }
  // The thing is written once and referred to three times, which keeps the text short and its ids
  // single.
  return (
    `<defs><g id="one">${thing}</g></defs>` +
    places.map((place) => put('<use href="#one"/>', place)).join('') +
    (count ? drawCount(count) : '')
  );
}

/**
 * A thing is a book, a shape with a label, or else a mere icon. The order of these tests matters,
 * because a book is drawn by drawCover without a look into shapes.
 */
function draw({ motif, title, brand, size, colour, view }: PictureOrder) {
  // "bottle#e5487f red-apple" gives the thing "bottle#e5487f" and the icon "red-apple"; the next
  // line splits the thing into "bottle" and "e5487f", without the "#".
  const [thing = '', icon = ''] = motif.split(' ');
  const [name = '', ownColour] = thing.split('#');
  if (name === 'book') return drawCover(`#${ownColour}`, { title, author: brand, icon });
  const shape = shapes[name];
  // A word without a shape is the name of an icon. A chosen colour takes the place of the one in
  // the motif.
  if (!shape) {
    return drawIcon(colour ? name + colour : thing, wholeGround);
  }

  // The customer's choice goes first, then the motif's colour, then the brand's. A brand whose
  // goods have neither must be in brands, or the word "undefined" gets into the SVG.
  const ground = colour ?? (ownColour ? `#${ownColour}` : brands[brand]!);
  const { body, label, isPaper, window } = shape;
  // The colour is set on the group, so that parts filled with currentColor, such as those of glue,
  // take it over.
  const bare = `<g color="${ground}">${body}${label && isPaper ? glue(label) : ''}</g>`;
  // A thing without a label has no facts to show and looks the same from behind.
  if (view === 'reverso' && label) return bare + drawFacts(title + brand, label);
  // The icon goes into the window if the shape has one, and otherwise on the label, so it isn't
  // drawn twice.
  return (
    bare +
    (icon && window ? drawIcon(icon, window) : '') +
    (label ? drawLabel(label, { ground, brand, size, icon: window ? undefined : icon }) : '')
  );
}

/**
 * Two equal rectangles, one over the other: first the flat colour, then the light, which needs
 * "round" to be defined in the surrounding SVG.
 */
const glue = ({ x, y, width, height }: Box) =>
  ['currentColor', 'url(#round)']
    .map((fill) => `<path fill="${fill}" d="M${x} ${y}h${width}v${height}h${-width}z"/>`)
    .join('');

/**
 * The box of the text, 248 to 308 both ways, has the same centre as the circle, 278; whoever moves
 * one has to move the other.
 */
const drawCount = (count: string) =>
  `<circle cx="278" cy="278" r="38" fill="#1d1d1b"/>` +
  writeWithin(`x${count}`, { x: 248, y: 248, width: 60, height: 60 });
