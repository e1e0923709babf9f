import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { readCodePromotion } from '@/state/promotions/employeePromotions';
import type { Promotion } from '@/state/promotions/Promotion';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { colours, corners, mainButton, mainButtonText, texts } from '@/theme/looks';

import { employeePromotions } from './families';
import { MyPromosActionSheet } from './MyPromosActionSheet';

/** The code that employees show in a shop, and what it is good for. */
export function PromotionCode({ code }: { code: string }) {
  const { hooks } = useExtension();
  const { reading, answer, readAgain } = useRenewedReading(() => readCodePromotion(hooks));
  const promotion = answer?.[0];
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.label}>Código</Text>
        <Text style={styles.code}>{inPairs(code)}</Text>
      </View>
      {(promotion || reading !== 'done') && (
        <View style={styles.body}>
          {promotion ? (
            <CodePromotion promotion={promotion} />
          ) : reading === 'failed' ? (
            <RetryNote text="No pudimos cargar para qué sirve." retry={readAgain} />
          ) : (
            <GreyShapes>
              <View style={styles.awaited} />
            </GreyShapes>
          )}
        </View>
      )}
    </View>
  );
}

function CodePromotion({ promotion }: { promotion: Promotion }) {
  const [showActionSheet, setShowActionSheet] = useState(false);
  return (
    <>
      <Text style={texts.sectionTitle}>{promotion.titulo}</Text>
      <Text style={styles.text}>{promotion.descripcion}</Text>
      <Button style={styles.button} onPress={() => setShowActionSheet(true)}>
        <Text style={mainButtonText}>Más información</Text>
      </Button>
      <MyPromosActionSheet
        promotion={promotion}
        family={employeePromotions}
        showActionSheet={showActionSheet}
        setShowActionSheet={setShowActionSheet}
      />
    </>
  );
}

/** "40 12 34" */
const inPairs = (code: string) => code.replace(/\d\d(?=.)/g, '$& ');

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: corners.card,
    borderWidth: 1,
    borderColor: colours.line,
    backgroundColor: colours.ground,
  },
  head: { alignItems: 'center', padding: 12, backgroundColor: theme.palette.gray.D100 },
  label: { ...texts.body, color: colours.ground },
  code: {
    fontFamily: theme.fonts.primary.extraBold,
    fontSize: theme.fontSize[14],
    textAlign: 'center',
    color: colours.ground,
  },
  body: { gap: 8, padding: 16 },
  text: { ...texts.body, lineHeight: 20 },
  button: { ...mainButton, marginTop: 8 },
  awaited: { ...grey, height: 124 },
});
