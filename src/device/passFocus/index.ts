/** Phones have no focus that could get lost with a pressed button. */
export const passFocus = (_to: { focus(): void } | null): void => {};
