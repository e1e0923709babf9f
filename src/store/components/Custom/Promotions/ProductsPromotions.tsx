import { StyleSheet, View } from 'react-native';

import { truncate } from '@/framework/utilities/truncate';
import type { PromotionProduct } from '@/state/promotions/Promotion';
import { Text } from '@/store/components/common/primitives';
import { colours, texts } from '@/theme/looks';

import { ProductPicture } from '../ProductCard/ProductPicture';

/** What is cheaper with a promotion. */
export const ProductsPromotions = ({ productsData }: { productsData: PromotionProduct[] }) => (
  <View style={styles.products}>
    <Text style={styles.heading}>Productos de tu promoción</Text>
    {productsData.map(({ id, img_plu, nombre_categoria, copy }) => (
      <View key={id} style={styles.product}>
        <ProductPicture src={img_plu} width={52} height={52} />
        <View style={styles.texts}>
          <Text style={styles.category}>{truncate(nombre_categoria, 33)}</Text>
          <Text style={texts.secondary}>{truncate(copy, 37)}</Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  products: { gap: 12 },
  heading: { ...texts.body, fontFamily: texts.sectionTitle.fontFamily },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  category: { ...texts.body, fontFamily: texts.sectionTitle.fontFamily, color: colours.choice },
});
