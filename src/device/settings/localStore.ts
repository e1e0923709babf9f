import Constants from 'expo-constants';

/** The developer's machine, as the phone reached it for the bundle, serves the store too. */
const developerMachine = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';

export const localStoreUrl = `http://${developerMachine}:4000`;
