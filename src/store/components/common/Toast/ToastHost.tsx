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
import { AccessibilityInfo, Pressable, StyleSheet, View } from 'react-native';

import { useIsCovered } from '@/device/modal/Coverable';
import { systemName } from '@/device/platform';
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
  const shown = useShownHere();
  // The toast that is drawn. It stays while it slides out.
  const [toast, setToast] = useState<ToastOptions>();
  const [count, setCount] = useState(0);
  if (shown && shown !== toast) {
    setToast(shown);
    setCount(count + 1);
  }
  useEffect(() => speak(shown), [shown]);

  const edge = toast?.position === 'bottom' ? 'bottom' : 'top';
  const offset = edge === 'bottom' ? (toast?.bottomOffset ?? 40) : (toast?.topOffset ?? topOffset);
  const coversClock = toast && edge === 'top' && offset < SafeAreaService.getTopOffset();
  return (
    <View
      style={[styles.slot, { [edge]: offset }]}
      // Mounted without a toast too, or screen readers miss its words. Android drops views that only hold others.
      aria-live={toast?.type === 'error' ? 'assertive' : 'polite'}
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
function useShownHere(): ToastOptions | undefined {
  const id = useId();
  const isCovered = useIsCovered();
  const isOnScreen = useIsOnScreen() && !isCovered;
  useLayoutEffect(() => {
    if (!isOnScreen) return;
    useToastState.setState(({ views }) => ({ views: [...views, id] }));
    return () =>
      useToastState.setState(({ views }) => ({ views: views.filter((view) => view !== id) }));
  }, [id, isOnScreen]);
  return useToastState(({ views, shown }) => (views.at(-1) === id ? shown : undefined));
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

/** Reads a toast aloud on an iPhone, which has no live regions. */
function speak(toast: ToastOptions | undefined): void {
  if (systemName !== 'ios' || !toast || toast.type === 'hiden') return;
  const { type, text1, text2 } = toast;
  const words = type === 'error' ? text1 : type === 'info' ? [text1, text2].join(' ') : text2;
  if (words) AccessibilityInfo.announceForAccessibility(words.trim());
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
