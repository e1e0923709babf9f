import { stateMachines } from '@/framework/machines/stateMachines';

import { validateActive } from './validateActive';

export const mainChannel = 1;
export const expressChannel = 5;

/** Whether the customer shops in the express store now. Components use `useIsExpress`. */
export const isExpressActive = (machines = stateMachines): boolean =>
  !!validateActive(machines.getData('settingsStore')?.context.settings);

export const expressHome = '/vrumo';

/** The path of the home of the store that the customer shops in. */
export const activeHome = (machines = stateMachines): string =>
  isExpressActive(machines) ? expressHome : '/home';

/** The sales channel of the store that the customer shops in. */
export const activeSalesChannel = (machines = stateMachines): number =>
  isExpressActive(machines) ? expressChannel : mainChannel;
