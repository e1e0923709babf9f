import type { View } from 'react-native';

/** As a ref: the focus goes on to this view when what had it has given way to it. Phones see to that themselves. */
export const takeFocus = (_view: View | null): void => {};

/** Whether somebody who uses the keyboard alone is in this view. */
export const isKeyboardIn = (_view: object | null | undefined): boolean => false;
