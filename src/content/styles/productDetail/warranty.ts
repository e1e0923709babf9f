import { colours, texts, touchSize } from '@/theme/looks';

import { centred, row } from '../shared';
import { purchase } from './purchase';

/** The extended warranty of an appliance: two options side by side. */
export const warranty = {
  'styles.styles-warranty': {
    GralContainer: { marginVertical: 16, gap: 8 },
    // Looks like the titles of the product's other choices.
    titleWarranty: purchase.titleSkuDisplayName,
    container: { ...row, gap: 8 },
    button: {
      ...centred,
      flex: 1,
      minHeight: touchSize,
      padding: 8,
      borderWidth: 1.5,
      borderColor: colours.quiet,
      borderRadius: 8,
      backgroundColor: colours.ground,
    },
    selected: { borderWidth: 2, borderColor: colours.choice },
    text: { ...texts.body, textAlign: 'center' },
    selectedText: { fontFamily: texts.sectionTitle.fontFamily, color: colours.choice },
  },
};
