import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { activeHome } from '@/state/store/activeSalesChannel';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { Loading } from '@/store/components/common/Loading/Loading';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, mainButton, mainButtonText, texts } from '@/theme/looks';

/** What a page says in the place of its product. */

interface PageProblemProps {
  problem: 'missing' | 'failure' | undefined;
  retry: () => void;
}

export function PageProblem({ problem, retry }: PageProblemProps) {
  const { Navigation, StateMachine } = useCommons();
  if (problem !== 'missing')
    return <LoadFailure title="No pudimos cargar el producto" retry={retry} />;
  return (
    <View style={styles.note}>
      <Text style={styles.title} accessibilityRole="header">
        Este producto no existe
      </Text>
      <Text style={styles.text}>Puede que ya no lo vendamos. Busca otro parecido.</Text>
      <Button style={mainButton} onPress={() => Navigation.linkTo(activeHome(StateMachine))}>
        <Text style={mainButtonText}>Buscar productos</Text>
      </Button>
    </View>
  );
}

export const PageWaiting = () => (
  <View style={styles.note}>
    <Loading sizeCircle={50} />
  </View>
);

const styles = StyleSheet.create({
  note: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
});
