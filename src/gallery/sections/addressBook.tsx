import { useStyles } from '@/framework/styles/useStyles';
import type { ProfileAddress } from '@/state/address/types';
import { AddressList } from '@/store/components/Custom/Address/AddressList';
import { ModalDeleteDirection } from '@/store/components/Custom/Address/ModalDeleteDirection';
import { ModalDirectionChanged } from '@/store/components/Custom/Address/ModalDirectionChanged';
import { ModalNoCoverage } from '@/store/components/Custom/Address/ModalNoCoverage';
import { NoAddresses, UnreadAddresses } from '@/store/components/Custom/Address/notes';

import { opening } from '../opening';
import type { Section } from '../Section';

const ignore = () => {};

const card = (address: ProfileAddress, isActive = false) =>
  function Card() {
    return (
      <AddressList
        address={address}
        index={2}
        isActive={isActive}
        fetchAddresses={ignore}
        setAddressToEdit={ignore}
        setIsLoadingDomicile={ignore}
        setShowModalAddress={ignore}
        setShowModalCoverage={ignore}
      />
    );
  };

const home: ProfileAddress = {
  addressName: 'Casa',
  street: 'Calle 72 # 10-34',
  city: 'BOGOTÁ, D.C.',
};

const directionChanged = (value: string) =>
  opening(({ isShown: show, close }) => (
    <ModalDirectionChanged visible={{ show, value }} setShowModal={close} />
  ));

export const addressBook: Section = {
  title: 'Direcciones',
  pieces: {
    'AddressList, la principal': card(home, true),
    'AddressList, con textos largos': card({
      addressName: 'Apartamento de los abuelos en la playa',
      street: 'Carrera 43A # 18 Sur - 135, Torre Empresarial Santillana, interior 204',
      city: 'SAN JOSÉ DE LA MONTAÑA',
    }),
    'AddressList, sin nombre': card({ ...home, addressName: 'a1b2c3d4e5' }),
    'Ninguna dirección': function None() {
      return <NoAddresses sheet={useStyles('default-domicile')} add={ignore} />;
    },
    'Las direcciones no llegaron': () => <UnreadAddresses retry={ignore} />,
    ModalDeleteDirection: opening(({ isShown, close }) => (
      <ModalDeleteDirection
        showModalDelete={isShown}
        setShowModal={close}
        address={home}
        setIsLoadingDomicile={ignore}
        fetchAddresses={ignore}
      />
    )),
    ModalNoCoverage: opening(({ isShown, close }) => (
      <ModalNoCoverage showModalCoverage={isShown} setShowModalCoverage={close} />
    )),
    'ModalDirectionChanged, que al final lleva atrás': directionChanged('Todos'),
    'ModalDirectionChanged, solo electrohogar': directionChanged('ElectroHogar'),
  },
};
