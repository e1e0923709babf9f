import { StyleSheet } from 'react-native';

import type { createStyles as onPhone } from './index';

/** Each created style is written into the page, and most screens read few of a sheet's: it is created when first read. */
export const createStyles: typeof onPhone = (styles) => {
  const created = {} as typeof styles;
  for (const name of Object.keys(styles)) createWhenRead(created, name, styles[name]!);
  return created;
};

function createWhenRead(created: object, name: string, style: object): void {
  const property = { enumerable: true, configurable: true };
  Object.defineProperty(created, name, {
    ...property,
    get() {
      const { value } = StyleSheet.create({ value: style });
      Object.defineProperty(created, name, { ...property, value });
      return value;
    },
  });
}
