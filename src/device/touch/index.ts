import type { ViewProps } from 'react-native';

let lastTouch = 0;

/** What the app's outermost view takes to have each touch within it noted. */
export const touchWatcher: Pick<ViewProps, 'onTouchStart'> = {
  onTouchStart: () => void (lastTouch = Date.now()),
};

/** Whether the customer has touched the app since that moment. */
export const hasTouchedSince = (moment: number): boolean => lastTouch > moment;
