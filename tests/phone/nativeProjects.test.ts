import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { ExportedConfig } from 'expo/config-plugins';

import withAndroidCode from '../../src/device/nativeProjects/withAndroidCode';
import { entriesOf } from '../content/entriesOf';
import { importContent } from '../journeys/importContent';
import { androidFile } from './androidProject';
import { configure } from './configure';

/** What the native projects are generated with. */
const generate = async (settings: Record<string, string>) =>
  (await configure(settings))._internal.modResults;

/** The entitlements and permissions that the generated native projects ask for. */
async function requestsOf(settings: Record<string, string>) {
  const { ios, android } = await generate(settings);
  const permissions: { $: Record<string, string> }[] = android.manifest.manifest['uses-permission'];
  return [
    ...Object.keys(ios.entitlements),
    ...permissions.flatMap(({ $ }) => ($['tools:node'] === 'remove' ? [] : $['android:name'])),
  ];
}

const always = ['INTERNET', 'VIBRATE', 'CAMERA'].map((name) => `android.permission.${name}`);
const advertisingId = 'com.google.android.gms.permission.AD_ID';
const attributionKey = 'abcdefghijklmnopqrstuv';

for (const [build, settings, more] of [
  ['without settings', {}, []],
  [
    'whose links open the app',
    { NORVANTA_WEB_STORE: 'https://norvanta.example' },
    ['com.apple.developer.associated-domains'],
  ],
  ['with push messages', { NORVANTA_FIREBASE: 'true' }, ['aps-environment', advertisingId]],
  ['with attribution', { NORVANTA_APPSFLYER_DEV_KEY: attributionKey }, [advertisingId]],
] as const) {
  test(`a build ${build} asks the systems for nothing else than it uses`, async () => {
    assert.deepEqual((await requestsOf(settings)).sort(), [...always, ...more].sort());
  });
}

test('Android hands over what leads to something in the app, and leaves the store its other pages', async () => {
  const host = 'norvanta.example';
  const { android } = await generate({
    NORVANTA_WEB_STORE: `https://${host}`,
    NORVANTA_SHORT_LINK_HOST: 'go.example',
  });
  const [{ activity }] = android.manifest.manifest.application;
  type Data = { $: Record<string, string> }[];
  const filters: { data?: Data }[] = activity[0]['intent-filter'];
  const claims = filters.flatMap(({ data = [] }) => data.map(({ $ }) => $));
  const ownClaims = claims.filter((claim) => claim['android:host'] === host);
  const isHandedOver = (path: string) =>
    ownClaims.some(
      (claim) =>
        claim['android:path'] === path ||
        path.startsWith(claim['android:pathPrefix'] ?? '?') ||
        new RegExp(`^${claim['android:pathPattern'] ?? '(?!)'}$`).test(path),
    );

  const { routes } = await importContent('routes', `https://${host}`);
  const links = entriesOf(routes).map(({ link }) => link);
  const pages = ['/panela-x-500-g/p', '/checkout/orderPlaced/', '/checkout/'];
  assert.deepEqual(
    [...links, ...pages].filter((path) => !isHandedOver(path)),
    [],
  );
  const others = ['/', '/supermercado/despensa', '/13361', '/productos-frescos', '/checkout/pse/1'];
  assert.deepEqual(others.filter(isHandedOver), []);
  // Where a short link leads, only the service's own page knows.
  assert.ok(!claims.some((claim) => claim['android:host'] === 'go.example'));
});

test('an iPhone is told the app’s language, and what it would end the app without', async () => {
  const { ios } = await generate({});
  assert.equal(ios.infoPlist.CFBundleDevelopmentRegion, 'es');
  assert.ok(ios.infoPlist.UIApplicationSceneManifest);
  assert.ok(ios.infoPlist.NSMicrophoneUsageDescription);
});

test('Google Play also offers the app to devices whose camera is missing or simple', async () => {
  const { android } = await generate({});
  const features: { $: Record<string, string> }[] = android.manifest.manifest['uses-feature'];
  assert.deepEqual(
    features.map(({ $ }) => [$['android:name'], $['android:required'], $['tools:replace']]),
    ['camera', 'camera.autofocus'].map((name) => [
      `android.hardware.${name}`,
      'false',
      'android:required',
    ]),
  );
});

test('Android darkens no ground under the texts, and breaks no line where the app hasn’t', async () => {
  const theme = await androidFile('app/src/main/res/values/styles.xml');
  assert.match(theme, /"android:forceDarkAllowed" tools:targetApi="29">false</);
  assert.match(theme, /"android:useBoundsForWidth" tools:targetApi="35">false</);
});

