import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { activeHome } from '@/state/store/activeSalesChannel';
import { useIsExpress } from '@/state/store/useIsExpress';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, mainButton, mainButtonText, texts, touchSize } from '@/theme/looks';

import { useStoreSwitch } from '../StoreSwitch/useStoreSwitch';

/** What a page says in the place of its product. */

interface PageProblemProps {
  problem: 'missing' | 'failure' | undefined;
  retry: () => void;
}

export function PageProblem({ problem, retry }: PageProblemProps) {
  if (problem === 'missing') return <Missing />;
  return <LoadFailure title="No pudimos cargar el producto" retry={retry} />;
}

/** What one store doesn't sell, the other one may: the page follows its customer there. */
function Missing() {
  const { Navigation, StateMachine } = useCommons();
  const isExpress = useIsExpress();
  const { enterStore, cover } = useStoreSwitch();
  const [title, text] = isExpress
    ? ['Este producto no está en Vrumo', 'Míralo en la tienda Norvanta o busca aquí otro parecido.']
    : ['Este producto no existe', 'Puede que ya no lo vendamos. Busca otro parecido.'];
  return (
    <View style={styles.note}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <Button style={mainButton} onPress={() => Navigation.linkTo(activeHome(StateMachine))}>
        <Text style={mainButtonText}>Buscar productos</Text>
      </Button>
      {isExpress && (
        <Button style={styles.otherButton} onPress={() => enterStore(false, () => {})}>
          <Text style={styles.otherText}>Ver en Norvanta</Text>
        </Button>
      )}
      {cover}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, color: colours.quiet, textAlign: 'center' },
  otherButton: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: 24 },
  otherText: { ...mainButtonText, color: colours.choice },
});
