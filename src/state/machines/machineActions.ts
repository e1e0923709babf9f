import type { MachineAction } from '@/framework/documents';

import authentication from './authentication/actions';
import cartManager from './cartManager/actions';
import cmsManager from './cmsManager/actions';
import customList from './customList/actions';
import geoManager from './geoManager/actions';
import popUpsManager from './popUpsManager/actions';
import productManager from './productManager/actions';
import settingsStore from './settingsStore/actions';
import topSearches from './topSearches/actions';
import type { machine } from './machine';

/** What the machines' events do to their contexts, by machine and action name. */
export const machineActions: Record<keyof typeof machine, Record<string, MachineAction>> = {
  authentication,
  topSearches,
  cartManager,
  geoManager,
  productManager,
  popUpsManager,
  cmsManager,
  customList,
  settingsStore,
};
