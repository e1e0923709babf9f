import { create } from 'zustand';

import type { ToastOptions } from './types';

interface ToastState {
  shown: ToastOptions | undefined;
  /** The mounted host views; the last one draws. */
  views: string[];
}

/** What is on the screen, for the views that draw it. */
export const useToastState = create<ToastState>(() => ({ shown: undefined, views: [] }));

let timer: ReturnType<typeof setTimeout> | undefined;

/** Takes the shown toast away, puts the next one there, and only then tells the first that it is gone. */
function replace(next: ToastOptions | undefined): void {
  const { shown } = useToastState.getState();
  clearTimeout(timer);
  useToastState.setState({ shown: next });
  if (next && next.autoHide !== false) {
    timer = setTimeout(() => replace(undefined), next.visibilityTime ?? 3000);
  }
  shown?.onHide?.();
}

/** One toast at a time, wherever it comes from: a later one takes the place of the one that is there. */
export const toastHost = {
  show: (options: ToastOptions) => replace({ ...options }),
  hide: () => replace(undefined),
};
