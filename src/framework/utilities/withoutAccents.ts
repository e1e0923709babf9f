/** A text without its accents, "Café" as "cafe": names are compared and sorted into links this way. */
export const withoutAccents = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();
