import { navigation } from './linkTo';

const screenInFront = () => (navigation.isReady() ? navigation.getCurrentRoute()?.key : undefined);

/**
 * Tells at any later moment whether the customer has gone to another screen since this one: what they had asked for
 * here must not take them away from there.
 */
export function watchForLeaving(): () => boolean {
  const before = screenInFront();
  return () => screenInFront() !== before;
}
