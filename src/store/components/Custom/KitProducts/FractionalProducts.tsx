/*
 * Draws a card for each part of a kit and, below them, a summary of what is chosen. Quantities
 * aren't passed between them: the summary gets the same parts and reads their quantities from the
 * cart store.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { NormalizedProductDetail } from '@/state/catalog/types';
import { kitParts } from '@/state/product/kitParts';
import { Text } from '@/store/components/common/primitives';

import { ProductCard } from './ProductCard';
import { Summary } from './Summary';

interface FractionalProductsProps {
  product: NormalizedProductDetail;
  styles: Sheet;
  /** Where the choice begins. */
  ref?: Ref<View>;
}

/** The parts of a kit, of which the customer chooses how many they want. Nothing for other products. */
export function FractionalProducts({ product, styles, ref }: FractionalProductsProps) {
  const parts = kitParts(product);
  // Without parts the title and the summary are left out as well.
  if (parts.length === 0) return null;
  // With collapsable off, Android doesn't flatten the title's View away, which would leave the ref
  // nothing to measure.
  return (
    <>
      <View ref={ref} style={own.title} collapsable={false}>
        <Text style={styles.titleSkuDisplayName} accessibilityRole="header">
          Elige qué llevar
        </Text>
      </View>
      {parts.map((part) => (
        <ProductCard key={part.id} product={part} styles={styles} />
      ))}
      <Summary parts={parts} styles={styles} />
    </>
  );
}

const own = StyleSheet.create({ title: { paddingTop: 12, paddingBottom: 8 } });
