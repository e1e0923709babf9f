import { StyleSheet } from 'react-native';

/** Gives a record of styles the form in which the system draws with them. */
export const createStyles = <Styles extends Record<string, object>>(styles: Styles): Styles =>
  StyleSheet.create(styles);
