/*
 * Turns the tree of views into one HTML string, in which nested, absolutely placed boxes repeat
 * the positions and sizes that the phone has worked out. The browser therefore lays out only what
 * is inside a box, such as the lines of a text. For each view, box writes the frame and content
 * picks what fills it: text, an SVG drawing, a field, or a picture with the child boxes, which
 * leads back to box. Property values pass through small converters to CSS or SVG, where undefined
 * and null leave a rule out.
 */
import { pathToFileURL } from 'node:url';

import type { Phone } from './Phone';
import type { View } from './system/types';
import { fieldLook, measureText, runsOf } from './texts';
import { fontFile } from './typefaces';
import { isAway, isField, isModal, isPicture, isScroll, isText, uppermost } from './views';

/** Draws what stands on a phone, as a page for a browser. */

type Props = View['props'];
const svgNames = ['Path', 'Rect', 'Circle', 'Ellipse', 'Defs', 'Group', 'LinearGradient'];
const sides = ['Top', 'Right', 'Bottom', 'Left'];

/**
 * The ampersand has to go first, or the one in a fresh &lt; would be escaped again.
 */
const escape = (text: unknown) =>
  String(text).replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;');

const weights = ['Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold', 'Black'];
/**
 * Each weight is a font family of its own, so a text in Montserrat-Bold asks for the family Bold.
 */
const faces = weights.map((weight) => {
  const file = pathToFileURL(fontFile(`Montserrat-${weight}`));
  return `@font-face{font-family:${weight};src:url(${file})}`;
});

/** The system has colours as numbers, with their opacity first. */
function colour(value: unknown): string | undefined {
  if (typeof value !== 'number') return undefined;
  // The unsigned shift also suits negative numbers: -16777216 has the bits FF000000 and gives
  // rgba(0,0,0,1).
  const [red, green, blue] = [16, 8, 0].map((bits) => (value >>> bits) & 255);
  return `rgba(${red},${green},${blue},${(value >>> 24) / 255})`;
}

const length = (value: unknown) => (typeof value === 'number' ? `${value}px` : value);

/** A rule for each of these that has a value. */
const css = (rules: Record<string, unknown>) =>
  Object.entries(rules)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}:${value}`)
    .join(';');

const attributes = (values: Record<string, unknown>) =>
  Object.entries(values)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => ` ${name}="${escape(value)}"`)
    .join('');

/**
 * A brush of type 1 points to a gradient by the id that svg writes from its name. Without a usable
 * colour the answer is none, because SVG would otherwise fill a shape with black.
 */
function paint(brush: any): string {
  if (brush?.type === 1) return `url(#${brush.brushRef})`;
  return (brush && colour(brush.payload)) ?? 'none';
}

function svg({ viewName, props, children }: View): string {
  const name = svgNames.find((each) => viewName === `RNSVG${each}`);
  const inner = children.map(svg).join('');
  // An element that is not in the list adds no tag, but its children are still drawn.
  if (!name) return inner;
  if (name === 'Defs') return `<defs>${inner}</defs>`;
  if (name === 'LinearGradient') {
    const { x1, y1, x2, y2, gradient } = props;
    // Offsets and colours alternate in one flat list: [0, a, 1, b] gives a stop at 0 with colour a
    // and one at 1 with b. Odd places return an empty string, as the offset before them has used
    // them.
    const stops = (gradient as number[]).map((value, at, all) =>
      at % 2 ? '' : `<stop offset="${value}" stop-color="${colour(all[at + 1])}"/>`,
    );
    return `<linearGradient${attributes({ id: props.name, x1, y1, x2, y2 })}>${stops.join('')}</linearGradient>`;
  }
  // A shape writes its fill or stroke only if propList names it, and otherwise inherits it from
  // the group around it. A group writes a fill in either case, so that none, not SVG's black, is
  // what its shapes inherit.
  const own = new Set<string>(props.propList);
  const { x, y, width, height, rx, ry, cx, cy, r, d } = props;
  const look = {
    ...{ x, y, width, height, rx, ry, cx, cy, r, d },
    fill: own.has('fill') || name === 'Group' ? paint(props.fill) : undefined,
    stroke: own.has('stroke') ? paint(props.stroke) : undefined,
    'stroke-width': own.has('strokeWidth') ? props.strokeWidth : undefined,
    'fill-rule': props.fillRule === 0 ? 'evenodd' : undefined,
    opacity: props.opacity,
    transform: props.matrix && `matrix(${props.matrix})`,
  };
  const tag = name === 'Group' ? 'g' : name.toLowerCase();
  return `<${tag}${attributes(look)}>${inner}</${tag}>`;
}

function drawing({ props, children }: View): string {
  const { minX = 0, minY = 0, vbWidth, vbHeight, align = 'xMidYMid', meetOrSlice } = props;
  const view = vbWidth && {
    viewBox: `${minX} ${minY} ${vbWidth} ${vbHeight}`,
    preserveAspectRatio: `${align} ${meetOrSlice ? 'slice' : 'meet'}`,
  };
  return `<svg width="100%" height="100%"${attributes({ ...view })}>${children.map(svg).join('')}</svg>`;
}

