import { watchValue } from '@/device/watchValue';

import { navigation } from './linkTo';

const screenInFront = () => (navigation.isReady() ? navigation.getCurrentRoute()?.key : undefined);

/**
 * Gives a function that tells later whether the customer has gone to another screen since this call: what they had
 * asked for here must not take them away from there.
 */
export const watchForLeaving = (): (() => boolean) => watchValue(screenInFront);
