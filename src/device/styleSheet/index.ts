import { StyleSheet } from 'react-native';

/** Gives a record of styles the form in which the system draws with them. */
export const createStyles = <Styles extends Record<string, object>>(styles: Styles): Styles => {
  const ours = Object.entries(styles).map(([name, style]) => [name, withOneWeight(style)]);
  return StyleSheet.create(Object.fromEntries(ours));
};

/**
 * Each family of ours is one weight, which its name says. Beside another one Android looks for a second file, and draws
 * with its own letters.
 */
function withOneWeight(style: { fontFamily?: string; fontWeight?: unknown }): object {
  if (!style.fontFamily) return style;
  const { fontWeight: _, ...others } = style;
  return others;
}
