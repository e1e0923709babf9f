import theme from '.';

/** What components and sheets draw with, so that all screens look drawn by one hand. */

const { palette, fonts, fontSize } = theme;

export const colours = {
  ground: '#FFFFFF',
  /** The ground behind what belongs together. */
  grouped: palette.gray[101],
  /** The one main action of a screen, discounts, and the brand. */
  action: palette.primary.button,
  /** Links, secondary actions and choices. */
  choice: palette.secondary.button,
  text: palette.secondary.dark,
  quiet: palette.gray.C300,
  line: palette.gray.B600,
  /** The grey that stands where content will. */
  awaited: '#E1E9EE',
};

const { bold, medium } = fonts.primary;

/** Texts by their rank. */
export const texts = {
  screenTitle: { fontFamily: bold, fontSize: fontSize[5], color: colours.text },
  sectionTitle: { fontFamily: bold, fontSize: fontSize[4], color: colours.text },
  body: { fontFamily: medium, fontSize: fontSize[3], color: colours.text },
  strong: { fontFamily: bold, fontSize: fontSize[3], color: colours.text },
  secondary: { fontFamily: medium, fontSize: fontSize[2], color: colours.quiet },
};

/** Laid over a sheet that names a weight: Android looks for that beside the family, and draws with its own letters. */
export const boldLetters = { fontFamily: bold, fontWeight: 'normal' } as const;

export const corners = { card: 8, sheet: 16, button: 24 };

/** The least height and width of what can be pressed. */
export const touchSize = 44;

/**
 * Takes a browser's own frame off what has the focus. For fields, whose cursor shows it, and for what nobody presses by
 * the keyboard. A frame of the style that browsers choose would keep a width of its own.
 */
export const frameless = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** The one main action of a screen. */
export const mainButton = {
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: touchSize,
  paddingVertical: 8,
  paddingHorizontal: 24,
  borderRadius: corners.button,
  backgroundColor: colours.action,
} as const;

export const mainButtonText = {
  ...texts.body,
  fontFamily: bold,
  textAlign: 'center',
  color: colours.ground,
} as const;

/** Laid over `mainButton` and its text while there is nothing to do yet. */
export const mainButtonOff = { backgroundColor: colours.line };
export const mainButtonTextOff = { color: colours.quiet };

/** The button in the upper corner of what it closes. */
export const cornerButton = {
  alignSelf: 'flex-end',
  alignItems: 'center',
  justifyContent: 'center',
  width: touchSize,
  height: touchSize,
} as const;

/** The shadow of what floats, such as a sheet. What lies flat has none. */
export const shadow = '0 4px 16px rgba(0, 0, 0, 0.16)';

/** A sheet that opens at the lower edge of a screen. */
export const sheetPanel = {
  borderTopLeftRadius: corners.sheet,
  borderTopRightRadius: corners.sheet,
  backgroundColor: colours.ground,
  boxShadow: shadow,
};

/** A box in the middle of the darkened screen. */
export const noticeBox = {
  alignItems: 'center',
  width: '100%',
  maxWidth: 360,
  gap: 16,
  paddingVertical: 24,
  paddingHorizontal: 20,
  borderRadius: corners.sheet,
  backgroundColor: colours.ground,
} as const;

/** A note in the middle of a screen that has nothing else to show. */
export const noteScreen = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 16,
  paddingHorizontal: 32,
  backgroundColor: colours.ground,
} as const;
