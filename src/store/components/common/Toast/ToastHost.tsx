import { NavigationContext } from '@react-navigation/native';
import {
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useIsCovered } from '@/device/modal/Coverable';
import { SignsOn } from '@/framework/screens/statusStrip';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import type { ToastOptions, ToastType } from '@/framework/toasts/types';
import { colours } from '@/theme/looks';

import { SlidingIn } from './SlidingIn';

/** Draws the card of a toast. Not a component: it is called, and can't have hooks. */
type ToastRenderer = (toast: ToastOptions) => ReactNode;
export type ToastRenderers = Record<ToastType, ToastRenderer>;

interface ToastHostProps {
  config: ToastRenderers;
  /** How far from the top toasts stand that don't name their place themselves. */
  topOffset?: number;
}

/** Draws the app's toasts, unless a host that was mounted later does. */
export function ToastHost({ config, topOffset = 40 }: ToastHostProps) {
  const id = useId();
  const shown = useShownHere(id);
  // The toast that is drawn. It stays while it slides out.
  const [toast, setToast] = useState<ToastOptions>();
  const [count, setCount] = useState(0);
  if (shown && shown !== toast) {
    setToast(shown);
    setCount(count + 1);
  }
  // Another host has had it read out, and left it to this one.
  const isHeard = useToastState(
    ({ heard }) => !!heard && heard.toast === toast && heard.view !== id,
  );

  const edge = toast?.position === 'bottom' ? 'bottom' : 'top';
  const offset = edge === 'bottom' ? (toast?.bottomOffset ?? 40) : (toast?.topOffset ?? topOffset);
  const coversClock = toast && edge === 'top' && offset < SafeAreaService.getTopOffset();
  return (
    <View
      style={[styles.slot, { [edge]: offset }]}
      // Mounted without a toast too, or screen readers miss its words. Android drops views that only hold others.
      aria-live={isHeard ? 'off' : toast?.type === 'error' ? 'assertive' : 'polite'}
      collapsable={false}
    >
      {coversClock && <SignsOn ground={colours.ground} />}
      {toast && (
        <SlidingIn key={edge} edge={edge} isLeaving={!shown} onGone={() => setToast(undefined)}>
          {/* A new card for each, so that the same words are read again. */}
          <Tappable key={count} onPress={toast.onPress && (() => follow(toast))}>
            {config[toast.type ?? 'success'](toast)}
          </Tappable>
        </SlidingIn>
      )}
    </View>
  );
}

/** What this host has to draw. A screen beneath others keeps its host, but nobody would see its toasts. */
function useShownHere(id: string): ToastOptions | undefined {
  const isCovered = useIsCovered();
  const isOnScreen = useIsOnScreen() && !isCovered;
  useLayoutEffect(() => {
    if (!isOnScreen) return;
    useToastState.setState(({ views }) => ({ views: [...views, id] }));
    return () =>
      useToastState.setState(({ views }) => ({ views: views.filter((view) => view !== id) }));
  }, [id, isOnScreen]);
  const shown = useToastState((state) => (state.views.at(-1) === id ? state.shown : undefined));
  useEffect(() => {
    if (!shown) return undefined;
    const note = () => useToastState.setState({ heard: { toast: shown, view: id } });
    const timer = setTimeout(note, 1000);
    return () => clearTimeout(timer);
  }, [shown, id]);
  return shown;
}

/** Whether the host's screen is in front. The app-wide host belongs to no screen, and always is. */
function useIsOnScreen(): boolean {
  const screen = useContext(NavigationContext);
  const follow = useCallback(
    (listener: () => void) => {
      const ends = [screen?.addListener('focus', listener), screen?.addListener('blur', listener)];
      return () => ends.forEach((end) => end?.());
    },
    [screen],
  );
  return useSyncExternalStore(follow, () => screen?.isFocused() ?? true);
}

/** Closes the toast first: it would cover the screen that it leads to. */
function follow({ onPress }: ToastOptions): void {
  toastHost.hide();
  onPress?.();
}

const Tappable = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) =>
  onPress ? (
    // A link may hold a button, such as the one that closes the card.
    <Pressable style={styles.passing} accessibilityRole="link" onPress={onPress}>
      {children}
    </Pressable>
  ) : (
    children
  );

const styles = StyleSheet.create({
  slot: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  passing: { pointerEvents: 'box-none' },
});
