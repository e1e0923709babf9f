import { StyleSheet } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { isKit } from '@/state/product/isKit';
import { kitParts } from '@/state/product/kitParts';
import type { ProductDetailViewModel } from '@/state/product/useProductDetail';
import type { WarrantyChoice } from '@/state/warranty/useWarrantyChoice';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';

import { AddToCartButton } from '../AddToCart/AddToCartButton';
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
}

/** Puts what the page shows into the cart. It keeps its place until the whole product is there. */
export function BottomBar({ page, sheet, style, warranty }: BottomBarProps) {
  const { offer, isChosen } = warranty ?? {};
  const { product, infoProduct, selectedSku } = page;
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
  return (
    <FootRoom style={[sheet.containerQuantityAddToCart, styles.bar]}>
      {isKit(product) ? (
        <AddToCartButton {...common} isFractional productsFractional={kitParts(product)} />
      ) : (
        <>
          <QuantitySelector variant="detailMode" style={style} product={infoProduct} />
          <AddToCartButton {...common} variant="detailMode" />
        </>
      )}
    </FootRoom>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 16 } });
