import { useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { isSignedIn } from '@/state/address/isSignedIn';
import { addToProfile } from '@/state/address/profileAddresses';

import { AddressForm } from './AddressForm';
import type { AddressValues } from './addressRules';
import type { SheetFormProps } from './types';
import { useDeliverTo } from './useDeliverTo';

const empty: AddressValues = {
  addressName: '',
  department: '',
  city: '',
  street: '',
  complement: '',
};

/** The form for a new address. Orders go there from then on. */
export function RegisterAddress(props: SheetFormProps) {
  const { StateMachine } = useCommons();
  const deliverTo = useDeliverTo(props);
  const [keep] = useState(addToProfile);

  function save({ addressName, department, city, street, complement }: AddressValues) {
    const user = StateMachine.getData('authentication')?.context.user ?? {};
    const address = {
      addressName,
      addressId: addressName,
      addressType: 'residential',
      // Guests have no name.
      receiverName: [user.firstName, user.lastName].filter(Boolean).join(' ') || undefined,
      number: user.homePhone,
      street,
      complement,
      city,
      state: department,
      country: 'COL',
      isDisposable: false,
    };
    return deliverTo(address, isSignedIn(StateMachine) ? keep : undefined);
  }

  return (
    <AddressForm
      {...props}
      title="Añadir una dirección"
      subtitle="Completa los datos requeridos para agregar una nueva dirección"
      complementPlaceholder="Ejemplo: apartamento, bloque, oficina"
      defaultValues={empty}
      save={save}
    />
  );
}
