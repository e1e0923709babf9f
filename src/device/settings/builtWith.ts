import Constants from 'expo-constants';

/** The settings that the build was given, as texts; an empty one counts as absent. */
export const builtWith: Record<string, string> = Object.fromEntries(
  Object.entries(
    (Constants.expoConfig?.extra?.buildSettings ?? {}) as Record<string, string>,
  ).filter(([, value]) => value !== ''),
);
