import assert from 'node:assert/strict';

import type { Phone } from './Phone';
import type { View } from './system/types';
import { textOf } from './texts';
import {
  isAway,
  isField,
  isModal,
  isScroll,
  isText,
  isWebPage,
  outwards,
  uncovered,
  uppermost,
} from './views';

/** What can be read on a phone, and where a finger can reach it. */

export type Words = string | RegExp;

export const texts = (phone: Phone): string[] => phone.shown.map(textOf).filter(Boolean);

/** The routes of the screens that lie uppermost, outer ones first. Those of tabs don't tell theirs. */
export const routesOf = (phone: Phone): string[] =>
  phone.screens.flatMap(({ props }) => props.screenId?.replace(/-[\w-]{21}$/, '') ?? []);

/** Whether there is anything to read, to press or to fill in. */
export const hasContent = (screen: View): boolean =>
  uncovered(screen.children, screen).some(
    (view) =>
      textOf(view).trim() || view.props.accessibilityLabel || isField(view) || isWebPage(view),
  );

export const says = (view: View, words: Words): boolean => {
  const { accessibilityLabel, placeholder } = view.props;
  return [accessibilityLabel, placeholder, textOf(view)].some(
    (text) => text && (words instanceof RegExp ? words.test(text) : text === words),
  );
};

/** Finds a view by its words. A control with this name comes before a mere text. */
export function find(phone: Phone, words: Words): View | undefined {
  const found = phone.shown.filter((view) => says(view, words) && phone.boxOf(view)[2] > 0);
  return found.find((view) => view.props.accessibilityLabel && !isText(view)) ?? found[0];
}

export function expect(phone: Phone, words: Words): View {
  const view = find(phone, words);
  assert.ok(view, `Nothing says ${words} among: ${texts(phone).join(' | ').slice(0, 500)}`);
  return view;
}

export const isAcross = ({ viewName, props }: View): boolean =>
  props.horizontal || /Horizontal/.test(viewName);

const isWithin = (inner: View, outer: View) =>
  [...outwards(inner)].some(({ tag }) => tag === outer.tag);

/** Where one presses a view: in its middle, or beside what stands on it if it fills the screen. */
function placeOn(phone: Phone, view: View): [x: number, y: number] {
  const [x, y] = middleOf(phone, view);
  const { height } = phone.model.screen;
  return phone.boxOf(view)[3] > height * 0.9 ? [x, height / 8] : [x, y];
}

/** The middle of a view on the screen. */
function middleOf(phone: Phone, view: View): [x: number, y: number] {
  const [, , width, height, left, top] = phone.boxOf(view);
  return [left + width / 2, top + height / 2];
}

/** What lies over everything else at a place, as a finger meets it. */
export function viewAt(phone: Phone, x: number, y: number): View | undefined {
  const hit = (view: View): View | undefined => {
    const { props } = view;
    if (isAway(view) || isModal(view) || props.pointerEvents === 'none') return undefined;
    const [, , width, height, left, top] = phone.boxOf(view);
    const slop = { left: 0, right: 0, top: 0, bottom: 0, ...props.hitSlop };
    const isIn =
      x >= left - slop.left &&
      x <= left + width + slop.right &&
      y >= top - slop.top &&
      y <= top + height + slop.bottom;
    if (!isIn && (props.overflow === 'hidden' || isScroll(view))) return undefined;
    if (props.pointerEvents !== 'box-only' && !isText(view)) {
      const inner = hitAny(uppermost(view));
      if (inner) return inner;
    }
    return isIn && props.pointerEvents !== 'box-none' ? view : undefined;
  };
  const height = ({ props }: View) => props.zIndex ?? 0;
  const hitAny = (views: View[]): View | undefined => {
    const fromAbove = [...views].reverse().sort((one, other) => height(other) - height(one));
    for (const view of fromAbove) {
      const found = hit(view);
      if (found) return found;
    }
    return undefined;
  };
  const window = phone.shown[0]?.parent;
  return hitAny(window ? window.children : phone.roots);
}

/** Scrolls until a view lies where a finger can reach it: bars of the app may lie over the ends. */
export function bringIntoView(phone: Phone, view: View): void {
  for (const place of outwards(view.parent)) {
    if (!isScroll(place)) continue;
    const [x, y] = middleOf(phone, view);
    const [, , width, height, left, top] = phone.boxOf(place);
    const [scrolledX, scrolledY] = phone.scrolledBy.get(place.tag) ?? [0, 0];
    const [right, down] = [x - left - width / 2, y - top - height / 2];
    if (isAcross(place)) {
      if (Math.abs(right) > width / 2) phone.scroll(place, scrolledX + right, scrolledY);
    } else if (Math.abs(down) > height / 4) phone.scroll(place, scrolledX, scrolledY + down);
  }
}

/** Where a finger presses a view, and what it meets there. Fails while something else is in its way. */
export function reach(phone: Phone, words: Words): [target: View, x: number, y: number] {
  const { screen, insets } = phone.model;
  const view = expect(phone, words);
  const isOff = [...outwards(view)].some(({ props }) => props.accessibilityState?.disabled);
  assert.ok(!isOff, `${words} can't be pressed yet`);
  const isCalledBusy = [...outwards(view)].some(({ description }) => description === 'ocupado');
  assert.ok(!isCalledBusy, `${words} is called "ocupado"`);
  const [x, y] = placeOn(phone, view);
  const target = viewAt(phone, x, y);
  assert.ok(target, `${words} lies outside of the screen, at ${Math.round(x)}, ${Math.round(y)}`);
  assert.ok(
    isWithin(target, view) || isWithin(view, target),
    `${words} lies under ${target.props.accessibilityLabel ?? (textOf(target) || target.viewName)}`,
  );
  // An iPhone's line to swipe leaves what lies under it to the app.
  const bottom = phone.model.name === 'android' ? insets.bottom : 0;
  assert.ok(
    y > insets.top && y < screen.height - bottom,
    `${words} lies under the system's bar, at ${Math.round(y)} of ${screen.height}`,
  );
  assert.ok(y < phone.keyboard.top, `${words} lies under the keyboard, at ${Math.round(y)}`);
  return [target, x, y];
}