function text(view: View, letters: number, room: number): string {
  const { textAlign, numberOfLines, adjustsFontSizeToFit } = view.props;
  const { width } = measureText(view, Infinity, letters);
  // The width is that of the text without wrapping. At 200 wide in a room of 150 the letters
  // shrink to 0.75 of their scale; a text that fits keeps its size, as the factor stops at 1.
  const scale = adjustsFontSizeToFit ? letters * Math.min(1, room / width) : letters;
  // In each style, font has to stand before line-height, because the CSS shorthand resets the line
  // height.
  const runs = runsOf(view, scale).map(({ text, look }) => {
    const style = css({
      font: `${look.fontSize}px ${look.fontFamily?.split('-')[1] ?? 'Regular'}`,
      'line-height': look.lineHeight ? `${look.lineHeight}px` : 1.22,
      color: colour(look.color),
      'text-decoration': look.textDecorationLine,
    });
    return `<span style="${style}">${escape(text)}</span>`;
  });
  // Chromium cuts a text after a number of lines only with these three rules together and the
  // box-orient in the page's style. Zero or no number means no limit.
  const lines =
    numberOfLines > 0
      ? { display: '-webkit-box', overflow: 'hidden', '-webkit-line-clamp': numberOfLines }
      : {};
  const align = textAlign === 'auto' ? undefined : textAlign;
  return `<p style="${css({ 'text-align': align, ...lines })}">${runs.join('')}</p>`;
}

const sourceOf = ({ source, src, newSource }: Props): string => {
  const found = source ?? src ?? newSource;
  const [first] = Array.isArray(found) ? found : [found];
  return first?.uri ?? '';
};

function look(props: Props): Record<string, unknown> {
  // A side's own width and colour go before the common ones. A width of 0 leaves the border out,
  // and a missing colour becomes black.
  const borders = sides.map((side) => {
    const width = props[`border${side}Width`] ?? props.borderWidth;
    const shade = colour(props[`border${side}Color`] ?? props.borderColor) ?? '#000';
    return [`border-${side.toLowerCase()}`, width ? `${width}px solid ${shade}` : undefined];
  });
  // The empty corner gives border-radius and has to come first, so that a rule such as
  // border-top-left-radius can override it.
  const corners = ['', 'TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'].map((corner) => [
    `border${corner.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}-radius`,
    length(props[`border${corner}Radius`]),
  ]);
  // The nearest value wins: the side's own, then its direction's, then the common one. With
  // padding 8 and paddingHorizontal 16 the result is 8px 16px 8px 16px, in the order that CSS
  // expects.
  const paddings = sides.map((side) => {
    const across = /Top|Bottom/.test(side) ? props.paddingVertical : props.paddingHorizontal;
    return length(props[`padding${side}`] ?? across ?? props.padding ?? 0);
  });
  return {
    ...Object.fromEntries([...borders, ...corners]),
    padding: paddings.join(' '),
    background: colour(props.backgroundColor),
    'z-index': props.zIndex,
  };
}

/** `addressOf` gives the place where a picture of the app really lies. */
export function draw(phone: Phone, addressOf: (url: string) => string): string {
  const { screen } = phone.model;

  function content(view: View): string {
    if (isText(view)) return text(view, screen.fontScale, phone.boxOf(view)[2]);
    if (/^RNSVGSvgView/.test(view.viewName)) return drawing(view);
    if (isField(view)) {
      const { placeholder, color } = view.props;
      // What has been typed on the phone goes before the text that the app has set. The
      // placeholder, in grey, shows only when both are empty.
      const written = phone.written.get(view.tag) || view.props.text;
      const style = css({
        font: `${fieldLook(view, screen.fontScale).fontSize}px/1.22 Regular`,
        color: written ? colour(color) : '#999',
        height: '100%',
        'align-content': 'center',
      });
      return `<p style="${style}">${escape(written || placeholder || '')}</p>`;
    }
    const [, , , , left, top] = phone.boxOf(view);
    const inner = uppermost(view).map((child) => box(child, left, top));
    if (isPicture(view)) {
      const fit = view.props.contentFit ?? view.props.resizeMode ?? 'cover';
      const source = escape(addressOf(sourceOf(view.props)));
      // The picture goes in before the children, so that they are painted over it. CSS calls the
      // fit fill where the app says stretch.
      inner.unshift(`<img src="${source}" style="object-fit:${fit === 'stretch' ? 'fill' : fit}">`);
    }
    return inner.join('');
  }

  function box(view: View, fromLeft: number, fromTop: number): string {
    if (isAway(view) || isModal(view)) return '';
    const [, , width, height, left, top] = phone.boxOf(view);
    const hides = view.props.overflow === 'hidden' || isScroll(view);
    const style = css({
      left: `${left - fromLeft}px`,
      top: `${top - fromTop}px`,
      width: `${width}px`,
      height: `${height}px`,
      overflow: hides ? 'hidden' : undefined,
      ...look(view.props),
    });
    return `<div style="${style}">${content(view)}</div>`;
  }

  const window = phone.shown[0]?.parent;
  const layers = [phone.roots, window?.children ?? []];
  const drawn = layers.flatMap((views) => views.map((view) => box(view, 0, 0)));
  return `<!doctype html><meta charset="utf-8"><style>${faces.join('')}
    body { margin: 0 }
    div { position: absolute; box-sizing: border-box; isolation: isolate }
    p { margin: 0; white-space: pre-wrap; line-height: 0; -webkit-box-orient: vertical }
    img { position: absolute; width: 100%; height: 100% }
  </style>${drawn.join('')}`;
}
