import { colours } from '@/theme/looks';

import { absolute } from './shared';

/** Pages of the web store inside the app. */
export const webView = {
  'styles.web-view': {
    container: { flex: 1, backgroundColor: colours.ground },
    loadingContainer: { ...absolute, inset: 0, zIndex: 1 },
  },
};
