/*
 * Shows the suggestions in one of three states: a loading box of fixed height, nothing at all, or
 * a titled list of cards. Each card has a `FailureBoundary` of its own, so the boundaries divide
 * the list card by card.
 */
import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { FailureBoundary } from '@/framework/screens/FailureBoundary';
import type { NormalizedProduct } from '@/state/catalog/types';
import { Loading } from '@/store/components/common/Loading/Loading';
import { Text } from '@/store/components/common/primitives';

import { SearchRelatedProductCard } from './SearchRelatedProductCard';

interface SuggestedProductsProps {
  sheet: Sheet;
  products: NormalizedProduct[];
  isLoading: boolean;
  /**
   * Goes to each card unchanged, and a card calls it with the product's name and true.
   */
  onSubmit: (name: string, fromProductCard: boolean) => void;
}

export function SuggestedProducts({
  sheet,
  products,
  isLoading,
  onSubmit,
}: SuggestedProductsProps) {
  // Has to come before the check for an empty list: `useSuggestions` empties the products while it
  // loads, and the other order would show nothing instead of the loading box.
  if (isLoading) {
    return (
      <View style={[sheet.containerLoadingSuggestions, styles.awaited]}>
        <Loading />
      </View>
    );
  }
  // Leaves out the title too, so that no heading stands above an empty list.
  if (products.length === 0) return null;
  return (
    <>
      <Text style={sheet.modalTextSubtitle} accessibilityRole="header">
        Productos relacionados
      </Text>
      <View style={sheet.modalListStyles}>
        {products.map((product, index) => (
          <FailureBoundary key={index} part="tarjeta de producto">
            <SearchRelatedProductCard product={product} onSubmit={onSubmit} />
          </FailureBoundary>
        ))}
      </View>
    </>
  );
}

// With its margins as high as three products with their title: what lies below moves when the wait begins, not again
// under a finger when it ends.
const styles = StyleSheet.create({ awaited: { height: 301 } });
