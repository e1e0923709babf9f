import { StyleSheet, View } from 'react-native';

import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { Loading } from '@/store/components/common/Loading/Loading';
import { LiveText, Text } from '@/store/components/common/primitives';
import { colours, texts } from '@/theme/looks';

import { EmptySearchPicture } from './pictures';

/** What a list says in the place of products. */

export const NothingFound = () => (
  <View style={[styles.note, styles.tall]}>
    <EmptySearchPicture />
    <LiveText style={styles.title} accessibilityRole="header">
      No encontramos ningún producto
    </LiveText>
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

/** Stands below the products, where the next ones will. */
export const MoreAhead = ({ isLoading }: { isLoading: boolean }) => (
  <View style={styles.more}>{isLoading && <Loading sizeCircle={30} />}</View>
);

const styles = StyleSheet.create({
  note: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  tall: { minHeight: 400 },
  /** As high without the ring as with it, or the ring would appear below the visible part. */
  more: { height: 62, justifyContent: 'center' },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
});
