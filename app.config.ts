import type { ExpoConfig } from 'expo/config';

/**
 * Everything that differs between deployments comes from the environment of the build: each variable
 * named NORVANTA_… travels into the app, where src/device/settings checks and types it.
 */
const buildSettings = Object.fromEntries(
  Object.entries(process.env).filter(([name]) => name.startsWith('NORVANTA_')),
);

const config: ExpoConfig = {
  name: 'Norvanta',
  slug: 'norvanta',
  version: '3.4.0',
  scheme: 'movil.norvanta.domicilios',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: '#FFFFFF',
  android: { package: 'movil.norvanta.domicilios' },
  ios: { bundleIdentifier: 'movil.norvanta.domicilios' },
  web: { bundler: 'metro', output: 'single' },
  extra: { buildSettings },
};

export default config;
