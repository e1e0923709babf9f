import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { Animated, Image, PanResponder, Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { create } from 'zustand';

import { checkPermission } from '@/device/notifications';
import { systemName } from '@/device/platform';
import { onForegroundMessage, type PushMessage } from '@/device/pushMessages';
import { settings } from '@/device/settings';
import { useTappedMessage } from '@/framework/links/tappedMessage';
import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { LiveText } from '@/store/components/common/primitives';

const shownFor = 10000;
const picture = settings.NORVANTA_PUSH_PICTURE
  ? { uri: settings.NORVANTA_PUSH_PICTURE }
  : require('../../../../../assets/icon.png');
const ExitIcon = icons.ExitIcon!;

/** The message that is to be seen. There is one for all screens, and the one in front shows it. */
const useBanner = create<{ message?: PushMessage }>(() => ({}));
const close = () => useBanner.setState({ message: undefined });

let timer: ReturnType<typeof setTimeout>;
function show(message: PushMessage) {
  const { title, body, image } = message.notification ?? {};
  if (!title && !body && !image) return;
  useBanner.setState({ message });
  clearTimeout(timer);
  timer = setTimeout(close, shownFor);
}

/** Shows a push message that arrives while the app is open; a tap opens what it announces. */
export function NotifyOnMessage() {
  const styles = useStyles('default-notify-on-message');
  const insets = useSafeAreaInsets();
  const { message } = useBanner();
  const visible = useIsFocused() && !!message;
  const [allowed, setAllowed] = useState(false);

  useEffect(() => onForegroundMessage(show), []);

  useEffect(() => {
    // Asked only when there is a message: it takes a moment, for which each opened screen would have to wait.
    if (visible) checkPermission().then(setAllowed, () => setAllowed(false));
  }, [visible]);

  function open() {
    useTappedMessage.setState({ message });
    // The message would cover what it has announced.
    close();
  }

  const { title, body } = message?.notification ?? {};
  if (!allowed || !visible) return null;
  return (
    <Swipeable
      onSwiped={close}
      style={[styles.toast, { top: systemName === 'ios' ? 15 : insets.top + 10 }]}
    >
      <Pressable style={styles.toastWrapper} accessibilityRole="button" onPress={open}>
        <View style={styles.containerImage}>
          <Image source={picture} style={styles.toastImage} accessibilityLabel="" />
        </View>
        <View style={styles.containerText}>
          <View style={styles.containerToastTitle}>
            <LiveText style={styles.toastTitle} numberOfLines={1}>
              {title ?? 'Hola estás en norvanta'}
            </LiveText>
          </View>
          <LiveText style={styles.toastText} numberOfLines={7}>
            {body ?? 'Nueva notificación'}
          </LiveText>
        </View>
      </Pressable>
      <Pressable
        style={styles.toastButtonClose}
        accessibilityRole="button"
        accessibilityLabel="Cerrar el aviso"
        onPress={close}
      >
        <ExitIcon />
      </Pressable>
    </Swipeable>
  );
}

/** Follows the finger upwards and to the sides; let go far enough out, it is gone. */
function Swipeable(props: { onSwiped: () => void; style: object; children: ReactNode }) {
  const [position] = useState(() => new Animated.ValueXY());
  const { onSwiped } = props;
  const pan = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 || dy < -8,
        onPanResponderMove: (_, { dx, dy }) => position.setValue({ x: dx, y: Math.min(dy, 0) }),
        onPanResponderRelease: (_, { dx, dy }) => {
          if (Math.abs(dx) > 80 || dy < -30) onSwiped();
          else
            Animated.spring(position, { toValue: { x: 0, y: 0 }, useNativeDriver: true }).start();
        },
      }),
    [position, onSwiped],
  );
  return (
    <Animated.View
      style={[props.style, { transform: position.getTranslateTransform() }]}
      {...pan.panHandlers}
    >
      {props.children}
    </Animated.View>
  );
}
