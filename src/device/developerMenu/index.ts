import { DevSettings } from 'react-native';

/** Adds an entry to the menu that a development build opens when the phone is shaken. */
export const onDeveloperRequest = (title: string, _path: string, open: () => void): void =>
  DevSettings.addMenuItem(title, open);
