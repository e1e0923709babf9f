import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { ConfigError, type ExpoConfig } from 'expo/config';
import { withEntitlementsPlist } from 'expo/config-plugins';

const { version } = JSON.parse(readFileSync(join(__dirname, 'package.json'), 'utf8'));
const [major, minor, patch] = version.split('.').map((part: string) => parseInt(part, 10));
/** The phones' stores take each number once, and an update's has to be higher. Without one of its own 3.4.0 is 30400. */
const buildNumber = Number(
  process.env.NORVANTA_BUILD_NUMBER || major * 10_000 + minor * 100 + patch,
);

const settingsSource = readFileSync(join(__dirname, 'src/device/settings/index.ts'), 'utf8');
/** The settings of src/device/settings, each with the name of the rule that reads it. */
const settingRules = new Map(
  [...settingsSource.matchAll(/\b(NORVANTA_\w+):\s*\w+\(\s*(\w+)/g)].map(([, name, rule]) => [
    name,
    rule,
  ]),
);

/**
 * Everything that differs between deployments comes from the environment of the build. What src/device/settings has a
 * rule for travels into the app, where anybody can read it. All else stays here, such as files and passwords.
 */
const buildSettings = Object.fromEntries(
  Object.entries(process.env).filter(([name]) => settingRules.has(name)),
);

/**
 * How the rules for addresses have them written. The app refuses others too, but by then there is only a white page to
 * see. The rules can't be imported: the toolkit loads no second TypeScript file here.
 */
const forms: Record<string, { pattern: RegExp; example: string }> = {
  address: { pattern: /^https?:\/\/[^\s/?#]+\S*$/i, example: 'https://store.example' },
  secureAddress: { pattern: /^https:\/\/[^\s/?#]+\S*$/i, example: 'https://store.example' },
  socketAddress: { pattern: /^wss:\/\/[^\s/?#]+$/i, example: 'wss://store.example' },
  hostName: { pattern: /^[a-z0-9.-]+$/i, example: 'store.example' },
};
const mistakes = Object.entries(buildSettings).flatMap(([name, value]) => {
  const form = forms[settingRules.get(name)!];
  if (!form || !value) return [];
  const url = value.includes('://') ? value : `https://${value}`;
  if (form.pattern.test(value) && URL.canParse(url)) return [];
  return [`${name} has to be written like ${form.example}`];
});
const highestNumber = 2_100_000_000; // Google Play's
if (!Number.isInteger(buildNumber) || buildNumber < 1 || buildNumber > highestNumber) {
  mistakes.push(`NORVANTA_BUILD_NUMBER has to be a whole number from 1 to ${highestNumber}`);
}
if (mistakes.length > 0) throw new ConfigError(mistakes.join('\n'), 'INVALID_CONFIG');

const { NORVANTA_WEB_STORE, NORVANTA_APPSFLYER_DEV_KEY } = buildSettings;
const hasFirebase = buildSettings.NORVANTA_FIREBASE === 'true';
const readsAdvertisingId = hasFirebase || !!NORVANTA_APPSFLYER_DEV_KEY;

/** Links to these hosts open the app. */
const linkedHosts = NORVANTA_WEB_STORE ? [new URL(NORVANTA_WEB_STORE).hostname] : [];

/** What the paths of the app's screens begin with, but for the checkout's. */
const screens = `
  splash walkthrough home vrumo auth my-account orders plp-search product geo cart order-placed
  tyc aviso_privacy nuestras_tiendas info_legal tyc_vrumo data_privacy derecho_retracto
  reglamento_tarjetaCirel politica_reversionPago info_tdt comunicacion_cliente facturacion_electronica
  linea_marcas comunicacion_proveedores terminos_marketplace frequently_asked_questions pqr
  tyc_generales tyc_nocivos tyc_promociones list payment_methods puntos_cirel order-status know-more-qp
  winners-landing my-promotions qp_events just-for-us my-raffles my-raffles-details my-raffles-winners
  chat_web_frame my_allies redeem-webview`;

/**
 * What Android hands over of the web store's addresses. The system would lead a link to anything else here back to the
 * app, whoever opens it, so all other pages are left to the browser.
 */
const linkedPaths = [
  // A product, as the web store names it.
  { pathPattern: '/.*/p' },
  // Where customers pay, and where their banks lead back to. What lies between is for the web store alone.
  ...['/checkout', '/checkout/orderPlaced'].flatMap((path) => [{ path }, { path: `${path}/` }]),
  ...screens
    .trim()
    .split(/\s+/)
    .flatMap((name) => [{ path: `/${name}` }, { pathPrefix: `/${name}/` }]),
];

// Each vendor's plugin stands beside the native code that react-native.config.js links for it.
const firebasePlugins: ExpoConfig['plugins'] = [
  ['expo-notifications', { icon: './assets/notification-icon.png', color: '#E30613' }],
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/perf',
  '@react-native-firebase/messaging',
];

/** Firebase's code for iPhones comes as frameworks, which these other vendors' can't be. */
const frameworks = {
  useFrameworks: 'static',
  forceStaticLinking: ['react-native-appsflyer', 'storyly-react-native'],
};

/** The version is that of package.json. */
const config: ExpoConfig = {
  name: 'Norvanta',
  slug: 'norvanta',
  scheme: 'movil.norvanta.domicilios',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: '#FFFFFF',
  icon: './assets/icon.png',
  android: {
    package: 'movil.norvanta.domicilios',
    versionCode: buildNumber,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#E30613' },
    googleServicesFile: process.env.NORVANTA_ANDROID_SERVICES_FILE,
    // Another phone can't read the encrypted storage: a restored customer would lack the credentials.
    allowBackup: false,
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      // The Play Store asks why an app has it.
      ...(readsAdvertisingId ? [] : ['com.google.android.gms.permission.AD_ID']),
    ],
    intentFilters: linkedHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: linkedPaths.map((path) => ({ scheme: 'https', host, ...path })),
    })),
  },
  ios: {
    bundleIdentifier: 'movil.norvanta.domicilios',
    buildNumber: String(buildNumber),
    // The system's own words in the app, such as "Pegar", follow it.
    infoPlist: { CFBundleDevelopmentRegion: 'es' },
    // The system alone encrypts what the app sends and keeps. Without a word on it each build waits for an answer.
    config: { usesNonExemptEncryption: false },
    googleServicesFile: process.env.NORVANTA_IOS_SERVICES_FILE,
    ...(linkedHosts.length > 0 && {
      associatedDomains: linkedHosts.map((host) => `applinks:${host}`),
    }),
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          // Apple wants a scene for the app's window. From SDK 58 on the toolkit has it by itself.
          enableSceneSupport: true,
          ...(hasFirebase && frameworks),
        },
      },
    ],
    // Since Android 12 a move to a new phone goes by its rules and not by `allowBackup`: what the app has stored stays.
    ['expo-secure-store', { faceIDPermission: false }],
    './src/device/nativeProjects/withAndroidCode',
    './src/device/nativeProjects/withLooksAsDrawn',
    './src/device/nativeProjects/withOptionalCamera',
    './src/device/nativeProjects/withOwnBackupRule',
    // What the system shows until the app draws its own splash: the same sign on the same red.
    [
      'expo-splash-screen',
      { image: './assets/adaptive-icon.png', imageWidth: 200, backgroundColor: '#E30613' },
    ],
    [
      'expo-tracking-transparency',
      {
        userTrackingPermission:
          'Así sabemos qué anuncios te sirven y dejamos de mostrarte los demás.',
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Con ella buscas un producto por el código de barras de su empaque.',
        microphonePermission:
          'Con él grabas el sonido de los videos que te pide tu banco o un formulario.',
        recordAudioAndroid: false,
      },
    ],
    ...(hasFirebase ? firebasePlugins : []),
    ...(NORVANTA_APPSFLYER_DEV_KEY ? ['react-native-appsflyer'] : []),
  ],
  extra: { buildSettings },
};

/**
 * Push messages come through Firebase alone, but the toolkit asks for them whenever it can show a notice: a free
 * developer account can't sign that.
 */
const withoutPushMessages = (plain: ExpoConfig) =>
  withEntitlementsPlist(plain, (mod) => {
    delete mod.modResults['aps-environment'];
    return mod;
  });

export default hasFirebase ? config : withoutPushMessages(config);
