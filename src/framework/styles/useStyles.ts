import { systemName } from '@/device/platform';
import { createStyles } from '@/device/styleSheet';

import type { Sheet, Theme } from '../documents';

import { computeClasses } from './computeClasses';
import { useStyleguide } from './StyleguideProvider';

const variantMark = `.${systemName}`;
const emptySheet: Sheet = createStyles({});
const created = new WeakMap<Sheet, Sheet>();

/**
 * The sheet of that name with the theme's values and this system's variants merged in; an empty one when there is none.
 */
export function useStyles(name?: string): Sheet {
  const { styles, theme } = useStyleguide();
  const sheet = name && styles?.[`styles.${name}`];
  if (!sheet) return emptySheet;
  return created.get(sheet) ?? createSheet(sheet, theme);
}

/** Runs once for each sheet: a variant "box.android" is laid over the style "box" of the sheet itself. */
function createSheet(sheet: Sheet, theme: Theme): Sheet {
  computeClasses(sheet, theme);
  for (const variant of Object.keys(sheet)) {
    if (!variant.includes(variantMark)) continue;
    const base = variant.replace(variantMark, '');
    sheet[base] = { ...sheet[base], ...sheet[variant] };
  }
  const result = createStyles(sheet);
  created.set(sheet, result);
  return result;
}
