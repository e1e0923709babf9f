import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { formatPrice } from '@/state/catalog/prices';
import type { ShownProduct } from '@/state/catalog/types';
import { Text } from '@/store/components/common/primitives';

import { QuantitySelector } from '../AddToCart/QuantitySelector';
import { ProductPicture } from '../ProductCard/ProductPicture';

/** A part of a kit, with what is chosen of it. */
export const ProductCard = ({ product, styles }: { product: ShownProduct; styles: Sheet }) => (
  <View style={styles.containerFractionalProduct}>
    <View style={styles.leftContainerFractionalProduct}>
      <ProductPicture
        src={product.images?.[0]?.url}
        width={68}
        height={68}
        style={styles.imageFractionalProduct}
      />
    </View>
    <View style={styles.rightContainerFractionalProduct}>
      <Text style={styles.nameTextFractionalProduct}>{product.name}</Text>
      <Text style={styles.priceTextFractionalProduct}>
        {product.price?.AvailableQuantity ? formatPrice(product.price.value) : 'Agotado'}
      </Text>
      <QuantitySelector
        variant="detailFractional"
        style="default-product-detail"
        product={product}
      />
    </View>
  </View>
);
