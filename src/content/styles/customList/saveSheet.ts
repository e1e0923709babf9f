export const saveSheet = {};
