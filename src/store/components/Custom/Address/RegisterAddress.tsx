import { useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { addToProfile } from '@/state/address/profileAddresses';
import { isSignedIn } from '@/state/session/isSignedIn';

import { AddressFormSheet } from './AddressForm';
import type { SheetFormProps } from './types';
import { type AddressValues, useAddressForm } from './useAddressForm';
import { useDeliverTo } from './useDeliverTo';

const empty: AddressValues = {
  addressName: '',
  department: '',
  city: '',
  street: '',
  complement: '',
};

/** The form for a new address. Orders go there from then on. */
export function RegisterAddress({ sheet, addressNames, ...book }: SheetFormProps) {
  const { StateMachine } = useCommons();
  const deliverTo = useDeliverTo(book);
  const [keep, setKeep] = useState(addToProfile);
  const form = useAddressForm({ defaultValues: empty, addressNames, save });

  async function save({ department, ...entered }: AddressValues) {
    const address = {
      ...entered,
      addressId: entered.addressName,
      addressType: 'residential',
      state: department,
      country: 'COL',
      isDisposable: false,
    };
    const outcome = await deliverTo(address, isSignedIn(StateMachine) ? keep : undefined);
    // The next address in this form is a new one for the profile.
    if (outcome === 'changed') setKeep(addToProfile);
    return outcome;
  }

  return (
    <AddressFormSheet
      sheet={sheet}
      form={form}
      title="Añadir una dirección"
      subtitle="Completa los datos requeridos para agregar una nueva dirección"
      complementPlaceholder="Ejemplo: apartamento, bloque, oficina"
    />
  );
}
