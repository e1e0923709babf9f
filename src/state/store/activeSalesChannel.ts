import { stateMachines } from '@/framework/machines/stateMachines';

import type { StoreSetting } from './types';
import { validateActive } from './validateActive';

export const mainChannel = 1;
export const expressChannel = 5;

/** Whether the customer shops in the express store now. Components use `useIsExpress`. */
export const isExpressActive = (machines = stateMachines): boolean =>
  !!validateActive(machines.getData('settingsStore')?.context.settings);

/** How the express store sells; nothing before the platform has said so. */
export const expressStore = (machines = stateMachines): StoreSetting | undefined =>
  machines.getData('settingsStore')?.context.settings?.[1];

export const expressHome = '/vrumo';

/** The path of the home of the store that the customer shops in. */
export const activeHome = (machines = stateMachines): string =>
  isExpressActive(machines) ? expressHome : '/home';

/** The sales channel of the store that the customer shops in. */
export const activeSalesChannel = (machines = stateMachines): number =>
  isExpressActive(machines) ? expressChannel : mainChannel;
