import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { join } from 'node:path';
import { test } from 'node:test';
import { promisify } from 'node:util';

/** What the generated native projects ask of the systems, in a build with these settings. */
async function requestsOf(settings: Record<string, string>) {
  const { stdout } = await promisify(execFile)(
    join('node_modules', '.bin', 'expo'),
    ['config', '--type', 'introspect', '--json'],
    { env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings } },
  );
  const { ios, android } = JSON.parse(stdout)._internal.modResults;
  const permissions: { $: Record<string, string> }[] = android.manifest.manifest['uses-permission'];
  return [
    ...Object.keys(ios.entitlements),
    ...permissions.flatMap(({ $ }) => ($['tools:node'] === 'remove' ? [] : $['android:name'])),
  ];
}

const always = ['INTERNET', 'VIBRATE', 'CAMERA'].map((name) => `android.permission.${name}`);
const advertisingId = 'com.google.android.gms.permission.AD_ID';

for (const [build, settings, more] of [
  ['without settings', {}, []],
  [
    'whose links open the app',
    { NORVANTA_WEB_STORE: 'https://norvanta.example' },
    ['com.apple.developer.associated-domains'],
  ],
  ['with push messages', { NORVANTA_FIREBASE: 'true' }, ['aps-environment', advertisingId]],
  ['with attribution', { NORVANTA_APPSFLYER_DEV_KEY: 'abcdefghijklmnopqrstuv' }, [advertisingId]],
] as const) {
  test(`a build ${build} asks the systems for nothing else than it uses`, async () => {
    assert.deepEqual((await requestsOf(settings)).sort(), [...always, ...more].sort());
  });
}
