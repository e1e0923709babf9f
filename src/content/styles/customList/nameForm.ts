export const nameForm = {};
