import { z } from 'zod';

import type { JsonRecord, Theme } from '../documents';

const text = z.union([z.string(), z.number().transform(String)]);
const requiredText = text.pipe(z.string().min(1));
const number = z.union([z.number(), z.string().trim().min(1).transform(Number).pipe(z.number())]);

const colours = z.looseObject({
  light: text.optional(),
  main: requiredText,
  dark: text.optional(),
  contrastText: text.optional(),
});

const textStyle = z
  .looseObject({ fontFamily: text, fontStyle: text, fontDisplay: text, fontWeight: number })
  .partial()
  .optional();
const textStyles = [
  ...['h1', 'h2', 'h3', 'h4', 'h5', 'h6'],
  ...['subtitle1', 'subtitle2', 'subtitle3', 'subtitle4'],
  ...['body1', 'body2', 'button', 'caption', 'overline'],
];

/** Names only what a theme can't do without or must have in one form; everything else passes. */
const themeSchema = z.looseObject({
  spacing: z.array(number).optional(),
  palette: z.looseObject({
    type: requiredText,
    primary: colours,
    secondary: colours,
    error: colours,
    warning: colours,
    info: colours,
    success: colours,
  }),
  typography: z
    .looseObject(Object.fromEntries(textStyles.map((name) => [name, textStyle])))
    .optional(),
});

/** A checked copy of the theme. Throws when a rule of the schema fails. */
export function createTheme(theme: Theme): Theme {
  const checked: JsonRecord = themeSchema.parse(theme);
  return checked as Theme;
}
