import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCommons } from '@/framework/commerce/useCommons';
import { useStyles } from '@/framework/styles/useStyles';
import { isSameAddress, isSamePlace } from '@/state/address/isSameAddress';
import type { ProfileAddress } from '@/state/address/types';
import { GeoManagerMachineConfig } from '@/state/store/GeoManagerMachineConfig';
import { Loading } from '@/store/components/common/Loading/Loading';

import { AddAddressButton } from './AddAddressButton';
import { AddressFormSheet } from './AddressFormSheet';
import { AddressList } from './AddressList';
import { NoAddresses, UnreadAddresses } from './notes';
import type { AddressBook } from './types';
import { useAddresses } from './useAddresses';
import { useFormSheet } from './useFormSheet';
import { useNotices } from './useNotices';

const { machineName } = GeoManagerMachineConfig;

/** The customer's address book: where orders go, and where else they could. */
export function Domicile() {
  const sheet = useStyles('default-domicile');
  const { bottom } = useSafeAreaInsets();
  const { StateMachine } = useCommons();
  const geo = StateMachine.getData(machineName)!.context;
  const { addresses, hasFailed, isLoadingDomicile, setIsLoadingDomicile, fetchAddresses } =
    useAddresses(geo.addAddressForm);
  const form = useFormSheet();
  const { notices, hasNotice, closeNotice, forgetNotices, ...setters } = useNotices();

  const isAdding = geo.selectedView === 'register-address';
  const isSheetOpen = form.isOpen || isAdding;
  const edited = isAdding ? undefined : form.edited;
  function closeSheet() {
    form.close();
    if (isAdding) StateMachine.send(machineName, 'REGISTERED-ADDRESS');
  }

  // They would stand above the next screen too.
  useOnBlur(() => {
    closeSheet();
    forgetNotices();
  });

  function retry() {
    setIsLoadingDomicile(true);
    fetchAddresses();
  }

  const book: AddressBook = { setIsLoadingDomicile, fetchAddresses, ...setters };
  const isEmpty = addresses.length === 0;
  /** Not one that was changed in the profile while orders still go to the old street. */
  const isMain = (address: ProfileAddress) =>
    isSameAddress(address, geo.addAddressForm) && isSamePlace(address, geo.addAddressForm);
  return (
    <View style={sheet.containerInfoVrumo}>
      <View style={sheet.containerEmpty} aria-hidden={isLoadingDomicile}>
        {hasFailed ? (
          <UnreadAddresses retry={retry} />
        ) : isEmpty ? (
          !isLoadingDomicile && <NoAddresses sheet={sheet} add={() => form.open()} />
        ) : (
          <>
            <ScrollView
              style={sheet.scrollViewVrumo}
              contentContainerStyle={sheet.containerScrollview}
              showsVerticalScrollIndicator={false}
              nestedScrollEnabled
            >
              {addresses.map((address, index) => (
                <AddressList
                  key={address.id ?? index}
                  address={address}
                  index={index}
                  isActive={isMain(address)}
                  setAddressToEdit={form.open}
                  {...book}
                />
              ))}
            </ScrollView>
            <View style={[sheet.containerButtons, { paddingBottom: 12 + bottom }]}>
              <AddAddressButton
                sheet={sheet}
                style={sheet.buttonRegister}
                onPress={() => form.open()}
              />
            </View>
          </>
        )}
      </View>
      {isLoadingDomicile && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}

      {/* Of each notice there is one: above an open sheet a phone shows only what lies inside it. */}
      {!isSheetOpen && notices}
      <AddressFormSheet
        sheet={sheet}
        isOpen={isSheetOpen}
        edited={edited}
        close={hasNotice ? closeNotice : closeSheet}
        notices={notices}
        hasNotice={hasNotice}
        addressNames={namesOf(addresses.filter((address) => address !== edited?.address))}
        {...form.pickers}
        {...book}
      />
    </View>
  );
}

function useOnBlur(react: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(react);
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);
}

/** In lower case. A cart knows an address by its first name, also once it has another. */
const namesOf = (addresses: ProfileAddress[]): string[] =>
  addresses
    .flatMap(({ addressName = '', addressId = '' }) => [addressName, addressId])
    .map((name) => name.toLowerCase());

const styles = StyleSheet.create({
  // The cards keep their place beneath.
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(247,247,247,0.8)',
  },
});
