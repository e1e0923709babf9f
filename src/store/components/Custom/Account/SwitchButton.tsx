/*
 * Shows the phone's permission to notify as a switch, and keeps it in step with the phone. It is
 * read on mounting and again whenever the app returns from the background, as the customer may
 * have changed it in the settings meanwhile. A press either asks for the permission or opens a
 * notice that leads to those settings. The line and the switch share one handler, so both do the
 * same.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Switch, View } from 'react-native';

import { currentAppState, onAppStateChange } from '@/device/appState';
import {
  checkPermission,
  openNotificationSettings,
  requestNotifications,
} from '@/device/notifications';
import type { Sheet } from '@/framework/documents';
import { Bell } from '@/store/components/common/Icons/Bell';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { useIsCompact } from './useIsCompact';

/**
 * The two outcomes of a press that the app can't settle itself: the permission is there and would
 * have to be withdrawn, or it wasn't granted.
 */
const notices = {
  allowed: {
    title: 'Notificaciones habilitadas',
    message: 'Puedes desactivarlas cuando desees en Configuración',
  },
  needed: {
    title: 'Permiso requerido',
    message: 'Por favor habilita las notificaciones desde la configuración',
  },
};

/** Shows whether the phone lets the app notify, and asks for it. Only the phone's settings take it back. */
export function SwitchButton({ style: sheet }: { style: Sheet }) {
  const isCompact = useIsCompact();
  // Off until the first check answers, so the switch never claims a permission that hasn't been
  // confirmed.
  const [isAllowed, setAllowed] = useState(false);
  // Kept apart from `isShown`, so that closing the notice doesn't change its words.
  const [notice, setNotice] = useState<keyof typeof notices>();
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    // A check that fails counts as not allowed.
    const look = () => checkPermission().then(setAllowed, () => setAllowed(false));
    look();
    // The listener is told only the new state, so the one before it has to be remembered here.
    let last = currentAppState();
    return onAppStateChange((state) => {
      // The phone's own question leaves the app inactive, and the answer to it comes before the return.
      if (last === 'background' && state === 'active') {
        // From 'background' to 'active' the permission is read anew and the notice closes. From
        // 'inactive' to 'active' nothing happens, so a notice that has just opened stays.
        look();
        setShown(false);
      }
      // Has to follow the comparison, which needs the earlier state.
      last = state;
    });
  }, []);

  // When the permission is there, `&&` stops before the phone is asked, and the 'allowed' notice
  // opens. When it isn't, the phone is asked: a yes turns the switch on with no notice, while a no
  // or an error opens 'needed'.
  async function flip() {
    // Where the phone can't ask, the notice leads to its settings, as after a refusal.
    const isGranted = !isAllowed && (await requestNotifications().catch(() => false));
    if (isGranted) return setAllowed(true);
    setNotice(isAllowed ? 'allowed' : 'needed');
    setShown(true);
  }

  const close = () => setShown(false);
  // No notice is chosen before the first press. The fallback only gives the hidden modal some
  // texts.
  const { title, message } = notices[notice ?? 'needed'];
  return (
    <View style={sheet.accordContainer}>
      {/* The whole line can be pressed, since the switch alone is smaller than a thumb. */}
      <Pressable style={StyleSheet.absoluteFill} accessible={false} tabIndex={-1} onPress={flip} />
      <View style={[sheet.iconContainer, styles.told]}>
        <Bell color={colours.choice} />
      </View>
      <View style={[sheet.accordHeader, styles.told]}>
        <Text style={sheet.accordTitle}>Notificaciones</Text>
        <Text style={sheet.switchState}>{isAllowed ? 'Sí ' : 'No '}</Text>
      </View>
      <Switch
        style={isCompact ? sheet.titleCardMinSecond : sheet.textStateSwitchSecond}
        accessibilityLabel="Notificaciones"
        value={isAllowed}
        trackColor={{ true: colours.choice, false: '#BDBDBD' }}
        thumbColor="#fff"
        onValueChange={flip}
      />
      <NoticeModal isShown={isShown} title={title} sheet={styles} onClose={close}>
        <NoticeBox style={sheet.containerModalNotificationSettings}>
          <Text style={sheet.titleModalNotificationSettings} accessibilityRole="header">
            {title}
          </Text>
          <Text style={sheet.messageModalNotificationSettings}>{message}</Text>
          <Button
            style={sheet.buttonModalNotificationSettings}
            onPress={() => openNotificationSettings()}
          >
            <Text style={sheet.textButtonModalNotificationSettings}>Ir a configuración</Text>
          </Button>
          <Button style={sheet.buttonTwoModalNotificationSettings} onPress={close}>
            <Text style={sheet.textButtonTwoModalNotificationSettings}>Cancelar</Text>
          </Button>
        </NoticeBox>
      </NoticeModal>
    </View>
  );
}

/**
 * `told` lets a touch on the icon or the words fall through to the Pressable that lies beneath
 * them. The sheet as a whole is also handed to NoticeModal.
 */
const styles = StyleSheet.create({
  told: { pointerEvents: 'none' },
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
