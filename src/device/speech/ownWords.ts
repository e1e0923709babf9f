/** Props of a text whose `accessibilityLabel` is read instead of it. Phones need none. */
export const ownWords: { role?: 'img' } = {};
