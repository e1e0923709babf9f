import Constants from 'expo-constants';

/** The NORVANTA_… variables that the build saw; an empty one counts as absent. */
export const builtWith: Record<string, string> = Object.fromEntries(
  Object.entries(
    (Constants.expoConfig?.extra?.buildSettings ?? {}) as Record<string, string>,
  ).filter(([, value]) => value !== ''),
);
