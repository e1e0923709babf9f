import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { installLocaleServices } from '@/device/locale';
import { letMouseDragStrips } from '@/device/mouseDrag';
import { cancelNotification, onBackgroundAction } from '@/device/notifications';
import { keepScrollPlaces } from '@/device/scrollPlaces';
import { appManifest } from '@/main/appManifest';
import { Main } from '@/main/Main';

// Learns early how much motion the system wishes for.
import '@/device/motion';
// Hears of a browser's back button before the navigation between screens does.
import '@/device/backButton';

installLocaleServices();
letMouseDragStrips();
keepScrollPlaces();

onBackgroundAction(({ actionId, notificationId }) => {
  if (actionId === 'mark-as-read') return cancelNotification(notificationId);
});

AppRegistry.registerComponent(appManifest.name, () => Main);
// The generated phone projects and the browser's page start the root component by the toolkit's name.
registerRootComponent(Main);
