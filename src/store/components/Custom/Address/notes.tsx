/*
 * Draws what the address book shows in the place of its cards, an invitation to add a first
 * address or a failure with a retry, and the button for adding one. The invitation and the button
 * take their looks from the `sheet` of the caller, the failure from the local `styles`. None of
 * them keeps state: presses go straight to the callbacks they were given.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Button, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { AddAddressPicture, LocationPicture } from './pictures';

interface AddAddressButtonProps {
  sheet: Sheet;
  /**
   * Comes apart from `sheet` so that each place can give the button its own outer look;
   * `NoAddresses` passes `buttonEmptyAddressList`.
   */
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const AddAddressButton = ({ sheet, style, onPress }: AddAddressButtonProps) => (
  <Button style={style} onPress={onPress}>
    <View style={sheet.containerCreateAddressVrumo}>
      <View style={sheet.containerIconCreateAddressVrumo}>
        <AddAddressPicture />
      </View>
      <Text style={sheet.buttonRegisterText}>Agregar dirección</Text>
    </View>
  </Button>
);

/** What the address book says in the place of addresses. */

export const NoAddresses = ({ sheet, add }: { sheet: Sheet; add: () => void }) => (
  <View style={sheet.containerEmptyIn}>
    <ScrollView contentContainerStyle={sheet.container}>
      <View style={sheet.iconContainer}>
        <LocationPicture />
      </View>
      <Text style={sheet.textEmpty} accessibilityRole="header">
        {'¡Aún no has guardado \n ninguna dirección!'}
      </Text>
      <Text style={sheet.textDarkEmpty}>
        {
          'Agrega o edita tus direcciones frecuentes,\n nómbralas para encontrarlas fácilmente y \n ahorra tiempo en tus pedidos.'
        }
      </Text>
    </ScrollView>
    <FootRoom style={sheet.containerEmptyButtons}>
      <AddAddressButton sheet={sheet} style={sheet.buttonEmptyAddressList} onPress={add} />
    </FootRoom>
  </View>
);

export const UnreadAddresses = ({ retry }: { retry: () => void }) => (
  <ScrollView style={styles.ground} contentContainerStyle={styles.middle}>
    <LoadFailure title="No pudimos cargar tus direcciones" retry={retry} />
  </ScrollView>
);

/**
 * `flexGrow` stretches short content to the full height, without which `justifyContent` would have
 * no room to centre it. Taller content still scrolls.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colours.ground },
  middle: { flexGrow: 1, justifyContent: 'center' },
});
