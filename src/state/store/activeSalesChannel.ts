import type { StateMachineAccess } from '@/framework/commerce/types';

import { validateActive } from './validateActive';

export const expressChannel = 5;

/** The sales channel of the store that the customer shops in. */
export const activeSalesChannel = (machines: Pick<StateMachineAccess, 'getData'>): number =>
  validateActive(machines.getData('settingsStore')?.context.settings) ? expressChannel : 1;
