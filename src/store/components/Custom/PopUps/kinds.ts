import { colours } from '@/theme/looks';

/** How the two kinds of pop-ups differ in what they look like and are called. */
export const kinds = {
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
    // The disc below it is white.
    cross: colours.text,
  },
};

export type PopUpKind = keyof typeof kinds;
