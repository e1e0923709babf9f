import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/**
 * React Native measures a text by the widths of its letters. From Android 15 on the system breaks lines by their ink,
 * which can be wider: "Jamundí" would lose its end.
 */
const withTextAsMeasured: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    mod.modResults = assignStylesValue(mod.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return mod;
  });

export default withTextAsMeasured;
