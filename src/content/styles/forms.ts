import { colours, corners, texts, touchSize } from '@/theme/looks';

import { centred } from './shared';

/** Forms of the account: their fields one under the other, and the button that sends them. */
export const forms = {
  'styles.store-form': { container: { gap: 8 } },
  'styles.store-form-submit': {
    wrapper: { marginTop: 8 },
    button: {
      ...centred,
      minHeight: touchSize + 4,
      paddingHorizontal: 24,
      borderRadius: corners.button,
      backgroundColor: colours.action,
    },
    buttonText: { ...texts.sectionTitle, color: '#fff' },
  },
};
