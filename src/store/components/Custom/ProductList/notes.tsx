import { StyleSheet, View } from 'react-native';

import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { Text } from '@/store/components/common/primitives';
import { colours, texts } from '@/theme/looks';

import { EmptySearchPicture } from './pictures';

/** What a list says in the place of products. */

export const NothingFound = () => (
  <View style={[styles.note, styles.tall]}>
    <EmptySearchPicture />
    <Text style={styles.title} accessibilityRole="header">
      No encontramos ningún producto
    </Text>
    <Text style={styles.text}>
      Lo sentimos, al parecer no hay ningún producto relacionado con tu búsqueda.
    </Text>
  </View>
);

export const MoreLetters = () => (
  <View style={styles.note}>
    <Text style={styles.text}>Escribe al menos tres letras para buscar.</Text>
  </View>
);

export const ListFailure = ({ retry }: { retry: () => void }) => (
  <LoadFailure title="Se produjo un error inesperado" retry={retry} />
);

const styles = StyleSheet.create({
  note: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  tall: { minHeight: 400 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
});
