import { StyleSheet, View } from 'react-native';

import { useIsAgeUnconfirmed } from '@/state/checkout/age/useIsAgeUnconfirmed';
import type { CartRestrictions } from '@/state/checkout/types';

import { PdpRestrictionBanner } from '../ProductDetail/PdpRestrictionBanner';

/** Says what the law asks for, until the customer has confirmed their age. */
export const AgeNote = ({ restrictions }: { restrictions: CartRestrictions }) => (
  <View style={styles.place}>
    <PdpRestrictionBanner
      restrictedMessagesCart={restrictions}
      restrictedProductsInCart={useIsAgeUnconfirmed(restrictions)}
    />
  </View>
);

const styles = StyleSheet.create({ place: { marginHorizontal: 16 } });
