import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { findInUse, isSameAddress } from '@/state/address/isSameAddress';
import { readAddresses } from '@/state/address/readAddresses';
import type { ProfileAddress } from '@/state/address/types';
import { wholeStreet } from '@/state/address/wholeStreet';
import type { AddressForm } from '@/state/machines/geoManager/definition';
import { GeoManagerMachineConfig } from '@/state/machines/geoManager/GeoManagerMachineConfig';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Loading } from '@/store/components/common/Loading/Loading';

import { AddressList } from './AddressList';
import { type AddressToEdit, EditAddressForm } from './EditAddressForm';
import { AddAddressButton, NoAddresses, UnreadAddresses } from './notes';
import { RegisterAddress } from './RegisterAddress';
import type { AddressBook } from './types';
import { useNotices } from './useNotices';

const { machineName } = GeoManagerMachineConfig;

/** The customer's address book: where orders go, and where else they could. */
export function Domicile() {
  const sheet = useStyles('default-domicile');
  const { StateMachine } = useCommons();
  const geo = StateMachine.getData(machineName)!.context;
  // Missing in what an earlier version of the app has stored.
  const inUse: AddressForm = geo.addAddressForm ?? {};
  const { addresses, isPartial, hasFailed, fetchAddresses, ...loading } = useAddresses(inUse);
  const { isLoadingDomicile, setIsLoadingDomicile } = loading;
  const { notices, hasNotice, closeNotice, forgetNotices, ...setters } = useNotices();

  const [openForm, setOpenForm] = useState<'new' | 'edited'>();
  /** The address that is edited. It stays when its form is closed, and so does what was typed. */
  const [edited, setEdited] = useState<AddressToEdit>();
  const isAdding = geo.selectedView === 'register-address';
  const shownForm = isAdding ? 'new' : openForm;
  const add = () => setOpenForm('new');
  function edit(address: AddressToEdit) {
    setEdited(address);
    setOpenForm('edited');
  }
  function closeSheet() {
    setOpenForm(undefined);
    if (isAdding) StateMachine.send(machineName, 'REGISTERED-ADDRESS');
  }

  // An open sheet or notice would stand above the next screen too.
  useOnBlur(() => {
    closeSheet();
    forgetNotices();
  });

  function retry() {
    setIsLoadingDomicile(true);
    fetchAddresses({ keepsKnown: true });
  }

  const book: AddressBook = { setIsLoadingDomicile, fetchAddresses, ...setters };
  const isEmpty = addresses.length === 0;
  const main = findInUse(addresses, inUse);
  const formOf = (form: 'new' | 'edited', own?: ProfileAddress) => ({
    sheet: {
      displayActionSheet: shownForm === form,
      closeActionSheet: hasNotice ? closeNotice : closeSheet,
      notices,
      hasNotice,
    },
    addressNames: namesOf(addresses.filter((address) => !own || !isSameAddress(address, own))),
  });

  return (
    <View style={sheet.containerInfoVrumo}>
      <View style={sheet.containerEmpty} aria-hidden={isLoadingDomicile}>
        {hasFailed ? (
          <UnreadAddresses retry={retry} />
        ) : isEmpty ? (
          !isLoadingDomicile && <NoAddresses sheet={sheet} add={add} />
        ) : (
          <>
            <ScrollView
              style={sheet.scrollViewVrumo}
              contentContainerStyle={sheet.containerScrollview}
              showsVerticalScrollIndicator={false}
              nestedScrollEnabled
            >
              {isPartial && (
                <RetryNote text="No pudimos cargar todas tus direcciones." retry={retry} />
              )}
              {addresses.map((address, index) => (
                <AddressList
                  // The address in use may have changed in the profile, under the same id.
                  key={[address.id, wholeStreet(address)].join()}
                  address={address}
                  index={index}
                  isActive={address === main}
                  setAddressToEdit={edit}
                  {...book}
                />
              ))}
            </ScrollView>
            <FootRoom style={[sheet.containerButtons, styles.foot]}>
              <AddAddressButton sheet={sheet} style={sheet.buttonRegister} onPress={add} />
            </FootRoom>
          </>
        )}
      </View>
      {isLoadingDomicile && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}

      {/* An open sheet draws the notices itself: above it a phone shows only what lies inside it. */}
      {!shownForm && notices}
      <RegisterAddress {...book} {...formOf('new')} />
      {edited && (
        <EditAddressForm
          // An address that has changed since gets a new form.
          key={JSON.stringify(edited)}
          {...edited}
          {...book}
          {...formOf('edited', edited.address)}
        />
      )}
    </View>
  );
}

/** The customer's addresses, read when the screen opens and whenever the `chosen` one has changed. */
function useAddresses({ reload, ...chosen }: AddressForm) {
  const { hooks } = useExtension();
  const [known, setKnown] = useState({ addresses: [] as ProfileAddress[], isPartial: false });
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoadingDomicile, setIsLoadingDomicile] = useState(true);
  const reads = useRef(0);

  /** Reads the addresses again. Those that are there stay until the answer comes. */
  function fetchAddresses({ keepsKnown = false } = {}) {
    const read = ++reads.current;
    const canStay = keepsKnown && !hasFailed && known.addresses.length > 0;
    readAddresses(hooks).then((reply) => {
      // Only the answer to the latest read counts.
      if (read !== reads.current) return;
      if (reply.came === 'answer') setKnown(reply.answer);
      setHasFailed(reply.came !== 'answer' && !canStay);
      setIsLoadingDomicile(false);
    });
  }

  const open = useEffectEvent(() => fetchAddresses());
  const choice = JSON.stringify(chosen);
  useEffect(() => open(), [choice]);

  return { ...known, hasFailed, isLoadingDomicile, setIsLoadingDomicile, fetchAddresses };
}

function useOnBlur(react: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(react);
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);
}

/** The names of these addresses in lower case. A cart knows an address by its first name, even after a change. */
const namesOf = (addresses: ProfileAddress[]): string[] =>
  addresses
    .flatMap(({ addressName = '', addressId = '' }) => [addressName, addressId])
    .map((name) => name.toLowerCase());

const styles = StyleSheet.create({
  foot: { paddingBottom: 12 },
  // The cards keep their place beneath.
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(247,247,247,0.8)',
  },
});
