import { toastHost } from './toastHost';

import type { ToastOptions } from './types';

/** Shows a notice of any type. An empty text and a zero count as missing. */
export function showToastSuccess(options: ToastOptions): void {
  toastHost.show({
    ...options,
    type: options.type || 'success',
    text2: options.text2 || 'Tu mensaje aquí',
    visibilityTime: options.visibilityTime || 3000,
    autoHide: options.autoHide ?? true,
    position: options.position || 'bottom',
    bottomOffset: options.bottomOffset || 30,
  });
}
