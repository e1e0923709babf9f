import { useState } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { refuse, tell } from '@/framework/toasts/topToasts';
import { deleteFromProfile } from '@/state/address/profileAddresses';
import type { ProfileAddress } from '@/state/address/types';
import { checkSignIn } from '@/state/token/checkSignIn';
import { DeletionNotice } from '@/store/components/common/Notice/DeletionNotice';

import type { AddressBook } from './types';

interface ModalDeleteDirectionProps extends Pick<
  AddressBook,
  'setIsLoadingDomicile' | 'fetchAddresses'
> {
  showModalDelete: boolean;
  setShowModal: (isShown: boolean) => void;
  address: ProfileAddress;
}

export function ModalDeleteDirection(props: ModalDeleteDirectionProps) {
  const { showModalDelete, setShowModal, address, setIsLoadingDomicile, fetchAddresses } = props;
  const sheet = useStyles('default-address-list');
  const { hooks } = useExtension();
  const [isDeleting, setIsDeleting] = useState(false);

  async function deleteAddress() {
    setIsDeleting(true);
    const isGone = await deleteFromProfile(address);
    setIsDeleting(false);
    setShowModal(false);
    if (!isGone) {
      refuse('No pudimos eliminar tu dirección. Inténtalo de nuevo.');
      // If the sign-in has run out, another try would fail too.
      await checkSignIn(hooks);
      return;
    }
    tell('Tu dirección se ha eliminado correctamente.');
    setIsLoadingDomicile(true);
    fetchAddresses();
  }

  return (
    <DeletionNotice
      isShown={showModalDelete}
      question="¿Seguro que deseas eliminar esta dirección?"
      text="Recuerda que esta acción no se puede deshacer."
      sheet={{
        ...sheet,
        containerButtonExitCreateListCustom: sheet.containerButtonExitCreateList,
        containerTextDescription: sheet.containerTextDeleteVrumo,
        textClearConfirmation: sheet.textDeleteVrumo,
      }}
      isDeleting={isDeleting}
      onClose={() => setShowModal(false)}
      onDelete={deleteAddress}
    />
  );
}
