import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** The attribution service's library allows backups, and a build ends when it and the app differ on them. */
const withOwnBackupRule: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['tools:replace'] = 'android:allowBackup';
    return mod;
  });

export default withOwnBackupRule;
