import type { MachineDefinition } from '@/framework/documents';

import { authentication } from './authentication/definition';
import { cartManager } from './cartManager/definition';
import { cmsManager } from './cmsManager/definition';
import { customList } from './customList/definition';
import { geoManager } from './geoManager/definition';
import { popUpsManager } from './popUpsManager/definition';
import { productManager } from './productManager/definition';
import { settingsStore } from './settingsStore/definition';
import { topSearches } from './topSearches/definition';

/** The state that the app's features share, by machine name. */
export const machine = {
  authentication,
  topSearches,
  cartManager,
  geoManager,
  productManager,
  popUpsManager,
  cmsManager,
  customList,
  settingsStore,
} satisfies Record<string, MachineDefinition>;
