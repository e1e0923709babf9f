import type { View } from 'react-native';

/** As a ref: the focus goes on to this view when what had it has given way to it. */
export function takeFocus(view: View | null): void {
  if (document.activeElement === document.body) elementOf(view)?.focus({ preventScroll: true });
}

/** Whether somebody who uses the keyboard alone is in this view. */
export const isKeyboardIn = (view: object | null | undefined): boolean =>
  !!elementOf(view)?.querySelector(':focus-visible');

const elementOf = (view: unknown) => view as HTMLElement | null | undefined;
