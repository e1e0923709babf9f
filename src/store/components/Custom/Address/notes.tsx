import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { Text } from '@/store/components/common/primitives';

import { AddAddressButton } from './AddAddressButton';
import { LocationPicture } from './pictures';

/** What the address book says in the place of addresses. */

export const NoAddresses = ({ sheet, add }: { sheet: Sheet; add: () => void }) => (
  <View style={sheet.containerEmptyIn}>
    <View style={sheet.container}>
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
    </View>
    <View style={sheet.containerEmptyButtons}>
      <AddAddressButton sheet={sheet} style={sheet.buttonEmptyAddressList} onPress={add} />
    </View>
  </View>
);

export const UnreadAddresses = ({ retry }: { retry: () => void }) => (
  <View style={styles.filling}>
    <LoadFailure title="No pudimos cargar tus direcciones" retry={retry} />
  </View>
);

const styles = StyleSheet.create({ filling: { flex: 1, justifyContent: 'center' } });
