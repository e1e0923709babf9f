import type { View } from 'react-native';

// Phones have no focus that could get lost with a pressed button.

/** As a ref: the focus goes on to this view when what had it has given way to it. */
export const takeFocus = (_view: View | null): void => {};

/** Brings the focus of somebody who uses a keyboard to a field, before the button that they press goes. */
export const passFocus = (_to: { focus(): void } | null): void => {};

/** Whether somebody who uses the keyboard alone is in this view. */
export const isKeyboardIn = (_view: object | null | undefined): boolean => false;
