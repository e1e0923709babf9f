/*
 * Entries for offering a service with a product: the box under a line of the cart, and the sheet
 * in which the customer chooses. Both groups end up in one flat object, kept apart by the ending
 * `ModalOfferings` on the names of the second. In the sheet `sheetPanel` is spread last, so its
 * values win over the padding and gap written before it. The close button's negative margins let
 * its full touch area reach into the space around the header.
 */
import { colours, corners, sheetPanel, texts, touchSize } from '@/theme/looks';

import { button, buttonText } from './noticeBox';
import { centred, checkBox, checkedBox, row, spacedRow } from './shared';

/**
 * The chosen option differs in border colour alone. The width of 1.5 is there in both states, so
 * nothing shifts on selection. Of the 64 in height, 16 go to padding and 3 to the border, which
 * leaves 45 before the content makes the box grow.
 */
const option = {
  ...spacedRow,
  gap: 12,
  minHeight: 64,
  paddingVertical: 8,
  paddingHorizontal: 12,
  borderWidth: 1.5,
  borderColor: colours.line,
  borderRadius: corners.card,
};
/**
 * Shared by the terms and the blue part within them, so both keep the same size and line height.
 */
const terms = { ...texts.secondary, lineHeight: 18 };

/** The offer under a line of the cart. */
const offer = {
  // Higher only for large texts.
  containerOfferings: { minHeight: 100, paddingHorizontal: 16, paddingBottom: 12 },
  rowContainerOfferings: {
    ...spacedRow,
    flexGrow: 1,
    paddingVertical: 8,
    gap: 8,
    paddingLeft: 12,
    paddingRight: 4,
    borderRadius: corners.card,
    backgroundColor: colours.grouped,
  },
  textContainerOfferings: { flex: 1, gap: 4 },
  titleTextOfferings: { ...texts.strong, lineHeight: 18 },
  bodyTextOfferings: { ...texts.secondary, lineHeight: 16 },
  buttonOfferings: { ...centred, width: touchSize, height: touchSize },
  deleteButtonOfferings: { ...centred, width: touchSize, height: touchSize },
};

/** The choice in the sheet that it opens. */
const choice = {
  modalContentModalOfferings: {
    maxHeight: '85%',
    padding: 16,
    paddingTop: 20,
    gap: 16,
    ...sheetPanel,
  },
  modalHeaderModalOfferings: { ...row, alignItems: 'flex-start' },
  textColumnModalOfferings: { flex: 1, gap: 4 },
  modalTitleModalOfferings: { ...texts.screenTitle, lineHeight: 24 },
  ModalOfferings: { ...texts.body, color: colours.quiet },
  modalCloseButtonModalOfferings: {
    ...centred,
    width: touchSize,
    height: touchSize,
    marginTop: -12,
    marginRight: -8,
  },
  modalOptionModalOfferings: option,
  selectedModalOptionModalOfferings: { ...option, borderColor: colours.choice },
  optionContentModalOfferings: { flex: 1, gap: 4 },
  optionTitleModalOfferings: { ...texts.body, lineHeight: 18 },
  optionBodyModalOfferings: texts.sectionTitle,
  checkboxModalOfferings: checkBox,
  selectedCheckboxModalOfferings: { ...checkBox, ...checkedBox },
  textTerandConModalOfferings: terms,
  textBlueTerandConModalOfferings: { ...terms, color: colours.choice },
  modalOptionSendInfoModalOfferings: button,
  modalOptionSendInfoTextModalOfferings: buttonText,
};

/** The looks of the services that a product can be had with, such as its installation. */
export const installations = { ...offer, ...choice };
