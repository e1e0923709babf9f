import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { isKit } from '@/state/product/isKit';
import { kitParts } from '@/state/product/kitParts';
import type { ProductDetailViewModel } from '@/state/product/useProductDetail';
import type { WarrantyOffer } from '@/state/warranty/types';
import { Loading } from '@/store/components/common/Loading/Loading';

import { AddToCartButton } from '../AddToCart/AddToCartButton';
import { QuantitySelector } from '../AddToCart/QuantitySelector';

interface BottomBarProps {
  page: ProductDetailViewModel;
  sheet: Sheet;
  style: string;
  /** The one that the customer takes with the product. */
  warranty?: WarrantyOffer;
}

/** Puts what the page shows into the cart. It keeps its place until the whole product is there. */
export function BottomBar({ page, sheet, style, warranty }: BottomBarProps) {
  const { product, infoProduct, selectedSku } = page;
  if (!product || !infoProduct) {
    return (
      <View style={sheet.containerQuantityAddToCart}>
        <Loading sizeCircle={48} />
      </View>
    );
  }
  const common = {
    product: infoProduct,
    style,
    selectedSku,
    selectedSkuImage: '',
    warrantyPlu: warranty?.warrantyPlu,
    productWarranty: warranty?.productWarranty,
  };
  return (
    <View style={sheet.containerQuantityAddToCart}>
      {isKit(product) ? (
        <AddToCartButton {...common} isFractional productsFractional={kitParts(product)} />
      ) : (
        <>
          <QuantitySelector variant="detailMode" style={style} product={infoProduct} />
          <AddToCartButton {...common} variant="detailMode" />
        </>
      )}
    </View>
  );
}
