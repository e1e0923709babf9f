import { Platform } from 'react-native';

/**
 * Whether something with this label can tell that it is busy. Android adds that to what it calls the thing, and takes
 * it away only by calling it something else: one that is read by its text would be busy for ever.
 */
export const canTellBusy = (label: string | undefined): boolean =>
  Platform.OS !== 'android' || !!label;
