import type { JsonRecord, MachineDefinition } from '@/framework/documents';

/** A machine that holds its first state; its events come with the features that send them. */
const resting = (id: string, initial: string, context: JsonRecord): MachineDefinition => ({
  config: { id, initial, context, states: { [initial]: {} } },
});

/** The state that the app's features share, by machine name. */
export const machine = {
  authentication: resting('authentication', 'unauthorized', {
    newLink: null,
    user: null,
    errorMessage: null,
  }),
  topSearches: resting('topSearches', 'hidden', {
    search: '',
    suggestions: [],
    suggestionsVrumo: [],
    searchRecent: [],
  }),
  cartManager: resting('cartManager', 'cartEmpty', { products: [] }),
  geoManager: resting('geoManager', 'default', { idCart: null }),
  productManager: resting('productManager', 'selectedProductEmpty', { products: [] }),
  popUpsManager: resting('popUpsManager', 'default', {}),
  cmsManager: resting('cmsManager', 'default', {}),
  customList: resting('customList', 'default', { lists: null }),
  settingsStore: resting('settingsStore', 'default', {
    settings: [{ sc: 1, name: 'norvanta', wl: [], limitProducts: 0, active: true }],
    availableVrumo: false,
  }),
} satisfies Record<string, MachineDefinition>;
