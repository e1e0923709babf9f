/*
 * Tells that there is no connection, with the logo, a live text and a spinner, on a ground whose
 * colour the status strip gets as well. It has no button to try again: MainContent takes it away
 * when the connection returns.
 */
import { useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { leaveApp, onBackPress } from '@/device/backButton';
import { LiveText } from '@/device/speech/LiveText';
import type { Sheet } from '@/framework/documents';
import { SignsOn } from '@/framework/screens/statusStrip';
import { Logo } from '@/store/components/common/Icons/Logo';

/** Covers the app, which goes on where it was when the connection is back. */
export function OfflineScreen({ styles }: { styles: Sheet }) {
  // The subscription's own undo is the cleanup, so back presses go to leaveApp just while this
  // screen is up.
  useEffect(() => onBackPress(leaveApp), []);

  return (
    <View style={styles.viewContainer}>
      <SignsOn ground={styles.viewContainer?.backgroundColor} />
      <Logo width={96} height={96} />
      <LiveText style={styles.textOffline}>
        No tienes acceso a internet, Por favor, comprueba tu conexion.
      </LiveText>
      <ActivityIndicator size="large" color="#fff" accessibilityLabel="Cargando" />
    </View>
  );
}
