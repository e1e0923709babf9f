/** What customers read of a failure whose reason nobody knows. */
export const unclear = 'Ocurrió un error. Por favor, intenta de nuevo.';
