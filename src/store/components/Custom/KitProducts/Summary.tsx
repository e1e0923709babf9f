/*
 * Adds up the units and prices of a kit's parts as the customer has set them, whether or not they
 * are in the cart yet, and follows the cart store as the quantities change.
 */
import { View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';

import type { Sheet } from '@/framework/documents';
import { useCartStore } from '@/state/cart/useCartStore';
import { formatPrice } from '@/state/catalog/prices';
import type { ShownProduct } from '@/state/catalog/types';
import { Text } from '@/store/components/common/primitives';

import { unitsOf } from '../AddToCart/buttonState';

/** What the steppers of a kit say together. */
export function Summary({ parts, styles }: { parts: ShownProduct[]; styles: Sheet }) {
  // The selector builds a new array on each run; the shallow comparison makes equal quantities
  // count as unchanged, without which the store would seem to change at each look.
  const quantities = useCartStore(
    useShallow((cart) =>
      parts.map(({ id }) => {
        // The default stands in only for undefined, so a part set to 0 counts as 0 even while the
        // cart still has units of it.
        const { inCart, chosen = inCart } = unitsOf(id, cart);
        return chosen;
      }),
    ),
  );
  // Quantities are matched to parts by position, so the filter has to come after the map.
  const chosen = parts
    .map((part, index) => ({ ...part, quantity: quantities[index]! }))
    .filter(({ quantity }) => quantity > 0);
  // Two parts with one unit each at 450 make 900. A part without a price adds 0.
  const total = chosen.reduce(
    (sum, { price, quantity }) => sum + (price?.value ?? 0) * quantity,
    0,
  );
  return (
    <View style={styles.containerFractionalSummary}>
      {chosen.length > 0 && (
        <>
          <View style={styles.titleContainerFractionalSummary}>
            <Text style={styles.titleTextFractionalSummary}>Agregaste</Text>
          </View>
          <View style={styles.infoContainerFractionalSummary}>
            {chosen.map(({ id, name, quantity }) => (
              <View key={id} style={styles.detailInfoContainerFractionalSummary}>
                <View style={styles.nameContainerFractionalSummary}>
                  <Text style={styles.detailTextFractionalSummary}>{name}</Text>
                </View>
                <Text style={styles.detailTextFractionalSummary}>{quantity}X</Text>
              </View>
            ))}
          </View>
          <View style={styles.totalContainerFractionalSummary}>
            <Text style={styles.totalValueFractionalSummary}>Total: {formatPrice(total)}</Text>
          </View>
        </>
      )}
    </View>
  );
}
