import {
  colours,
  mainButtonOff,
  mainButtonTextOff,
  sheetPanel,
  texts,
  touchSize,
} from '@/theme/looks';

import { button, buttonText } from './noticeBox';
import { centred, row } from './shared';

/** The last offer before the checkout, for the sheets of the cart's summary. */
export const lastCraving = {
  craving: {
    paddingTop: 12,
    ...sheetPanel,
  },
  cravingHeader: { ...row, alignItems: 'flex-start', paddingLeft: 16, paddingRight: 4 },
  cravingTitles: { flex: 1 },
  cravingTitleRow: { ...row, alignItems: 'center', minHeight: touchSize },
  cravingTitle: { ...texts.screenTitle, flexShrink: 1 },
  cravingSubtitle: { ...texts.body, color: colours.quiet },
  cravingClose: { ...centred, width: touchSize, height: touchSize },
  cravingProducts: { marginTop: 8, justifyContent: 'center' },
  cravingFooter: { paddingTop: 8, paddingHorizontal: 16 },
  cravingButton: button,
  cravingButtonDisabled: { ...button, ...mainButtonOff },
  cravingButtonText: buttonText,
  cravingButtonTextDisabled: { ...buttonText, ...mainButtonTextOff },
};
