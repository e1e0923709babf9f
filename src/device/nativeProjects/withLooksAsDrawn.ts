import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/** What Android would otherwise change by itself in how the app looks. */
const refused = [
  // React Native measures a text by the widths of its letters. From Android 15 on the system breaks lines by their ink,
  // which can be wider: "Jamundí" would lose its end.
  { name: 'android:useBoundsForWidth', targetApi: '35' },
  // In dark mode some makers' phones darken grounds and leave pictures as they are, so that texts on them can't be read.
  { name: 'android:forceDarkAllowed', targetApi: '29' },
];

const withLooksAsDrawn: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    const parent = getAppThemeGroup();
    for (const item of refused) {
      mod.modResults = assignStylesValue(mod.modResults, {
        ...item,
        add: true,
        parent,
        value: 'false',
      });
    }
    return mod;
  });

export default withLooksAsDrawn;
