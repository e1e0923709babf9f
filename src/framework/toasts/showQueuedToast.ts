import { toastHost } from './toastHost';

import type { ToastOptions } from './types';

const waiting: ToastOptions[] = [];
let isShowing = false;

/** Shows a toast once those that were shown this way before it have gone. */
export function showQueuedToast(options: ToastOptions): void {
  if (isShowing || waiting.length > 0) waiting.push(options);
  else show(options);
}

function show(options: ToastOptions): void {
  const { position = 'top', topOffset = 50, bottomOffset = 30 } = options;
  isShowing = true;
  toastHost.show({
    ...options,
    position,
    topOffset,
    bottomOffset,
    onHide() {
      isShowing = false;
      options.onHide?.();
    },
  });
}

// Not when the queue's own toast goes: another may have taken its place, and would be lost.
toastHost.onFree(() => {
  const next = waiting.shift();
  if (next) show(next);
});
