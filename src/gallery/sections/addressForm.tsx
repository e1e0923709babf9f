import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { AddressForm } from '@/store/components/Custom/Address/AddressForm';
import type { AddressValues } from '@/store/components/Custom/Address/addressRules';
import { EditAddressForm } from '@/store/components/Custom/Address/EditAddressForm';
import { RegisterAddress } from '@/store/components/Custom/Address/RegisterAddress';
import type { SheetFormProps } from '@/store/components/Custom/Address/types';
import { Dropdown } from '@/store/components/Custom/Places/Dropdown';
import { useGetColombiaInfo } from '@/store/components/Custom/Places/useGetColombiaInfo';

import type { Section } from '../Section';

const ignore = () => {};

/** A form in as much room as the sheet gives it on a small phone. */
const form = (Form: (props: SheetFormProps) => React.ReactNode) =>
  function InSheet() {
    const [openDepartmentMenu, setOpenDepartmentMenu] = useState(false);
    const [openCityMenu, setOpenCityMenu] = useState(false);
    return (
      <View style={{ height: 460, marginHorizontal: -16 }}>
        <Form
          addressNames={['casa', 'oficina']}
          setIsSaving={ignore}
          openDepartmentMenu={openDepartmentMenu}
          setOpenDepartmentMenu={setOpenDepartmentMenu}
          openCityMenu={openCityMenu}
          setOpenCityMenu={setOpenCityMenu}
          setIsLoadingDomicile={ignore}
          fetchAddresses={ignore}
          setShowModalAddress={ignore}
          setShowModalCoverage={ignore}
        />
      </View>
    );
  };

const home = {
  addressName: 'Casa',
  department: 'ANTIOQUIA',
  city: 'MEDELLÍN',
  street: 'Calle 10 # 43D-30',
  complement: 'Torre 2, apto. 201',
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
    RegisterAddress: form(RegisterAddress),
    EditAddressForm: form((props) => <EditAddressForm {...props} address={home} />),
    'AddressForm, que no termina de guardar': form((props) => (
      <AddressForm
        {...props}
        title="Editar una dirección"
        subtitle="Al guardar se queda ocupado."
        complementPlaceholder=""
        defaultValues={home satisfies AddressValues}
        save={() => new Promise(ignore)}
      />
    )),
    Dropdown: () => <Department />,
    'Dropdown, sin poder abrirse': () => <Department disabled />,
  },
};
