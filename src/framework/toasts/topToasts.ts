import { SafeAreaService } from './SafeAreaService';
import { showQueuedToast } from './showQueuedToast';
import { showToastSuccess } from './showToastSuccess';
import type { ToastOptions } from './types';

const atTop = () => ({ position: 'top' as const, topOffset: SafeAreaService.getTopOffset() });

/** Says at the top of the screen what has been done. */
export const tell = (text2: string, options?: ToastOptions) =>
  showToastSuccess({ type: 'add', text2, ...atTop(), ...options });

/** Says at the top of the screen what couldn't be done. */
export const refuse = (text1: string, options?: ToastOptions) =>
  showToastSuccess({ type: 'error', text1, ...atTop(), ...options });

/** Says at the top of the screen what couldn't be done, in a text that takes a while to read. */
export const explain = (text1: string) => refuse(text1, { visibilityTime: 5000 });

/** Explains something once what was explained this way before has gone: of what comes at one time nothing is lost. */
export const explainInTurn = (text1: string) =>
  showQueuedToast({ type: 'error', text1, visibilityTime: 5000, ...atTop() });
