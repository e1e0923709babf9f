import { centred } from './shared';

/** What stands on the screen while something is on its way. */
export const waiting = {
  'styles.loaderWithLogo': {
    container: { ...centred, flex: 1, backgroundColor: '{palette.primary.light}' },
    containerIconAnimated: { alignItems: 'center', gap: 12 },
    containerIcon: centred,
    text: {
      fontFamily: '{fonts.primary.bold}',
      fontSize: '{fontSize[3]}',
      color: '{palette.primary.button}',
    },
  },
  'styles.custom-loading': { container: { ...centred, padding: '{spacing[2]}', gap: 8 } },
};
