import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { countUnits } from '@/state/orders/sortOrder';
import { Button, Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

import { ProductPicture } from '../ProductCard/ProductPicture';
import { type BoughtProduct, ModalProductList } from './ModalProductList';

interface CardItemsProps {
  /** The orders, of which the first is shown. */
  data: { orderId: string; items?: BoughtProduct[] }[];
}

const size = 38;
const mostThumbnails = 3;

/** The first products of an order, each partly under the next. The last one counts the others and opens their list. */
export function CardItems({ data }: CardItemsProps) {
  const [isListShown, setIsListShown] = useState(false);
  const sheet = useStyles('order-detail');
  const { orderId = '', items = [] } = data[0] ?? {};

  const shown = items.slice(0, mostThumbnails);
  const counted = shown.pop();
  if (!counted) return null;
  const units = countUnits(items);
  const count = `+${units - shown.length}`;
  const overlap = items.length < mostThumbnails ? 18 : 12;

  return (
    <View style={sheet.containerImage}>
      {shown.map(({ images }, index) => (
        <View key={index} style={[sheet.cardImages, styles.thumbnail, { marginRight: -overlap }]}>
          <ProductPicture src={images[0]?.url} width={size} height={size} />
        </View>
      ))}
      <Button
        style={styles.touchable}
        accessibilityLabel={`${count}: ver los productos del pedido`}
        onPress={() => setIsListShown(!isListShown)}
      >
        <View style={[sheet.cardImages, styles.thumbnail]}>
          <ProductPicture src={counted.images[0]?.url} width={size} height={size} blurRadius={10} />
          <View style={[StyleSheet.absoluteFill, styles.veil]}>
            <Text style={sheet.textCardImages}>{count}</Text>
          </View>
        </View>
      </Button>
      {isListShown && (
        <ModalProductList
          orderId={orderId}
          quantities={units}
          products={items}
          showProductsList
          setShowProductsList={setIsListShown}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  thumbnail: { overflow: 'hidden', width: size, height: size, borderRadius: 8 },
  touchable: {
    alignItems: 'center',
    justifyContent: 'center',
    width: touchSize,
    height: touchSize,
    margin: (size - touchSize) / 2,
  },
  // Keeps the number legible on every picture.
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
});
