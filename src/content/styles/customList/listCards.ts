/*
 * Styles the screen of the customer's lists: the cards with their buttons, the cards shown while
 * waiting, the foot for adding a list, and what is there when there are no lists. The awaited card
 * is made from the real one, so a new padding or radius reaches both.
 */
import { colours, corners, mainButton, mainButtonText, texts, touchSize } from '@/theme/looks';

import { otherButton, otherButtonText } from '../noticeBox';
import { centred, row } from '../shared';

/**
 * The gap of 16 is tied to `lineCardList`, which is 1 high with margins of -8.5 and so adds 1 - 17
 * = -16. That cancels the second gap it brings: 16 - 16 + 16 is again 16, with the line in the
 * middle. If the gap changes, those margins must become minus half of the gap plus 1.
 */
const card = {
  padding: 12,
  gap: 16,
  borderWidth: 1,
  borderColor: colours.line,
  borderRadius: corners.card,
  backgroundColor: colours.ground,
};
/**
 * Both icon buttons keep this fixed size while `buttonOpenList` takes the rest of the row. Its
 * right margin of 4 adds to the row's gap of 4, so it stands 8 from the first icon, and the icons
 * stand 4 apart.
 */
const iconButton = { ...centred, width: touchSize, height: touchSize };

/** The customer's lists. */
export const listCards = {
  screenLists: { flex: 1, backgroundColor: colours.grouped },
  listsContent: { paddingTop: 16, paddingBottom: 4 },
  middleLists: { ...centred, flex: 1, gap: 12, backgroundColor: colours.ground },
  outdatedLists: {
    paddingVertical: 4,
    paddingHorizontal: 16,
    backgroundColor: colours.ground,
  },

  rowCardList: { paddingHorizontal: 16, paddingBottom: 12 },
  cardList: card,
  awaitedCard: { ...card, height: 150, borderWidth: 0, backgroundColor: colours.awaited },
  headCardList: { ...row, alignItems: 'center', gap: 12 },
  textsCardList: { flex: 1, gap: 4 },
  nameCardList: texts.sectionTitle,
  countCardList: texts.secondary,
  // Takes no room: a card is as high before it is known to be empty.
  lineCardList: { height: 1, marginVertical: -8.5, backgroundColor: colours.line },
  buttonsCardList: { ...row, alignItems: 'center', gap: 4 },
  buttonOpenList: { ...otherButton, flex: 1, marginRight: 4 },
  textButtonOpenList: otherButtonText,
  buttonEditList: iconButton,
  editListIcon: { color: '{palette.gray.800}' },
  buttonDeleteList: iconButton,
  deleteListIcon: { color: '{palette.gray.800}' },

  footLists: { borderTopWidth: 1, borderTopColor: colours.line, backgroundColor: colours.ground },
  addList: { ...row, ...centred, gap: 8, minHeight: touchSize + 8, paddingHorizontal: 16 },
  textAddList: { ...texts.strong, flexShrink: 1, color: colours.choice },

  titleNoLists: texts.screenTitle,
  textNoLists: {
    ...texts.body,
    lineHeight: 20,
    paddingHorizontal: 32,
    textAlign: 'center',
    color: colours.quiet,
  },
  buttonNoLists: { ...mainButton, marginTop: 8 },
  textButtonNoLists: mainButtonText,
};
