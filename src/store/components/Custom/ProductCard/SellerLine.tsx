import { View } from 'react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import type { NormalizedProduct } from '@/state/catalog/types';

import { OneLine } from './CardPrices';

interface SellerLineProps {
  product: NormalizedProduct;
  sheet: Sheet;
}

/** Who sells the product. It is hidden for the categories that the content team has blocked. */
export function SellerLine({ product: { categories, vendor = '' }, sheet }: SellerLineProps) {
  const blocked = useCmsConfigStore(({ context }) => context?.blockedCategories);
  if (!blocked?.isActive) return null;
  const isBlocked = blocked.categories?.some((text) =>
    categories?.some((path) => path.includes(text)),
  );
  if (isBlocked) return null;

  return (
    <View style={sheet.sellerInfoContainer}>
      <OneLine style={sheet.sellerInfoLabel}>
        Vendido por: <OneLine style={sheet.sellerLabel}>{vendor}</OneLine>
      </OneLine>
    </View>
  );
}
