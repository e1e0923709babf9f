import { Linking } from 'react-native';

/** Hands an address to the app that the system has for it. Fails when there is none. */
export const openUrl = async (url: string): Promise<void> => void (await Linking.openURL(url));
