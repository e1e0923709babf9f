import type { PopUpKind } from '@/state/popUps/types';
import { colours } from '@/theme/looks';

interface KindLooks {
  sheet: string;
  title: string;
  /** What a press on its picture does. */
  follow: string;
  /** Colour of the cross that closes it. */
  cross: string;
}

/** How the two kinds of pop-ups differ in what they look like and are called. */
export const kinds: Record<PopUpKind, KindLooks> = {
  promotional: {
    sheet: 'home-popUp-promotional',
    title: 'Promoción',
    follow: 'Ver la promoción',
    cross: colours.ground,
  },
  update: {
    sheet: 'home-popUp-update',
    title: 'Actualización',
    follow: 'Ver la actualización',
    // The cross stands on a white disc.
    cross: colours.text,
  },
};
