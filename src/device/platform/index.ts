import { Platform } from 'react-native';

/**
 * The system whose conventions the app follows. A browser counts as "android": sheets, offsets and
 * cookies are chosen there as on an Android phone.
 */
export const systemName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';
