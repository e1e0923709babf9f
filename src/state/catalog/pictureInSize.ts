/** Where the platform keeps a picture, and the size in which it delivers it, if the address names one. */
const place = /^([^?#]*\/arquivos\/ids\/\d+)(-\d+-\d+)?(?=\/[^/?#]+)/;

/** The address of a picture in a square of so many pixels; as it is where the platform doesn't make sizes. */
export const pictureInSize = (address: string, pixels: number): string =>
  address.replace(place, `$1-${pixels}-${pixels}`);
