import { View } from 'react-native';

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
  onSubmit: (name: string, fromProductCard: boolean) => void;
}

export function SuggestedProducts({
  sheet,
  products,
  isLoading,
  onSubmit,
}: SuggestedProductsProps) {
  if (isLoading) {
    return (
      <View style={sheet.containerLoadingSuggestions}>
        <Loading />
      </View>
    );
  }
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
