import { installLocaleServices } from '@/device/locale';

installLocaleServices();

// Required after the locale services, which the modules of the app may use while they load.
const { registerRootComponent } = require('expo');
const { AppRegistry } = require('react-native');
const { Main } = require('@/main/Main');
const { appManifest } = require('@/main/appManifest');

AppRegistry.registerComponent(appManifest.name, () => Main);
// The generated phone projects and the browser's page start the root component by the toolkit's name.
registerRootComponent(Main);
