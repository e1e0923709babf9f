import type { MachineDefinition } from '@/framework/documents';

/** Is copied whole from one place to the next. `inputFields` names what a customer's profile keeps of it. */
export interface Address {
  id?: string;
  addressId?: string;
  cacheId?: string;
  /** What the customer calls it. */
  addressName?: string;
  street?: string;
  number?: string;
  neighborhood?: string;
  city?: string;
  /** The department, under the platform's name for it. */
  state?: string;
  department?: string;
  postalCode?: string;
  country?: string;
  complement?: string;
  reference?: string;
  receiverName?: string;
  addressType?: string;
  /** Longitude first: a pair of numbers, or a text with a comma between them. Empty when unknown. */
  geoCoordinates?: number[] | string;
}

/** The address that orders go to, or one that is being entered. */
export interface AddressForm extends Address {
  /** Whether product lists must load again for it. */
  reload?: boolean;
}

export interface GeoManagerContext {
  /** "__ofid=" and the orderForm's id. */
  idCart: string | null;
  /** The street of the address that orders go to. */
  selectedAddress: string | null;
  isEmpty: boolean | null;
  selectedView: 'domicile' | 'register-address';
  addAddressForm: AddressForm;
  addressList: Address[];
  pickupPoints: unknown[];
  /** What the customer's region is served with: the platform's text and what we make of it. */
  whitelabel: { name: string; value: string } | '';
  /** How often the loyalty card was offered since the last sign-in. */
  visits?: number;
}

export const geoManager: MachineDefinition = {
  config: {
    id: 'geoManager',
    initial: 'default',
    context: {
      idCart: null,
      selectedAddress: null,
      isEmpty: null,
      selectedView: 'domicile',
      addAddressForm: {
        department: '',
        postalCode: '',
        city: '',
        neighborhood: '',
        country: 'COL',
        geoCoordinates: [],
        reload: false,
      },
      addressList: [],
      pickupPoints: [],
      whitelabel: '',
    } satisfies GeoManagerContext,
    states: {
      default: {
        on: {
          'ADD-NEW-ADDRESS': { actions: ['add-new-address-view'] },
          'REGISTERED-ADDRESS': { actions: ['select-registered-address-view'] },
          'NEW-ADDRESS-HANDLER': { actions: ['new-address-handler'] },
          'POSTAL-CODE-HANDLER': { actions: ['postal-code-handler'] },
          'UPDATE-ADD-ADDRESS-FORM': { actions: ['update-add-address-form'] },
          'CLEAR-ADD-ADDRESS-FORM': { actions: ['clear-add-address-form'] },
          'EDIT-ADDRESS': { actions: ['edit-address'] },
          FETCH_FROM_CLOUD: { actions: ['fetch-cloud'] },
          FETCH_FROM_LOCAL: { actions: ['fetch-local'] },
          UPDATE_USER_LOCATION: { actions: ['update-user-location'] },
          'UPDATE-FIRST-GEO': { actions: ['update-first-geo'] },
          'SELECTED-ADDRESS-HANDLER': { actions: ['set-selected-address'] },
          'SET-CART-ID': { actions: ['set-cart-id'] },
          WHITELABEL: { actions: ['save-whitelabel'] },
          'SAVE-USER-VISITS': { actions: ['save-user-visits'] },
          RESET: { actions: ['reset'] },
        },
      },
      done: {
        on: {
          'ADD-NEW-ADDRESS': { target: 'default' },
          'TO-DEFAULT': { target: 'default' },
          RESET: { target: 'default', actions: ['reset'] },
        },
      },
    },
  },
};
