/*
 * Brings the definitions of all the machines together under their names, and tells the framework's
 * types which context belongs to each name. `satisfies` checks the definitions without widening
 * the keys, so that `machineActions` can demand a set of actions for each machine.
 */
import type { MachineDefinition } from '@/framework/documents';

import type { SettingsStoreContext } from '../store/types';
import { authentication, type AuthenticationContext } from './authentication/definition';
import { cartManager, type CartManagerContext } from './cartManager/definition';
import { cmsManager } from './cmsManager/definition';
import type { CmsManagerContext } from './cmsManager/types';
import { customList, type CustomListContext } from './customList/definition';
import { geoManager, type GeoManagerContext } from './geoManager/definition';
import { popUpsManager, type PopUpsManagerContext } from './popUpsManager/definition';
import { productManager, type ProductManagerContext } from './productManager/definition';
import { settingsStore } from './settingsStore/definition';
import { topSearches, type TopSearchesContext } from './topSearches/definition';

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

/**
 * Merges into the framework's own interface for the type checker alone and does nothing at run
 * time. The names must be kept equal to the keys of `machine` by hand: a new machine needs an
 * entry in both.
 */
declare module '@/framework/machines/types' {
  interface MachineContexts {
    authentication: AuthenticationContext;
    topSearches: TopSearchesContext;
    cartManager: CartManagerContext;
    geoManager: GeoManagerContext;
    productManager: ProductManagerContext;
    popUpsManager: PopUpsManagerContext;
    /** A document of the platform may leave out any section. */
    cmsManager: Partial<CmsManagerContext>;
    customList: CustomListContext;
    settingsStore: SettingsStoreContext;
  }
}
