const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

const noAlert = {
  object: 'Alert',
  property: 'alert',
  message: 'It does nothing in a browser.',
};

/** What Node and browsers have and the types allow, but the phones' script engine lacks. */
const missingOnPhones = {
  methods: ['toSorted', 'formatToParts'],
  services: ['DisplayNames', 'ListFormat', 'RelativeTimeFormat', 'Segmenter', 'supportedValuesOf'],
  globals: ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly'],
};
const message = "The phones' script engine lacks it, or ends the app with it.";

const missingProperties = [
  noAlert,
  ...missingOnPhones.methods.map((property) => ({ property, message })),
  ...missingOnPhones.services.map((property) => ({ object: 'Intl', property, message })),
];

const noCartWriting = {
  object: 'useCartStore',
  property: 'setState',
  message: 'Use or add a function of the cart store: what belongs together must change together.',
};

module.exports = defineConfig([
  globalIgnores(['dist', 'build', 'android', 'ios', 'expo-env.d.ts']),
  expo,
  {
    rules: { 'no-restricted-properties': ['error', noAlert] },
  },
  {
    files: ['index.ts', 'src/**/*.{ts,tsx}'],
    ignores: ['**/*.web.{ts,tsx}'],
    rules: {
      'no-restricted-globals': [
        'error',
        ...missingOnPhones.globals.map((name) => ({ name, message })),
      ],
      'no-restricted-properties': ['error', ...missingProperties, noCartWriting],
      // Sets within the classes of a regular expression.
      'no-restricted-syntax': [
        'error',
        { selector: 'Literal[regex.flags=/v/]', message },
        {
          selector: 'JSXAttribute[name.name="accessibilityLiveRegion"] > Literal',
          message: 'iPhones know no live regions: use LiveText.',
        },
      ],
    },
  },
  {
    // The gallery shows pieces beside a made-up cart, as tests do.
    files: ['src/state/cart/**/*.ts', 'src/gallery/**/*.ts', 'src/**/*.test.{ts,tsx}'],
    rules: { 'no-restricted-properties': ['error', ...missingProperties] },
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
