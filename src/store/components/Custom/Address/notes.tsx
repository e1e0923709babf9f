import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, mainButton, texts } from '@/theme/looks';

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
  <View style={styles.note}>
    <Text style={styles.title} accessibilityLiveRegion="polite">
      No pudimos cargar tus direcciones
    </Text>
    <Text style={styles.text}>Revisa tu conexión e inténtalo otra vez.</Text>
    <Button style={mainButton} onPress={retry}>
      <Text style={styles.retry}>Volver a intentar</Text>
    </Button>
  </View>
);

const styles = StyleSheet.create({
  note: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
  retry: { ...texts.body, color: colours.ground },
});
