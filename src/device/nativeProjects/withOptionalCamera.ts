import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const optional = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/**
 * Google Play takes what a permission is for as something that the app can't do without, and doesn't offer it to devices
 * that lack it. A library may say so too, which is why this replaces it.
 */
const withOptionalCamera: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const others = manifest['uses-feature']?.filter(
      ({ $ }) => !optional.includes($['android:name']!),
    );
    manifest['uses-feature'] = [
      ...(others ?? []),
      ...optional.map((name) => ({
        $: {
          'android:name': name,
          'android:required': 'false' as const,
          'tools:replace': 'android:required',
        },
      })),
    ];
    return mod;
  });

export default withOptionalCamera;
