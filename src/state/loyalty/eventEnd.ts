/** Says of an event that is over when it ended: "Finalizó el 5 de mayo, 2025" of "Hasta 5 de mayo 2025". */
export const eventEnd = (validity = ''): string =>
  validity
    .split(' ')
    .map((word, index) => (index === 3 ? `${word},` : word))
    .join(' ')
    .replace('Hasta', 'Finalizó el');
