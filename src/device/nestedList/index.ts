/**
 * Lets a list scroll inside another, and take a tap while the keyboard is open. A browser does both by itself,
 * and would take these for attributes.
 */
export const nestedList: object = {
  nestedScrollEnabled: true,
  keyboardShouldPersistTaps: 'handled',
};

/**
 * For a list that holds a field: on an iPhone it makes room for the keyboard and shows what one types. A drag closes the
 * keyboard, which has no key for that there when the text can be long.
 */
export const listWithField: object = {
  automaticallyAdjustKeyboardInsets: true,
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'on-drag',
};
