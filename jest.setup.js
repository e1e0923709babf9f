// On a new machine the first test of a file may wait until what it draws is compiled.
jest.setTimeout(30_000);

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
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: { set: async () => true, clearByName: async () => true, clearAll: async () => true },
}));
jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));
jest.mock('@legendapp/list/react-native', () => ({
  LegendList: require('react-native').FlatList,
}));
