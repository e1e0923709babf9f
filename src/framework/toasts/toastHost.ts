import { useState } from 'react';
import { create } from 'zustand';

import { speak } from '@/device/speech/speak';

import type { ToastOptions } from './types';

interface ToastState {
  shown: ToastOptions | undefined;
  /** The host views that are on the screen; the last one draws. */
  views: string[];
  /** Which view has shown a toast for long enough to have it read out. */
  heard?: { toast: ToastOptions; view: string };
}

/** What is on the screen, for the views that draw it. */
export const useToastState = create<ToastState>(() => ({ shown: undefined, views: [] }));

let timer: ReturnType<typeof setTimeout> | undefined;
let unsay: (() => void) | undefined;
const freeListeners: (() => void)[] = [];

/** Takes the shown toast away, puts the next one there, and only then tells the first that it is gone. */
function replace(next: ToastOptions | undefined): void {
  const { shown } = useToastState.getState();
  clearTimeout(timer);
  useToastState.setState({ shown: next });
  const words = next && wordsOf(next);
  if (words) {
    // Of toasts that quickly follow each other only the last is said.
    unsay?.();
    unsay = speak(words);
  }
  if (next && next.autoHide !== false) {
    timer = setTimeout(toastHost.hide, next.visibilityTime ?? 3000);
  }
  try {
    shown?.onHide?.();
  } catch (error) {
    console.error('What follows a toast failed', error);
  }
  if (!useToastState.getState().shown) for (const listener of freeListeners) listener();
}

/** What can be read on a toast. */
function wordsOf({ type, text1, text2 }: ToastOptions): string {
  if (type === 'hiden') return '';
  return (type === 'error' ? [text1] : type === 'info' ? [text1, text2] : [text2]).join(' ').trim();
}

/** The words of a toast as a field shows them. */
export const inOneLine = (text: string): string => text.replace(/\s*\n\s*/g, ' ');

/**
 * Whether a toast has said this text since it came: then a screen reader needn't hear it from the text itself too. That
 * holds when the toast has gone as well, because Android says a text that becomes a live one.
 */
export function useIsTold(text = ''): boolean {
  const isTelling = useToastState(({ shown }) => !!shown && inOneLine(wordsOf(shown)) === text);
  const [told, setTold] = useState('');
  const known = isTelling || told === text ? text : '';
  if (known !== told) setTold(known);
  return !!known;
}

/** One toast at a time, wherever it comes from: a later one takes the place of the one that is there. */
export const toastHost = {
  show: (options: ToastOptions) => replace({ ...options }),
  hide: () => replace(undefined),
  /** Calls the listener whenever a toast has gone and none has taken its place. */
  onFree: (listener: () => void) => void freeListeners.push(listener),
};
