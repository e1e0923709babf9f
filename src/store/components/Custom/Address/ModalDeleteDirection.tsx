import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { refuse, tell } from '@/framework/toasts/topToasts';
import { deleteFromProfile } from '@/state/address/profileAddresses';
import type { ProfileAddress } from '@/state/address/types';
import { icons } from '@/store/components/common/Icons/icons';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';

import type { AddressBook } from './types';

interface ModalDeleteDirectionProps extends Pick<
  AddressBook,
  'setIsLoadingDomicile' | 'fetchAddresses'
> {
  showModalDelete: boolean;
  setShowModal: (isShown: boolean) => void;
  address: ProfileAddress;
}

const question = '¿Seguro que deseas eliminar esta dirección?';

export function ModalDeleteDirection(props: ModalDeleteDirectionProps) {
  const { showModalDelete, setShowModal, address, setIsLoadingDomicile, fetchAddresses } = props;
  const sheet = useStyles('default-address-list');
  const [isDeleting, setIsDeleting] = useState(false);

  function close() {
    if (!isDeleting) setShowModal(false);
  }

  async function deleteAddress() {
    setIsDeleting(true);
    const isGone = await deleteFromProfile(address);
    setIsDeleting(false);
    setShowModal(false);
    if (!isGone) {
      refuse('No pudimos eliminar tu dirección. Inténtalo de nuevo.');
      return;
    }
    tell('Tu dirección se ha eliminado correctamente.');
    setIsLoadingDomicile(true);
    fetchAddresses();
  }

  return (
    <NoticeModal isShown={showModalDelete} title={question} sheet={sheet} onClose={close}>
      <View style={sheet.modalContainerDelete}>
        <View style={sheet.containerButtonExitCreateList}>
          <Button style={sheet.buttonExitCreateList} accessibilityLabel="Cerrar" onPress={close}>
            <icons.ExitIcon />
          </Button>
        </View>
        <Text style={sheet.textModal} accessibilityRole="header">
          {question}
        </Text>
        <View style={sheet.containerTextDeleteVrumo}>
          <Text style={sheet.textDeleteVrumo}>Recuerda que esta acción no se puede deshacer.</Text>
        </View>
        <View style={sheet.containerButtonsDelete}>
          <Button style={sheet.buttonCancel} disabled={isDeleting} onPress={close}>
            <Text style={sheet.textButtonCancel}>No</Text>
          </Button>
          <Button style={sheet.buttonAcept} isLoading={isDeleting} onPress={deleteAddress}>
            <Text style={sheet.textAceptButton}>Si</Text>
          </Button>
        </View>
      </View>
    </NoticeModal>
  );
}
