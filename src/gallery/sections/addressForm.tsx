import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { AddressForm } from '@/store/components/Custom/Address/AddressForm';
import { useAddressForm } from '@/store/components/Custom/Address/useAddressForm';
import { Dropdown } from '@/store/components/Custom/Places/Dropdown';
import { useGetColombiaInfo } from '@/store/components/Custom/Places/useGetColombiaInfo';

import type { Section } from '../Section';

const home = {
  addressName: 'Casa',
  department: 'Antioquia',
  city: 'Medellín',
  street: 'Calle 10 # 43D-30',
  complement: 'Torre 2, apto. 201',
};
const empty = { addressName: '', department: '', city: '', street: '', complement: '' };

/** A form in as much room as the sheet gives it on a small phone. */
const form = (defaultValues: typeof home, subtitle: string) =>
  function InSheet() {
    const form = useAddressForm({
      defaultValues,
      addressNames: ['oficina'],
      save: () => new Promise(() => {}),
    });
    return (
      <View style={{ height: 460, marginHorizontal: -16 }}>
        <AddressForm
          form={form}
          title="Una dirección"
          subtitle={subtitle}
          complementPlaceholder="Ejemplo: apartamento, bloque, oficina"
        />
      </View>
    );
  };

function Department({ disabled }: { disabled?: boolean }) {
  const [department, setDepartment] = useState(disabled ? 'Antioquia' : '');
  const { departments } = useGetColombiaInfo({ department });
  return (
    <Dropdown
      name="Departamento"
      label="Departamento"
      isRequired
      disabled={disabled}
      style={useStyles('default-register-address')}
      options={departments}
      value={department}
      onChange={setDepartment}
    />
  );
}

export const addressForm: Section = {
  title: 'Formulario de dirección',
  pieces: {
    AddressForm: form(empty, 'Abajo dice qué falta.'),
    'AddressForm, con una dirección': form(home, 'Al guardar se queda ocupado.'),
    Dropdown: () => <Department />,
    'Dropdown, sin poder abrirse': () => <Department disabled />,
  },
};
