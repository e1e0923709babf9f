import { Platform, ToastAndroid } from 'react-native';

/** Android's own brief notice, which lies over every app. Other systems have none. */
export function showShortNotice(text: string): void {
  if (Platform.OS === 'android') ToastAndroid.show(text, ToastAndroid.SHORT);
}
