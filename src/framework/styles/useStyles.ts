import { StyleSheet } from 'react-native';

import { systemName } from '@/device/platform';

import type { Sheet } from '../documents';

import { useStyleguide } from './StyleguideProvider';

const variantMark = `.${systemName}`;
const emptySheet: Sheet = StyleSheet.create({});
const created = new WeakMap<Sheet, Sheet>();

/** The sheet of that name with this system's variants merged in; an empty one when there is none. */
export function useStyles(name?: string): Sheet {
  const { styles } = useStyleguide();
  const sheet = name && styles[`styles.${name}`];
  if (!sheet) return emptySheet;
  return created.get(sheet) ?? createSheet(sheet);
}

/** Runs once for each sheet: a variant "box.android" is laid over the style "box" of the sheet itself. */
function createSheet(sheet: Sheet): Sheet {
  for (const variant of Object.keys(sheet)) {
    if (!variant.includes(variantMark)) continue;
    const base = variant.replace(variantMark, '');
    sheet[base] = { ...sheet[base], ...sheet[variant] };
  }
  const result: Sheet = {};
  for (const name of Object.keys(sheet)) createWhenRead(result, name, sheet[name]);
  created.set(sheet, result);
  return result;
}

/** Browsers write each created style into the page, and most screens read few of a sheet's. */
function createWhenRead(sheet: Sheet, name: string, style: object): void {
  const property = { enumerable: true, configurable: true };
  Object.defineProperty(sheet, name, {
    ...property,
    get() {
      const { value } = StyleSheet.create({ value: style });
      Object.defineProperty(sheet, name, { ...property, value });
      return value;
    },
  });
}
