export const nestedList: object = {};
