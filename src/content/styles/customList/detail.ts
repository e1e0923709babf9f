import { colours, texts, touchSize } from '@/theme/looks';

import { listCard } from '../productCards';
import { absolute, centred } from '../shared';

/** The products of one list. Their cards are those of all lists, with a button in the upper corner. */
export const detail = {
  ...listCard,
  containerListDetail: { flex: 1, backgroundColor: colours.ground },
  containerMain: { flex: 1, overflow: 'hidden' },
  containerCard: { flexGrow: 1, width: '100%', maxWidth: 160, alignSelf: 'center' },
  flagTopRigth: { ...listCard.flagTopRigth, top: touchSize },
  containerButtonDelete: {
    ...absolute,
    ...centred,
    zIndex: 1,
    top: 0,
    right: 0,
    width: touchSize,
    height: touchSize,
  },
  textUnsold: { ...texts.body, padding: 16, color: colours.quiet, textAlign: 'center' },
  containerRetry: { padding: 16 },
};