test('a new Android phone gets nothing that the app has stored, whatever a library says of backups', async () => {
  const { android } = await generate({ NORVANTA_APPSFLYER_DEV_KEY: attributionKey });
  const [{ $: application }] = android.manifest.manifest.application;
  const rules = {
    'android:allowBackup': 'false',
    'android:dataExtractionRules': '@xml/secure_store_data_extraction_rules',
    'android:fullBackupContent': '@xml/secure_store_backup_rules',
  };
  assert.deepEqual({ ...application, ...rules }, application);
  // A build ends when it is to replace what the app's own manifest lacks.
  assert.deepEqual(application['tools:replace'].split(','), Object.keys(rules));
});

test('of the variables that only the build needs, none travels into the app', async () => {
  const settings = { NORVANTA_TRADING_NAME: 'Norvanta', NORVANTA_APP_STORE_ID: '7' };
  const { extra } = await configure({ ...settings, NORVANTA_KEYSTORE_PASSWORD: 'secreto' });
  assert.deepEqual(extra.buildSettings, settings);
});

test('both systems get the number that the build is given, or the version as one', async () => {
  const numbers = async (settings: Record<string, string>) => {
    const { android, ios } = await configure(settings);
    return [android.versionCode, ios.buildNumber];
  };
  const { version } = await configure();
  const [major, ...others] = version.split('.');
  const number = major + others.map((part: string) => part.padStart(2, '0')).join('');
  assert.deepEqual(await numbers({}), [Number(number), number]);
  const highest = '2100000000';
  assert.deepEqual(await numbers({ NORVANTA_BUILD_NUMBER: highest }), [Number(highest), highest]);
  for (const wrong of ['3.4.1', '2100000001']) {
    await assert.rejects(numbers({ NORVANTA_BUILD_NUMBER: wrong }), /NORVANTA_BUILD_NUMBER has to/);
  }
});

test('a build ends when addresses are written wrongly, and names them', async () => {
  const wrong = {
    NORVANTA_DOMAIN: 'account.example',
    NORVANTA_WEB_STORE: 'https://la tienda.example',
    NORVANTA_PORTAL: 'https://portal.example:99999',
    NORVANTA_COURIER_HOST: 'http://courier.example',
    NORVANTA_CHAT_HOST: 'https://assistant.example',
    NORVANTA_SHORT_LINK_HOST: 'https://go.example',
    NORVANTA_STOREFRONT_HOST: 'shop.example/co',
  };
  const right = {
    NORVANTA_IDENTITY_HOST: 'http://localhost:4000/v1/api/identityprovider/',
    NORVANTA_SECOND_WEB_STORE: '',
    NORVANTA_STORE_NAME: 'store.example',
  };
  await assert.rejects(configure({ ...right, ...wrong }), ({ stderr }) => {
    assert.deepEqual(stderr.match(/NORVANTA_\w+/g).sort(), Object.keys(wrong).sort());
    return true;
  });
  await configure({
    ...right,
    NORVANTA_CHAT_HOST: 'wss://assistant.example',
    NORVANTA_SHORT_LINK_HOST: 'go.example',
  });
});

const androidCode = 'app/src/main/java/movil/norvanta/domicilios';

test("Android's HTTP client sends no change again by itself, from the first request on", async () => {
  const application = await androidFile(`${androidCode}/MainApplication.kt`);
  assert.match(application, /^ *SendChangesOnce\.install\(\)$[^]*^ *loadReactNative\(this\)$/m);
  const client = await androidFile(`${androidCode}/SendChangesOnce.java`);
  assert.match(client, /^final class SendChangesOnce /m);
});

test('on Android neither an early return nor a second finger puts the app out of use', async () => {
  const activity = await androidFile(`${androidCode}/MainActivity.kt`);
  const [, members] = activity.split(/^class MainActivity .*$/m);
  assert.match(members!, /^ {2}override fun onRestart\(\)/m);
  assert.match(members!, /^ {2}override fun dispatchTouchEvent\(/m);
});

test("Android's activity keeps the newest link, and drops an old one before the app can ask for it", async () => {
  const activity = await androidFile(`${androidCode}/MainActivity.kt`);
  assert.match(activity, /^ {2}override fun onNewIntent\(.*\n {4}setIntent\(intent\)$/m);
  assert.match(activity, /^ {2}override fun onDestroy\(.*\n {4}intent = /m);
  const [, start] = activity.split(/^ {2}override fun onCreate\(.*$/m);
  assert.match(
    start!,
    /^ {6}intent = .*\n {4}\}\n.*@generated end.*\n {4}super\.onCreate\(null\)$/m,
  );
});

test('an Android build ends when it has no place for the code that the app adds', async () => {
  const { mods }: ExportedConfig = withAndroidCode({ name: 'Norvanta', slug: 'norvanta' });
  for (const name of ['mainApplication', 'mainActivity'] as const) {
    const file = { path: 'Main.kt', contents: 'class Main {\n}\n', language: 'kt' };
    const build = async () => mods!.android![name]!({ modRequest: {}, modResults: file } as never);
    await assert.rejects(build, /finds no place for .* Main\.kt/);
  }
});
