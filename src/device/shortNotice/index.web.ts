/** Browsers have no such notice. */
export const showShortNotice = (_text: string): void => {};
