import { StyleSheet, Text, View } from 'react-native';

import { toastHost } from '@/framework/toasts/toastHost';
import type { ToastOptions } from '@/framework/toasts/types';

import type { ToastRenderers } from './ToastHost';

const line = (colour: string) =>
  function ToastLine({ text1, text2 }: { text1?: string; text2?: string }) {
    return (
      <View style={[styles.toast, { borderLeftColor: colour }]} accessibilityRole="alert">
        <Text style={styles.text}>{text1 ?? text2}</Text>
      </View>
    );
  };

/** How each type of toast is drawn. "hiden" draws nothing: it serves as a timer through `onHide`. */
export const TOAST_TYPE_CONFIG: ToastRenderers = {
  success: line('#27C15B'),
  error: line('#FF3333'),
  add: line('#27C15B'),
  info: line('#005CA9'),
  infoDelete: line('#595959'),
  hiden: () => <View />,
};

export function useToast() {
  return {
    showToast: (options: ToastOptions) => toastHost.show(options),
    hideToast: () => toastHost.hide(),
    TOAST_TYPE_CONFIG,
  };
}

const styles = StyleSheet.create({
  toast: {
    width: '92%',
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    borderLeftWidth: 4,
    backgroundColor: '#fff',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)',
  },
  text: { fontFamily: 'Montserrat-Medium', fontSize: 14, color: '#1D1D1B' },
});
