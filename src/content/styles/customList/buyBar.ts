export const buyBar = {};
