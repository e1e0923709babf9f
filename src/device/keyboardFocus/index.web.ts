import type { View } from 'react-native';

/** As a ref: the focus goes on to this view when what had it has given way to it. */
export function takeFocus(view: View | null): void {
  if (document.activeElement === document.body) elementOf(view)?.focus({ preventScroll: true });
}

/**
 * Brings the focus of somebody who uses a keyboard to a field: the button that they press is about to go, or to be
 * disabled, and the browser would begin anew at the top. After a tap nothing changes, since the field would open the
 * phone's keyboard.
 */
export function passFocus(to: { focus(): void } | null): void {
  if (document.activeElement?.matches(':focus-visible')) to?.focus();
}

/** Whether somebody who uses the keyboard alone is in this view. */
export const isKeyboardIn = (view: object | null | undefined): boolean =>
  !!elementOf(view)?.querySelector(':focus-visible');

const elementOf = (view: unknown) => view as HTMLElement | null | undefined;
