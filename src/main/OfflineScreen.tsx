import { useEffect } from 'react';
import { ActivityIndicator, Keyboard, Text, View } from 'react-native';

import { leaveApp, onBackPress } from '@/device/backButton';
import type { Sheet } from '@/framework/documents';
import { SignsOn } from '@/framework/screens/statusStrip';
import { Logo } from '@/store/components/common/Icons/Logo';

/** Covers the app, which goes on where it was when the connection is back. */
export function OfflineScreen({ styles }: { styles: Sheet }) {
  useEffect(() => {
    Keyboard.dismiss();
    return onBackPress(leaveApp);
  }, []);

  return (
    <View style={styles.viewContainer}>
      <SignsOn ground={styles.viewContainer?.backgroundColor} />
      <Logo width={96} height={96} />
      <Text style={styles.textOffline} accessibilityLiveRegion="polite">
        No tienes acceso a internet, Por favor, comprueba tu conexion.
      </Text>
      <ActivityIndicator size="large" color="#fff" />
    </View>
  );
}
