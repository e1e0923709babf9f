import { mainButton, mainButtonText, touchSize } from '@/theme/looks';

import { fields } from './fields';

/** Forms of the account: their fields one under the other, and the button that sends them. */
export const forms = {
  'styles.store-form': { container: {} },
  'styles.store-form-submit': {
    wrapper: { marginTop: 8 },
    error: { ...fields['styles.form-field'].validation, marginBottom: 8 },
    button: { ...mainButton, minHeight: touchSize + 4 },
    buttonText: mainButtonText,
  },
};
