/*
 * Keeps the address form, the saved addresses and a few single values in the context of the
 * address machine. Changes to single form fields go through `changeForm`, and reads of the saved
 * list through `savedAddresses`, so that a missing list counts as empty. Records are matched with
 * `isSame`, for which two missing ids are not equal. The form and the list hold an address
 * differently: the list has `state` and a pair of coordinates where the form uses `department` and
 * a text.
 */
import type { MachineAction } from '@/framework/documents';
import { valueAt } from '@/framework/utilities/valueAt';
import { dataCountry } from '@/state/places/dataCountry';
import arrayToStringGeo from '@/state/places/arrayToStringGeo';
import { pointOf } from '@/state/places/pointOf';

import type { Address, AddressForm, GeoManagerContext } from './definition';

const actions: Record<string, MachineAction> = {
  'add-new-address-view'(context: GeoManagerContext) {
    context.selectedView = 'register-address';
  },

  'select-registered-address-view'(context: GeoManagerContext) {
    context.selectedView = 'domicile';
  },

  'new-address-handler'(context: GeoManagerContext, { name, value }) {
    changeForm(context, { [name]: value });
  },

  'postal-code-handler'(context: GeoManagerContext, { department, city }) {
    // A place that the table lacks gives undefined, which is written as well, so the code of the
    // former city doesn't stay behind.
    changeForm(context, { postalCode: valueAt(dataCountry, [department, city]) });
  },

  'update-add-address-form'(context: GeoManagerContext, { addAddressForm: address }) {
    changeForm(context, { ...address, reload: true });
    context.addressList = [
      { ...address, state: address.department, geoCoordinates: pointOf(address.geoCoordinates) },
      ...savedAddresses(context),
    ];
  },

  'clear-add-address-form'(context: GeoManagerContext, { id, deleteMachine }) {
    // Clearing another address leaves the form alone. The list changes only with `deleteMachine`.
    if (id === context.addAddressForm?.id) context.addAddressForm = emptyForm();
    if (!deleteMachine) return;
    context.addressList = savedAddresses(context).filter((address) => !isSame(address.id, id));
  },

  'edit-address'(context: GeoManagerContext, { id, fields }) {
    context.addressList = savedAddresses(context).map((address) =>
      isSame(address.id, id) || isSame(address.addressName, fields.addressName)
        ? { ...address, ...fields }
        : address,
    );
  },

  'fetch-cloud'(context: GeoManagerContext, { addressList, selectAutomatic }) {
    // A profile without addresses brings a text in their place.
    if (!Array.isArray(addressList)) return;
    const saved = savedAddresses(context);
    if (saved.length === 0) {
      context.addressList = addressList;
      return;
    }

    // Saved copies win over the platform's, and keep their order: saved a, b and given c, b make
    // b, c. A saved address without an id is never found again, so it goes and the given one is
    // added.
    const list = saved.filter((address) => holds(addressList, address));
    // Looks in the growing list, so an id that the answer repeats is added once.
    for (const address of addressList) if (!holds(list, address)) list.push(address);
    context.addressList = list;

    const [first] = list;
    if (!selectAutomatic || !first) return;
    changeForm(context, {
      ...first,
      department: first.state,
      geoCoordinates: arrayToStringGeo(pointOf(first.geoCoordinates)),
    });
  },

  'fetch-local'() {},

  'update-user-location'(context: GeoManagerContext, { addAddressForm: address, reload }) {
    // `reload` stands first, so that a value in the address itself wins. When both lack it, the
    // form's former value becomes undefined.
    changeForm(context, { reload, ...address });
    context.selectedAddress = address.street;
    const saved = savedAddresses(context).find(({ id }) => isSame(id, address.id));
    // A missing value, an empty pair and an empty text all count as no coordinates. Known ones are
    // never overwritten.
    if (saved && !saved.geoCoordinates?.length) {
      saved.geoCoordinates = pointOf(address.geoCoordinates);
    }
  },

  'update-first-geo'(context: GeoManagerContext, { value }) {
    changeForm(context, { reload: value });
  },

  'set-selected-address'(context: GeoManagerContext, { value }) {
    context.selectedAddress = value;
  },

  'set-cart-id'(context: GeoManagerContext, { idCart }) {
    context.idCart = idCart;
  },

  'save-whitelabel'(context: GeoManagerContext, { whitelabel }) {
    context.whitelabel = whitelabel;
  },

  'save-user-visits'(context: GeoManagerContext, { visits }) {
    context.visits = visits;
  },

  // `whitelabel` and `visits` aren't named here, so they outlive a reset.
  reset(context: GeoManagerContext) {
    Object.assign(context, {
      idCart: null,
      selectedAddress: null,
      isEmpty: null,
      selectedView: 'domicile',
      addAddressForm: emptyForm(),
      addressList: [],
      pickupPoints: [],
    } satisfies Partial<GeoManagerContext>);
  },
};

export default actions;

const emptyForm = (): AddressForm => ({
  id: '',
  department: '',
  postalCode: '',
  city: '',
  neighborhood: '',
  street: '',
  number: '',
  receiverName: '',
  country: 'COL',
  addressType: 'residential',
  geoCoordinates: '',
  reload: false,
});

/**
 * Builds a new form object. A field given as undefined still replaces the old value, while one
 * that isn't given stays.
 */
function changeForm(context: GeoManagerContext, fields: AddressForm): void {
  context.addAddressForm = { ...context.addAddressForm, ...fields };
}

/** The list; a stored context may hold none, or a text in its place. */
const savedAddresses = ({ addressList }: GeoManagerContext): Address[] =>
  Array.isArray(addressList) ? addressList : [];

/** Whether two ids or names are one. A missing one is like no other. */
const isSame = (one?: string, other?: string) => Boolean(one) && one === other;

const holds = (list: Address[], { id }: Address) => list.some((address) => isSame(address.id, id));
