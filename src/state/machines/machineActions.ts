import type { MachineAction } from '@/framework/documents';

import type { machine } from './machine';

/** What the machines' events do to their contexts, by machine and action name. */
export const machineActions: Record<keyof typeof machine, Record<string, MachineAction>> = {
  authentication: {},
  topSearches: {},
  cartManager: {},
  geoManager: {},
  productManager: {},
  popUpsManager: {},
  cmsManager: {},
  customList: {},
  settingsStore: {},
};
