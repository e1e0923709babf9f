import { useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useShortWayBack } from '@/framework/navigation/useShortWayBack';
import { useProductDetail } from '@/state/product/useProductDetail';

import { type PageSettings, ProductDetail } from './ProductDetail';

interface ContainerProps extends PageSettings {
  /** The screen's hook that finds the product. */
  context: string;
}

interface ProductDetailNode extends BlockNode {
  props: ContainerProps & BlockNode['props'];
}

/** Who goes from product to product for an hour needn't find them all on the way back. */
const mostPages = 10;

/**
 * The page of the product that the route names. Each time that somebody opens it, also while it is open further down
 * in their way back, it begins anew: at its top, and with the SKU that was tapped.
 */
export function ProductDetailContainer({ props }: ProductDetailNode) {
  const params = useCommons().Navigation.route()?.params;
  // Behind a product for which the customer has changed stores lies the other store: its page leads past that.
  useShortWayBack(mostPages, !!params?.from);
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return <Page key={opening.count} {...props} />;
}

const Page = ({ context, ...settings }: ContainerProps) => (
  <ProductDetail page={useProductDetail(context)} settings={settings} />
);
