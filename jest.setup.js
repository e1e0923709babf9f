// Its second for what is still to come is too short for a busy machine.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 30_000 });
  return library;
});
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('expo-secure-store', () => {
  const texts = new Map();
  return {
    getItemAsync: async (key) => texts.get(key) ?? null,
    setItemAsync: async (key, text) => void texts.set(key, text),
    deleteItemAsync: async (key) => void texts.delete(key),
  };
});
// Each run would print its warning that Expo Go has no push messages.
jest.mock('expo-notifications/build/warnOfExpoGoPushUsage', () => ({
  warnOfExpoGoPushUsage() {},
}));
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: {
    getCookieHeader: async () => '',
    set: async () => true,
    clearByName: async () => true,
    clearAllStores: async () => true,
  },
}));
// Windows open at once, also beside each other, unless a test has them take their turns.
jest.mock('./src/device/modal/movingTime', () => ({ movingTime: 0 }));
jest.mock('./src/device/modal/LateTaps', () => ({ LateTaps: () => null }));
// What is said comes a moment later, when most tests are over.
jest.mock('./src/device/speech/speak', () => ({ speak: () => () => {} }));
// A phone without edges, unless a test gives it some.
jest.mock('react-native-safe-area-context', () => {
  const library = jest.requireActual('react-native-safe-area-context');
  const { createElement, use } = require('react');
  const none = { top: 0, bottom: 0, left: 0, right: 0 };
  const useSafeAreaInsets = () => use(library.SafeAreaInsetsContext) ?? none;
  return {
    ...library,
    useSafeAreaInsets,
    // Windows have the same edges.
    SafeAreaProvider: (props) =>
      createElement(library.SafeAreaProvider, {
        initialSafeAreaInsets: useSafeAreaInsets(),
        ...props,
      }),
  };
});
jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));
jest.mock('@legendapp/list/react-native', () => ({
  LegendList: (props) =>
    require('react').createElement(require('react-native').FlatList, {
      ...props,
      renderItem: (row) => props.renderItem({ ...row, data: props.data }),
    }),
}));
