import { colours, corners, shadow, texts, touchSize } from '@/theme/looks';

import { fields } from './fields';
import { button, buttonText, otherButton, otherButtonText } from './noticeBox';
import { absolute, centred } from './shared';

const field = fields['styles.form-field'];

/** The question for a guest's e-mail address, and the form in it. */
export const guestEmail = {
  'styles.validate-guest-email': {
    card: {
      flexGrow: 0,
      borderTopLeftRadius: corners.sheet,
      borderTopRightRadius: corners.sheet,
      backgroundColor: colours.ground,
      boxShadow: shadow,
    },
    content: { flexGrow: 1, paddingTop: 28, paddingHorizontal: 16 },
    close: {
      ...absolute,
      ...centred,
      zIndex: 1,
      top: 4,
      right: 4,
      width: touchSize,
      height: touchSize,
    },
    title: { ...texts.screenTitle, lineHeight: 24, marginBottom: 16, textAlign: 'center' },
    text: { ...texts.body, lineHeight: 22, marginBottom: 28, textAlign: 'center' },

    form: { flexGrow: 1 },
    box: field.inputContainer,
    wrongBox: { borderColor: '{palette.error.main}' },
    input: field.input,
    error: { ...field.validation, marginBottom: 8 },
    button: { ...button, minHeight: touchSize + 4, marginTop: 'auto' },
    buttonText,
    otherButton: { ...otherButton, minHeight: touchSize + 4, marginTop: 12 },
    otherButtonText,
  },
};
