import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * Google Play takes what a permission is for as something that the app can't do without, and offers it to no device that
 * lacks it.
 */
const withOptionalCamera: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus'].map((name) => ({
      $: {
        'android:name': `android.hardware.${name}`,
        'android:required': 'false',
        'tools:replace': 'android:required',
      },
    }));
    return mod;
  });

export default withOptionalCamera;
