import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Promotion } from '@/state/promotions/Promotion';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, corners, mainButton, mainButtonText, texts } from '@/theme/looks';

import { ProductPicture } from '../ProductCard/ProductPicture';
import type { PromotionFamily } from './families';
import { MyPromosActionSheet } from './MyPromosActionSheet';

interface PromotionCardProps {
  promotion: Promotion;
  family: PromotionFamily;
}

export function PromotionCard({ promotion, family }: PromotionCardProps) {
  const { url_imagen, titulo, descripcion, tipo_canal, fecha_fin } = promotion;
  const [showActionSheet, setShowActionSheet] = useState(false);
  return (
    // A list measures its rows without their margins.
    <View style={styles.row}>
      <View style={styles.card}>
        <ProductPicture src={url_imagen} isUpload width="100%" {...family.picture} />
        <View style={styles.texts}>
          <Text style={styles.title}>{titulo}</Text>
          <View style={styles.rule} />
          <Text style={styles.text}>{descripcion}</Text>
          <View>
            <Text style={styles.label}>{family.where}</Text>
            {!!tipo_canal && <Text style={styles.channels}>{tipo_canal}</Text>}
          </View>
          {!!fecha_fin && <Text style={styles.label}>{family.until + fecha_fin}</Text>}
          <Button
            style={styles.button}
            accessibilityLabel={`¡Lo quiero! ${titulo}`}
            onPress={() => setShowActionSheet(true)}
          >
            <Text style={mainButtonText}>¡Lo quiero!</Text>
          </Button>
        </View>
      </View>
      <MyPromosActionSheet
        promotion={promotion}
        family={family}
        showActionSheet={showActionSheet}
        setShowActionSheet={setShowActionSheet}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingBottom: 16 },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: corners.card,
    backgroundColor: colours.ground,
  },
  texts: { gap: 12, padding: 16 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  rule: { height: 1, backgroundColor: colours.line },
  text: { ...texts.body, lineHeight: 20, textAlign: 'center' },
  label: { ...texts.secondary, lineHeight: 18, textAlign: 'center' },
  channels: { ...texts.strong, textAlign: 'center' },
  button: { ...mainButton, marginTop: 4 },
});
