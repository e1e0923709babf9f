import { type ComponentType, useId, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useToastState } from '@/framework/toasts/toastHost';
import type { ToastOptions, ToastType } from '@/framework/toasts/types';

export type ToastRenderer = ComponentType<Pick<ToastOptions, 'text1' | 'text2' | 'props'>>;
export type ToastRenderers = Record<ToastType, ToastRenderer>;

interface ToastHostProps {
  config: ToastRenderers;
  /** For toasts that don't name their place themselves. */
  topOffset?: number;
}

/** Draws the app's toasts, unless a host that was mounted later does. */
export function ToastHost({ config, topOffset = 40 }: ToastHostProps) {
  const id = useId();
  const shown = useToastState((state) => (state.views.at(-1) === id ? state.shown : undefined));

  useLayoutEffect(() => {
    useToastState.setState(({ views }) => ({ views: [...views, id] }));
    return () =>
      useToastState.setState(({ views }) => ({ views: views.filter((view) => view !== id) }));
  }, [id]);

  if (!shown) return null;
  const Renderer = config[shown.type ?? 'success'];
  const place =
    shown.position === 'bottom'
      ? { bottom: shown.bottomOffset ?? 40 }
      : { top: shown.topOffset ?? topOffset };
  return (
    <View style={[styles.slot, place]}>
      <Renderer text1={shown.text1} text2={shown.text2} props={shown.props} />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
