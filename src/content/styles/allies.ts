import { colours, corners, texts } from '@/theme/looks';

import { button, buttonText } from './noticeBox';

export const allies = {
  'styles.my-allies': {
    containerLoading: { flex: 1, backgroundColor: colours.grouped },
    awaitedCard: {
      height: 420,
      marginHorizontal: 16,
      marginBottom: 16,
      borderRadius: corners.card,
      backgroundColor: colours.line,
    },
    imageStyles: { height: undefined, aspectRatio: 2, backgroundColor: colours.grouped },
    logo: { alignSelf: 'center', marginTop: 12 },
    myAlliesDescriptionContainer: { paddingHorizontal: 16 },
    descriptionMyAllies: { ...texts.body, lineHeight: 20 },
    containerButton: { ...button, marginTop: 16, marginHorizontal: 16 },
    buttonText,
  },
};
