/*
 * Styles the form fields: text boxes, one-time codes, pickers, dates, and the button for sending a
 * code again. One `field` object holds the parts for all kinds, and the material sheet copies it
 * and replaces three entries. Other style files read `validation` from the `styles.form-field`
 * sheet by its key, so renaming either breaks them.
 */
import { colours, corners, frameless, texts, touchSize } from '@/theme/looks';

import { absolute, centred, row, spacedRow } from './shared';

/**
 * The minimum height of `touchSize + 4` includes the border of 1 above and below, which leaves
 * `touchSize + 2` inside, just what `containerPlaceholderBox` asks for. `containerIcon` repeats
 * the full height from the lower edge to centre its icon on the box, so the three must change
 * together.
 */
const box = {
  ...row,
  alignItems: 'center',
  minHeight: touchSize + 4,
  borderWidth: 1,
  borderColor: colours.line,
  borderRadius: corners.card,
  backgroundColor: colours.ground,
};
/**
 * Keeps room for one line even without an error, so that the fields below don't jump when one
 * appears. Margins of 4 and 6 and the height of 18 make 28, the same as the lower margin of
 * `containerPicker`.
 */
const wrong = {
  ...texts.secondary,
  color: '{palette.secondary.red}',
  minHeight: 18,
  marginTop: 4,
  marginBottom: 6,
};

/**
 * The row of boxes has no gap and spreads out what width is left, so the boxes must fit by
 * themselves. Six of them take 288 here, 264 in the small size and 240 in the zoomed one; in a row
 * of 328, the first leaves 40, or 8 between neighbours.
 */
const codeBox = {
  ...centred,
  width: 48,
  height: 52,
  borderWidth: 1,
  borderColor: colours.line,
  borderRadius: corners.card,
  backgroundColor: colours.ground,
};
const smallCodeBox = { ...codeBox, width: 44, height: 48 };
const zoomedCodeBox = { ...codeBox, width: 40, height: 46 };
/**
 * The thicker border grows inwards, since width and height include it: a focused box stays 48 wide
 * and its inside goes from 46 to 44, so its neighbours don't move.
 */
const focused = { borderWidth: 2, borderColor: colours.choice };

/** The label, the box and what stands in it, for every kind of field. */
const field = {
  container: {},
  placeholder: { ...texts.body, marginBottom: 6 },
  inputContainer: box,
  input: {
    ...texts.body,
    flex: 1,
    // Else a browser keeps room for twenty letters, and a password's eye is pushed out of its box by large ones.
    minWidth: 0,
    paddingVertical: 12,
    paddingHorizontal: 12,
    ...frameless,
  },
  validation: wrong,

  flag: { fontSize: '{fontSize[5]}', marginLeft: 12, marginRight: 6 },
  code: { ...texts.body, marginRight: 4 },

  OTPInputContainer: {},
  SplitOTPBoxesContainer: { ...row, justifyContent: 'space-between' },
  SplitBoxes: codeBox,
  SplitBoxesFocused: { ...codeBox, ...focused },
  SplitBoxesSmall: smallCodeBox,
  SplitBoxesFocusedSmall: { ...smallCodeBox, ...focused },
  SplitBoxesZoom: zoomedCodeBox,
  SplitBoxesFocusedZoom: { ...zoomedCodeBox, ...focused },
  SplitBoxText: { ...texts.screenTitle, textAlign: 'center' },

  // As high as its options, in a browser too.
  listStyle: { flex: 0, flexBasis: 'auto' },
  placeholderStyle: { ...texts.body, marginBottom: 6 },
  itemContainer: { gap: 12, paddingVertical: 6 },
  itemTitle: texts.body,
  itemDescription: texts.secondary,
  isSelectedStyle: { backgroundColor: colours.choice },
  circleCheck: { stroke: '#fff' },

  // The room that other fields have below them for their errors.
  containerPicker: { marginBottom: 28 },
  containerIcon: { ...absolute, ...centred, right: 16, bottom: 0, height: touchSize + 4 },

  containerPlaceholderBox: { ...spacedRow, minHeight: touchSize + 2, paddingHorizontal: 12 },
  inputWithDate: texts.body,
  inputWithoutDate: { ...texts.body, color: colours.quiet },
  errorText: wrong,
};

/**
 * In the material sheet the label stands inside the box, above the input, so the box becomes a
 * column. `flex: undefined` takes away the `flex: 1` that comes with `field.input`, which would
 * act on height there. `tabular-nums` gives the counter digits of equal width, so the number
 * doesn't shift as it runs.
 */
export const fields = {
  'styles.form-field': field,
  'styles.form-field-material': {
    ...field,
    inputContainer: { ...box, flexDirection: 'column', alignItems: 'stretch', paddingTop: 8 },
    placeholder: { ...texts.secondary, paddingHorizontal: 12 },
    input: { ...field.input, flex: undefined, paddingTop: 2, paddingBottom: 10 },
  },
  'styles.form-select': {
    button: {
      ...spacedRow,
      minHeight: touchSize + 4,
      paddingHorizontal: 16,
      borderRadius: corners.card,
      backgroundColor: colours.choice,
    },
    placeholder: { ...texts.body, color: '#fff' },
    arrowContainer: {},
  },
  'styles.default-input-with-icon': {
    withPasswordInputContainerStyles: {},
    withPasswordInput: {},
    InputIconContainer: { ...centred, width: 32, height: 32, marginLeft: 8, borderRadius: 8 },
    passwordEyeContainer: { ...centred, width: touchSize, height: touchSize },
  },
  'styles.resend-code': {
    container: { gap: 4, alignItems: 'center' },
    counterTextTitle: { ...texts.body, textAlign: 'center' },
    counterWrapper: { ...row, gap: 4, alignItems: 'center', minHeight: touchSize },
    counterNumber: { ...texts.sectionTitle, fontVariant: ['tabular-nums'] },
    counterDescription: texts.body,
    resendWrapper: { gap: 4, alignItems: 'center' },
    resendTextTitle: { ...texts.body, textAlign: 'center' },
    resendPressableText: {
      ...texts.strong,
      color: colours.choice,
    },
  },
};
