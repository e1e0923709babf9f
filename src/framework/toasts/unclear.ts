/** The text for an answer that nobody has a word for, and for want of one. */
export const unclear = 'Ocurrió un error. Por favor, intenta de nuevo.';
