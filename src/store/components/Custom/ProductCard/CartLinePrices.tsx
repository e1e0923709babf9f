import { Text, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { lineTotal } from '@/state/cart/lines/lineTotal';
import type { CartItem } from '@/state/cart/types';
import { formatPrice } from '@/state/catalog/prices';

import { OldPrice } from './OldPrice';
import { WholePrice } from './WholePrice';

/** What one unit of a line costs, and all of them. */
export function CartLinePrices({ line, sheet }: { line: CartItem; sheet: Sheet }) {
  const { price, quantity, isFree } = line;
  const value = price?.value ?? 0;
  const total = lineTotal(line);
  const listTotal = (price?.listPrice ?? 0) * quantity;
  const isReduced = (price?.discountPercentage ?? 0) > 0 && listTotal > total;

  return (
    <View style={sheet.containerPrice}>
      {!isFree && value > 0 ? (
        <Text style={sheet.productPriceUnit}>
          {formatPrice(lineTotal({ ...line, quantity: 1 }))} por 1 un.
        </Text>
      ) : null}
      <View style={sheet.containerPrices}>
        {isReduced ? (
          <OldPrice style={sheet.productPricePrevious}>{formatPrice(listTotal)}</OldPrice>
        ) : null}
        <WholePrice style={sheet.producPrice}>
          {value > 0 ? formatPrice(total) : isFree ? 'Gratis' : 'Agotados'}
        </WholePrice>
      </View>
    </View>
  );
}
