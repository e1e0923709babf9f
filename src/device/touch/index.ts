import type { GestureResponderEvent, HostInstance, ViewProps } from 'react-native';

let lastTouch = 0;
/** What the last finger was put on. */
let touched: HostInstance | undefined;

interface TouchWatcher extends Pick<ViewProps, 'onTouchStart'> {
  /** Missing from React Native's own types. */
  onScrollShouldSetResponderCapture?: (event: GestureResponderEvent) => boolean;
}

/** What the app's outermost view takes to have each touch within it noted. */
export const touchWatcher: TouchWatcher = {
  onTouchStart({ target }) {
    lastTouch = Date.now();
    touched = target;
  },
  /**
   * An iPhone reports each scroll as if the finger had done it, and the page then takes the finger away from what it
   * presses. A strip that turns by itself elsewhere is no reason for that: a finger only scrolls what it lies on.
   */
  onScrollShouldSetResponderCapture(event) {
    // What has gone from under the finger no longer tells where that lies.
    if (touched?.isConnected && !event.target.contains(touched)) event.stopPropagation();
    return false;
  },
};

/** When the customer has touched the app last; 0 before they have. */
export const touchedAt = (): number => lastTouch;
