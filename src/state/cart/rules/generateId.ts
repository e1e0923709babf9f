/** A random UUID of version 4. Not for secrets. */
export const generateId = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    (place === 'x' ? randomBelow(16) : 8 + randomBelow(4)).toString(16),
  );

const randomBelow = (limit: number) => Math.floor(Math.random() * limit);
