import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useHasPainted } from '@/framework/screens/useHasPainted';
import { useRetryOnline } from '@/store/components/common/Failure/useRetryOnline';
import { Loading } from '@/store/components/common/Loading/Loading';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

interface BarNoteProps {
  sheet: Sheet;
  hasFailed?: boolean;
  retry: () => void;
}

/** Stands in the bottom bar until there is something to buy, and is as high as what comes. */
export function BarNote({ sheet, hasFailed, retry }: BarNoteProps) {
  const hasPainted = useHasPainted();
  return (
    <View style={[sheet.containerQuantityAddToCart, styles.bar]}>
      {hasFailed ? <Failure retry={retry} /> : hasPainted && <Loading sizeCircle={32} />}
    </View>
  );
}

function Failure({ retry }: Pick<BarNoteProps, 'retry'>) {
  useRetryOnline(retry);
  return (
    <>
      <Text style={styles.text} accessibilityLiveRegion="polite" maxFontSizeMultiplier={1.3}>
        No pudimos cargar todo el producto.
      </Text>
      <Button style={styles.button} onPress={retry}>
        <Text style={styles.buttonText} maxFontSizeMultiplier={1.3}>
          Volver a intentar
        </Text>
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { height: 88, paddingHorizontal: 16, gap: 12 },
  text: { ...texts.body, flex: 1 },
  button: { minHeight: touchSize, justifyContent: 'center' },
  buttonText: { ...texts.sectionTitle, fontSize: texts.body.fontSize, color: colours.choice },
});
