import { useCommons } from '@/framework/commerce/useCommons';
import { isSignedIn } from '@/state/session/isSignedIn';
import { updateInProfile } from '@/state/address/profileAddresses';
import type { ProfileAddress, SelectedAddress } from '@/state/address/types';
import { isHouseNumber, wholeStreet } from '@/state/address/wholeStreet';
import { dataCountry } from '@/state/places/dataCountry';
import { normalizeMunicipality } from '@/state/places/normalizeMunicipality';
import { GeoManagerMachineConfig } from '@/state/machines/geoManager/GeoManagerMachineConfig';

import { AddressFormSheet } from './AddressForm';
import type { SheetFormProps } from './types';
import { type AddressValues, useAddressForm } from './useAddressForm';
import { useDeliverTo } from './useDeliverTo';

/** An address that is being changed. */
export interface AddressToEdit {
  address: ProfileAddress;
  /** The name on its card. */
  addressNameIdentifier?: string;
}

/** The form that changes an address. Orders go there from then on. */
export function EditAddressForm(props: SheetFormProps & AddressToEdit) {
  const { address, addressNameIdentifier, sheet, addressNames, ...book } = props;
  const { StateMachine } = useCommons();
  const deliverTo = useDeliverTo({ ...book, onSelected });
  const label = addressNameIdentifier ?? address.addressName ?? '';
  const place = { ...placeOf(address), street: wholeStreet(address) ?? '' };
  const form = useAddressForm({
    defaultValues: {
      addressName: label,
      ...place,
      complement: address.complement ?? '',
    },
    addressNames,
    isEditing: true,
    save,
  });

  function onSelected(changed: SelectedAddress) {
    StateMachine.send(GeoManagerMachineConfig.machineName, 'EDIT-ADDRESS', {
      id: address.id,
      fields: { ...changed, department: changed.state },
    });
  }

  function save({ department, ...entered }: AddressValues) {
    // The card may show another name than the platform has, which stays unless the customer enters a new one.
    const addressName = entered.addressName === label ? address.addressName : entered.addressName;
    const { city, street } = entered;
    const isThere =
      department === place.department && city === place.city && street === place.street;
    const isSameHouse = isThere && street === address.street;
    const isInProfile = isSignedIn(StateMachine) && !!address.cacheId;
    const changed = {
      ...address,
      ...entered,
      addressName,
      // A house's number goes with its street, or has become a part of it: the customer's telephone can take its place.
      number: isHouseNumber(address.number) && !isSameHouse ? undefined : address.number,
      // Nobody may find the new street: it doesn't lie where the old one does.
      geoCoordinates: isThere ? address.geoCoordinates : undefined,
      // Under an id that it knows the cart changes the address; under another one it would get a second.
      addressId: isInProfile ? addressName : address.addressId,
      state: department,
      country: address.country || 'COL',
      isDisposable: false,
    };
    return deliverTo(changed, isInProfile ? updateInProfile : undefined);
  }

  return (
    <AddressFormSheet
      sheet={sheet}
      form={form}
      title="Editar una dirección"
      subtitle="Modifica los campos de tu dirección, también puedes eliminarla."
      complementPlaceholder="Información adicional (ej.: apto. 201)"
    />
  );
}

/** The place as the lists of the form write it; one that they lack keeps its name. */
function placeOf({ state = '', department, city = '' }: ProfileAddress) {
  const named = department || state;
  const listed = [normalizeMunicipality(named), normalizeMunicipality(city)] as const;
  const cities = dataCountry[listed[0]];
  return {
    department: cities ? listed[0] : named,
    city: cities?.[listed[1]] ? listed[1] : city,
  };
}
