export const nestedList: object = {};
export const listWithField: object = {};
