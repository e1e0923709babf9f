const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

module.exports = defineConfig([
  globalIgnores(['dist', 'build', 'android', 'ios', 'expo-env.d.ts']),
  expo,
  {
    rules: {
      'no-restricted-properties': [
        'error',
        { object: 'Alert', property: 'alert', message: 'It does nothing in a browser.' },
      ],
    },
  },
  { files: ['jest.setup.js'], languageOptions: { globals: { jest: 'readonly' } } },
  {
    // What differs between phones and browser stands in src/device; nobody else asks.
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/device/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: [
                'Platform',
                'AppState',
                'BackHandler',
                'Linking',
                'Modal',
                'NativeModules',
                'Alert',
              ],
              message: 'Use its folder in src/device.',
            },
          ],
          patterns: [
            {
              group: [
                '@react-native-firebase/*',
                '@react-native-community/netinfo',
                '@react-native-async-storage/*',
                'expo-*',
                'react-native-appsflyer',
                'react-native-svg',
              ],
              message: 'Use its folder in src/device.',
            },
          ],
        },
      ],
    },
  },
]);
