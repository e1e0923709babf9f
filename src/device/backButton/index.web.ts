import type { onBackPress as onPhoneBackPress, passOverGone as passOverGoneOnPhone } from '.';

import { keepPageBelow, passFrames, takeBrowserBack } from './browserHistory';

/** What a press back closes, the topmost last. */
let layers: (() => void)[] = [];

/** A browser has two ways back: its button and the key Escape. */
export const onBackPress: typeof onPhoneBackPress = (goBack) => {
  const layer = () => goBack();
  layers = [...layers, layer];
  keepPageBelow();
  return () => {
    layers = layers.filter((each) => each !== layer);
  };
};

/** In a browser nothing takes over the way out of the page. */
export const onPhoneBack: typeof onPhoneBackPress = () => () => {};
export const ignoreBackPress = (): (() => void) => () => {};

export const browserBack = (close: () => void) => close;

let isGone = (_path: string) => false;
export const passOverGone: typeof passOverGoneOnPhone = (isGoneNow) => {
  isGone = isGoneNow;
};

/** A page can't close itself. */
export const leaveApp = (): void => {};

const closeTop = () => layers.at(-1)?.();

passFrames();
takeBrowserBack(
  () => layers.length > 0,
  closeTop,
  (url) => {
    const { pathname, search } = new URL(url);
    return isGone(pathname + search);
  },
);

window.addEventListener(
  'keydown',
  ({ key, isComposing, repeat }) => {
    if (key === 'Escape' && !isComposing && !repeat) closeTop();
  },
  // A text field keeps its keys to itself.
  { capture: true },
);

/** The navigation library's button in a browser is 30 points wide, and named in English. */
export const isHeaderBackFit = false;
