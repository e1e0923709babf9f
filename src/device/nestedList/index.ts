/**
 * Lets a list scroll inside another, and take a tap while the keyboard is open. A browser does both by itself,
 * and would take these for attributes.
 */
export const nestedList: object = {
  nestedScrollEnabled: true,
  keyboardShouldPersistTaps: 'handled',
};
