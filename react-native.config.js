/**
 * The vendors' native code is linked only into builds that bring its settings; src/device doesn't call it
 * in others.
 */
const firebase = ['app', 'analytics', 'crashlytics', 'messaging', 'perf'].map(
  (name) => `@react-native-firebase/${name}`,
);
const leftOut = [
  ...(process.env.NORVANTA_FIREBASE === 'true' ? [] : firebase),
  ...(process.env.NORVANTA_APPSFLYER_DEV_KEY ? [] : ['react-native-appsflyer']),
  ...(process.env.NORVANTA_STORIES_TOKEN ? [] : ['storyly-react-native']),
];

module.exports = {
  dependencies: Object.fromEntries(
    leftOut.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};
