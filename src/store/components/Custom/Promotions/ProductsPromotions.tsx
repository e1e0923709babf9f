import { StyleSheet, View } from 'react-native';

import { truncate } from '@/framework/utilities/truncate';
import type { PromotionProduct } from '@/state/promotions/Promotion';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Text } from '@/store/components/common/primitives';
import { colours, texts } from '@/theme/looks';

import { ProductPicture } from '../ProductCard/ProductPicture';

/** What is cheaper with a promotion, as soon as that is known. */
export const ProductsPromotions = ({ productsData }: { productsData?: PromotionProduct[] }) =>
  productsData ? (
    productsData.map(({ id, img_plu, nombre_categoria, copy }) => (
      <View key={id} style={styles.product}>
        {!!img_plu && <ProductPicture src={img_plu} isUpload width={size} height={size} />}
        <View style={styles.texts}>
          <Text style={styles.category}>{truncate(nombre_categoria, 33)}</Text>
          <Text style={texts.secondary}>{truncate(copy, 37)}</Text>
        </View>
      </View>
    ))
  ) : (
    <GreyShapes>
      {[1, 2, 3].map((place) => (
        <View key={place} style={styles.product}>
          <View style={styles.awaited} />
        </View>
      ))}
    </GreyShapes>
  );

const size = 52;

const styles = StyleSheet.create({
  product: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12 },
  texts: { flex: 1, gap: 4 },
  category: { ...texts.strong, color: colours.choice },
  awaited: { ...grey, flex: 1, height: size },
});
