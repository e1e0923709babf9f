import { useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useProductDetail } from '@/state/product/useProductDetail';

import type { RestrictedMessages } from '../ProductList/types';
import { ProductDetail } from './ProductDetail';

export interface PageSettings {
  /** The screen's hook that finds the product. */
  context: string;
  style: string;
  /** Of the flags that lie over its pictures. */
  stylesProductList: string;
  restrictedMessages?: RestrictedMessages;
}

interface ProductDetailNode extends BlockNode {
  props: PageSettings & BlockNode['props'];
}

/**
 * The page of the product that the route names. Each time that somebody opens it, also while it is open further down
 * in their way back, it begins anew: at its top, and with the SKU that was tapped.
 */
export function ProductDetailContainer({ props }: ProductDetailNode) {
  const params = useCommons().Navigation.route()?.params;
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return <Page key={opening.count} {...props} />;
}

const Page = (settings: PageSettings) => (
  <ProductDetail page={useProductDetail(settings.context)} settings={settings} />
);
