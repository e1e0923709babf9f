import type { JsonRecord, Theme } from '../documents';
import { isRecord } from '../utilities/isRecord';

const colourGroups = ['primary', 'secondary', 'error', 'warning', 'info', 'success'];

/** Documents may write numbers as texts, and the other way round. */
function toNumber(value: unknown, name: string): number {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof number === 'number' && !Number.isNaN(number)) return number;
  throw new Error(`The theme's ${name} is no number`);
}

function toText(value: unknown, name: string): string {
  if (typeof value === 'number' || (typeof value === 'string' && value)) return String(value);
  throw new Error(`The theme lacks its ${name}`);
}

/**
 * A checked copy of the theme: it has what the app can't do without, in the form in which styles need it.
 * Everything else passes. Throws when something is missing.
 */
export function createTheme({ palette, spacing, typography, ...theme }: Theme): Theme {
  const groups = colourGroups.map((group) => {
    const colours = palette?.[group];
    return [group, { ...colours, main: toText(colours?.main, `colour "${group}.main"`) }];
  });
  return {
    ...theme,
    palette: {
      ...palette,
      type: toText(palette?.type, 'variant'),
      ...Object.fromEntries(groups),
    },
    spacing: spacing?.map((step) => toNumber(step, 'spacing')),
    ...(typography && { typography: mapRecord(typography, withWeightAsNumber) }),
  };
}

const mapRecord = (record: JsonRecord, change: (value: unknown) => unknown): JsonRecord =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

const withWeightAsNumber = (style: unknown) =>
  isRecord(style) && style.fontWeight !== undefined
    ? { ...style, fontWeight: toNumber(style.fontWeight, 'font weight') }
    : style;
