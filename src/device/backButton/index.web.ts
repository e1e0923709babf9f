import type { onBackPress as onPhoneBackPress } from '.';

/** A browser's way back leads through the history, which isn't ours to hold. */
export const onBackPress: typeof onPhoneBackPress = () => () => {};
