import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';

import { formatPrice } from '../ProductSearch/prices';
import type { ProductCardProps } from './types';

/** A first version: picture, name and price. */
export function ProductCard({ product, imgProps }: ProductCardProps) {
  const { Navigation } = useCommons();
  const { price } = product;
  return (
    <Pressable
      style={styles.card}
      accessibilityRole="button"
      onPress={() => Navigation.linkTo(`/product${product.path}`)}
    >
      <Image source={product.images?.[0]?.url} style={imgProps} contentFit="contain" />
      <Text numberOfLines={2}>{product.name}</Text>
      <View>
        <Text>{price ? formatPrice(price.value) : 'Agotado'}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ card: { width: 160, height: 260, padding: 8 } });
