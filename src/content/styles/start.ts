import { absolute } from './shared';

export const start = {
  'styles.splash-screen': {
    // The same red as the picture that the system shows before.
    container: { flex: 1, backgroundColor: '{palette.primary.button}' },
    image: { ...absolute, width: '100%', height: '100%' },
  },
};
