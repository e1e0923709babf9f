import { colours, corners, texts, touchSize } from '@/theme/looks';

/** What styles are most often spread from. */

export const centred = { justifyContent: 'center', alignItems: 'center' };
export const row = { flexDirection: 'row' };
/** A row that keeps its ends apart. */
export const spacedRow = { ...row, justifyContent: 'space-between', alignItems: 'center' };
export const absolute = { position: 'absolute' };

/** The button in the upper corner of what it closes. */
export const closeButton = {
  ...absolute,
  ...centred,
  zIndex: 1,
  top: 4,
  right: 4,
  width: touchSize,
  height: touchSize,
};
/** A small button, or one of several choices. */
export const chip = {
  ...centred,
  minHeight: touchSize,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderColor: colours.choice,
  borderRadius: corners.button,
};
export const chipText = {
  ...texts.secondary,
  fontFamily: '{fonts.primary.bold}',
  color: colours.choice,
};

export const checkBox = {
  ...centred,
  width: 24,
  height: 24,
  borderWidth: 1.5,
  borderColor: colours.quiet,
  borderRadius: 6,
};
export const checkedBox = { borderColor: colours.choice, backgroundColor: colours.choice };
