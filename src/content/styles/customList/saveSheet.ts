/*
 * Styles the steps of saving a product into a list: choosing a list, having none yet, and the
 * message after saving. `rowsRoom` and `withoutLists` both have `flex: 1`, so either takes the
 * height that the head and the foot leave. The box has a width of 100% up to 400 inside a padding
 * of 16: a window 360 wide gives a box of 328, one of 600 gives 400. The error line is taken from
 * the form fields, so a change to their error look shows here too.
 */
import {
  colours,
  corners,
  mainButton,
  mainButtonText,
  sheetPanel,
  texts,
  touchSize,
} from '@/theme/looks';

import { fields } from '../fields';
import { centred, closeButton, row, spacedRow } from '../shared';

const link = { ...texts.strong, color: colours.choice };

/**
 * The transparent border holds the place of the coloured one: `rowListChosen` changes just the
 * colour, so a row doesn't grow or move its text when it is chosen. It has to be laid over this
 * style, as it has no width of its own. `awaitedList` copies the row too, so waiting rows have the
 * same minimum height and margins as real ones.
 */
const rowList = {
  ...spacedRow,
  gap: 12,
  minHeight: touchSize + 8,
  marginBottom: 8,
  paddingHorizontal: 16,
  borderWidth: 1.5,
  borderColor: 'transparent',
  borderRadius: corners.card,
  backgroundColor: colours.grouped,
};

/**
 * The sheet that saves a product into a list: the customer's lists at the lower edge, all else in a box in the middle.
 */
export const saveSheet = {
  listsSheet: sheetPanel,
  roomAroundBox: { justifyContent: 'center', padding: 16 },
  boxSave: {
    flexGrow: 0,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 400,
    borderRadius: corners.sheet,
    backgroundColor: colours.ground,
  },
  boxSaveContent: { padding: 16 },
  closeSave: closeButton,

  headSave: { gap: 4, paddingTop: 16, paddingBottom: 12, paddingLeft: 16, paddingRight: 56 },
  titleSave: texts.screenTitle,
  textSave: { ...texts.body, lineHeight: 20, color: colours.quiet },

  rowsRoom: { flex: 1, paddingHorizontal: 16 },
  rowList,
  rowListChosen: { borderColor: '#175BA5' },
  nameList: { ...texts.body, flexShrink: 1 },
  markList: {
    ...centred,
    width: 24,
    height: 24,
    borderWidth: 1.5,
    borderColor: colours.quiet,
    borderRadius: 12,
    backgroundColor: colours.ground,
  },
  markListChosen: { borderColor: '#175BA5' },
  awaitedList: { ...rowList, backgroundColor: colours.awaited },
  buttonNewList: { ...row, alignItems: 'center', gap: 8, minHeight: touchSize + 4 },
  iconAddNewList: { color: colours.choice },
  textNewList: link,

  staleLists: { paddingHorizontal: 16, paddingBottom: 8 },

  withoutLists: { ...centred, flex: 1, gap: 16 },
  titleWithoutLists: { ...texts.sectionTitle, textAlign: 'center' },

  footSave: { paddingTop: 4, paddingHorizontal: 16, paddingBottom: 8 },
  buttonSave: mainButton,
  textButtonSave: mainButtonText,
  problemSave: { ...fields['styles.form-field'].validation, textAlign: 'center' },

  congrats: { alignItems: 'center', gap: 12, paddingTop: 20 },
  titleCongrats: { ...texts.screenTitle, textAlign: 'center' },
  textCongrats: { ...texts.body, lineHeight: 20, textAlign: 'center', color: colours.quiet },
};
