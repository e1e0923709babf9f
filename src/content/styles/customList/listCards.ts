export const listCards = {};
