import { idOf } from '../catalog/idOf';

/** Where a picture lies for a caller who reaches this server at `origin`. */
export const pictureAddress = (name: string, origin: string): string =>
  `${origin}/_pictures/${encodeURIComponent(name)}.svg`;

/** Where a picture of the catalogue lies: as it was uploaded, or in a size, such as "-55-55". */
export const uploadAddress = (name: string, origin: string, size = ''): string =>
  `${origin}/_pictures/arquivos/ids/${idOf(name)}${size}/${encodeURIComponent(name)}.svg`;
