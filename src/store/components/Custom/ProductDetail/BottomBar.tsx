import { StyleSheet, View } from 'react-native';

import { LateTaps } from '@/device/modal/LateTaps';
import type { Sheet } from '@/framework/documents';
import { lineOf, skuOf } from '@/state/cart/productLine';
import { useCartStore } from '@/state/cart/useCartStore';
import type { NormalizedProductDetail } from '@/state/catalog/types';
import { isKit } from '@/state/product/isKit';
import { kitParts } from '@/state/product/kitParts';
import type { ProductDetailViewModel } from '@/state/product/useProductDetail';
import type { WarrantyChoice } from '@/state/warranty/useWarrantyChoice';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import { AddToCartButton } from '../AddToCart/AddToCartButton';
import { kitState, unitsOf } from '../AddToCart/buttonState';
import { QuantitySelector } from '../AddToCart/QuantitySelector';
import { BarNote } from './BarNote';

export interface BottomBarProps {
  page: Pick<
    ProductDetailViewModel,
    'product' | 'infoProduct' | 'selectedSku' | 'problem' | 'retry'
  >;
  sheet: Sheet;
  /** The sheet of the stepper and the button. */
  style: string;
  warranty?: Pick<WarrantyChoice, 'offer' | 'isChosen'>;
  /** Scrolls to where the customer chooses the parts of a kit. */
  showParts: () => void;
}

/**
 * The bar with the button that adds the product to the cart. Until the whole product has come, `BarNote` is in its
 * place.
 */
export function BottomBar({ page, sheet, style, warranty, showParts }: BottomBarProps) {
  const { offer, isChosen } = warranty ?? {};
  const { product, infoProduct, selectedSku } = page;
  const isInCart = useCartStore(
    ({ items }) => !!infoProduct && !!lineOf(skuOf(infoProduct), items),
  );
  if (!product || !infoProduct) {
    return <BarNote sheet={sheet} hasFailed={!!page.problem} retry={page.retry} />;
  }
  const common = {
    product: infoProduct,
    style,
    selectedSku,
    selectedSkuImage: '',
    warrantyPlu: isChosen ? offer?.warrantyPlu : undefined,
    productWarranty: isChosen ? offer?.productWarranty : undefined,
    isWarrantyDeclined: !!offer && !isChosen,
  };
  const parts = kitParts(product);
  return (
    <FootRoom style={[sheet.containerQuantityAddToCart, styles.bar]}>
      {isKit(product) ? (
        <View style={styles.kit}>
          <PartsNote parts={parts} onPress={showParts} />
          <AddToCartButton {...common} isFractional productsFractional={parts} />
        </View>
      ) : (
        <>
          <QuantitySelector variant="detailMode" style={style} product={infoProduct} />
          <AddToCartButton {...common} variant="detailMode" />
          {/* A second tap on the product's card would add it, and one after a change of the cart undo that. */}
          <LateTaps key={Number(isInCart)} followsTap />
        </>
      )}
    </FootRoom>
  );
}

/** Says why a kit can't be bought yet: none of its parts is chosen. */
function PartsNote({ parts, onPress }: { parts: NormalizedProductDetail[]; onPress: () => void }) {
  const isInStock = parts.some(({ price }) => price?.AvailableQuantity);
  const isWaiting = useCartStore(
    (cart) => kitState(parts.map(({ id }) => unitsOf(id, cart))).isDisabled,
  );
  if (!isInStock || !isWaiting) return null;
  return (
    <Button style={styles.note} accessibilityHint="Lleva a sus productos" onPress={onPress}>
      <Text style={styles.noteText}>Elige qué llevar</Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  bar: { flexWrap: 'wrap', rowGap: 8, paddingHorizontal: 16 },
  kit: { flex: 1 },
  /** Reaches into the room above it, so that it is high enough to be pressed. */
  note: { justifyContent: 'center', minHeight: touchSize, marginTop: -20 },
  noteText: { ...texts.secondary, color: colours.choice, textAlign: 'center' },
});
