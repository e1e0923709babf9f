import regular from '@fontsource/montserrat/files/montserrat-latin-400-normal.woff2';
import medium from '@fontsource/montserrat/files/montserrat-latin-500-normal.woff2';
import semiBold from '@fontsource/montserrat/files/montserrat-latin-600-normal.woff2';
import bold from '@fontsource/montserrat/files/montserrat-latin-700-normal.woff2';
import extraBold from '@fontsource/montserrat/files/montserrat-latin-800-normal.woff2';
import black from '@fontsource/montserrat/files/montserrat-latin-900-normal.woff2';

/** Western letters alone, packed as only browsers read them: a twentieth of the phones' files. */
export const faces = { regular, medium, semiBold, bold, extraBold, black };
