import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** What the app's manifest says of backups. A build would end if one of them were missing there. */
const rules = ['android:allowBackup', 'android:dataExtractionRules', 'android:fullBackupContent'];

/** The attribution service's library has rules of its own, and a build ends when it and the app differ on them. */
const withOwnBackupRule: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['tools:replace'] = rules.join();
    return mod;
  });

export default withOwnBackupRule;
