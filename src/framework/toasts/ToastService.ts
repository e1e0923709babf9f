import { toastHost } from './toastHost';

import { systemName } from '@/device/platform';

import type { ToastOptions } from './types';

/** Brief notices at the top, for code that stands outside every screen. */
export const ToastService = {
  show({ type = 'success', text1, text2 }: ToastOptions): void {
    toastHost.show({
      type,
      text1,
      text2,
      position: 'top',
      visibilityTime: 2000,
      topOffset: systemName === 'android' ? 35 : 85,
    });
  },
  hide: () => toastHost.hide(),
};
