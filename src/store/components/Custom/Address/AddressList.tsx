/*
 * Draws one address as a card that makes it the main one when pressed, with buttons to edit and
 * delete it. A press turns the address into the form that the cart takes and hands it to
 * `deliverTo`, while the book shows that it is loading. Editing is passed up to the book, but the
 * question before a deletion is kept here, for each address on its own. The main address can be
 * neither chosen again nor deleted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LateTaps } from '@/device/modal/LateTaps';
import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { isSignedIn } from '@/state/session/isSignedIn';
import type { ProfileAddress, SelectedAddress } from '@/state/address/types';
import { wholeStreet } from '@/state/address/wholeStreet';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { capitalizeAddress, esIdAleatorio } from './addressNames';
import type { AddressToEdit } from './EditAddressForm';
import { ModalDeleteDirection } from './ModalDeleteDirection';
import { EditAddress } from './pictures';
import type { AddressBook } from './types';
import { useDeliverTo } from './useDeliverTo';

interface AddressListProps extends AddressBook {
  address: ProfileAddress;
  /** Its place among the others, from 0. */
  index: number;
  /** Whether orders go there. */
  isActive: boolean;
  /**
   * Gets the address together with the label that the customer sees, which may differ from the
   * stored name.
   */
  setAddressToEdit: (edited: AddressToEdit) => void;
}

/** One address of the book. A press has the orders go there. */
export function AddressList({ address, index, isActive, ...book }: AddressListProps) {
  const sheet = useStyles('default-address-list');
  const { StateMachine } = useCommons();
  const deliverTo = useDeliverTo(book);
  const [showModalDelete, setShowModalDelete] = useState(false);
  // An address may come without a name. The empty default keeps the check below from getting
  // undefined.
  const { addressName = '', city } = address;
  // A name that `esIdAleatorio` recognises is replaced by the address's place, counted from 1:
  // index 0 reads "Dirección 1". The accessibility labels of both buttons use the result too.
  const label = esIdAleatorio(addressName) ? `Dirección ${index + 1}` : addressName;

  async function handleOnSelected() {
    // Set before the request and cleared after it, so the mark covers the whole wait for
    // `deliverTo`.
    book.setIsLoadingDomicile(true);
    // Gets a copy, not the address itself. With a `cacheId`, an address named "Oficina" gets
    // "Oficina" as its `addressId`; without one it keeps its own `addressId`. In both cases
    // `cacheId` becomes the address's `id`, and a lacking country becomes "COL".
    await deliverTo(selectionOf(address));
    book.setIsLoadingDomicile(false);
  }

  return (
    <View>
      <Button
        style={isActive ? sheet.isActiveAddressVrumo : sheet.containerListVrumo}
        activeOpacity={0.9}
        disabled={isActive}
        onPress={handleOnSelected}
      >
        <View style={sheet.containerCardAddressVrumo}>
          <View style={styles.head}>
            <Text style={sheet.textNumberAddressVrumo} numberOfLines={1}>
              {label}
            </Text>
            {isActive && (
              <Text style={sheet.textAddressSelectedVrumo}>Principal para domicilios</Text>
            )}
          </View>
          <Text
            style={isActive ? sheet.textStreetAddressVrumo : sheet.textStreetSecondaryAddress}
            numberOfLines={1}
          >
            {wholeStreet(address)}
          </Text>
          <Text style={sheet.textCityAddressVrumo}>{capitalizeAddress(city)}</Text>
          {!isActive && (
            <Text style={[sheet.textAddressSelectedVrumo, styles.offer]}>
              Establecer como principal
            </Text>
          )}
        </View>
      </Button>

      <View style={styles.buttons}>
        <Button
          style={sheet.buttonsVrumo}
          accessibilityLabel={`Editar ${label}`}
          onPress={() => book.setAddressToEdit({ address, addressNameIdentifier: label })}
        >
          <EditAddress color="#424242" width={26} height={26} />
        </Button>
        {isSignedIn(StateMachine) && !!address.cacheId && (
          <Button
            style={sheet.buttonsVrumo}
            accessibilityLabel={`Eliminar ${label}`}
            disabled={isActive}
            onPress={() => setShowModalDelete(true)}
          >
            <icons.Delete color={isActive ? '#7E7E7E' : '#424242'} width={18} height={20} />
          </Button>
        )}
      </View>
      <LateTaps />
      <ModalDeleteDirection
        showModalDelete={showModalDelete}
        setShowModal={setShowModalDelete}
        address={address}
        setIsLoadingDomicile={book.setIsLoadingDomicile}
        fetchAddresses={book.fetchAddresses}
      />
    </View>
  );
}

/** The cart knows an address of the profile by its name, and its own ones by their ids. */
const selectionOf = (address: ProfileAddress): SelectedAddress => ({
  ...address,
  isDisposable: false,
  country: address.country || 'COL',
  addressId: address.cacheId ? address.addressName : address.addressId,
  cacheId: address.id,
});

/**
 * The buttons are laid over the top right corner of the card and are siblings of it, not children,
 * so that a press on them doesn't choose the address. The head takes 70% of the width to leave
 * them room.
 */
const styles = StyleSheet.create({
  // As high as the buttons beside it, so that these lie over no text.
  head: { width: '70%', minHeight: 38, justifyContent: 'center' },
  offer: {
    marginTop: 8,
    paddingTop: 8,
    borderTopWidth: 1,
    borderColor: colours.line,
    textAlign: 'right',
  },
  buttons: { position: 'absolute', top: 5, right: 5, flexDirection: 'row' },
});
