import { Alert } from 'react-native';

/** The system's own box with a message and one button that closes it. */
// eslint-disable-next-line no-restricted-properties -- the browser has its twin
export const showAlert = (title: string, message?: string): void => Alert.alert(title, message);
