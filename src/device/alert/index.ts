import { Alert } from 'react-native';

/** The system's own box with a message and one button, "OK", that closes it. */
export const showAlert = (title: string, message?: string, onClose?: () => void): void =>
  // eslint-disable-next-line no-restricted-properties -- the browser has its twin
  Alert.alert(title, message, [{ text: 'OK', onPress: onClose }]);
