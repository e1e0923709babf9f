/** Begins each word alone with a capital: "NORTE DE SANTANDER" becomes "Norte De Santander". */
export const capitalizeWords = (text: string): string =>
  text
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
