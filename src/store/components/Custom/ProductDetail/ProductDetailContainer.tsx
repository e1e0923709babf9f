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

/** How many product pages stay open behind each other, since customers can go from one to the next for long. */
const mostPages = 10;

/**
 * The page of the product that the route names. Each time that it is opened it begins anew, at its top and with the
 * tapped SKU, even if the same product is already open further back.
 */
export function ProductDetailContainer({ props }: ProductDetailNode) {
  const params = useCommons().Navigation.route()?.params;
  // A page for which the customer has changed stores stays, because it leads the way back past the other store's pages.
  useShortWayBack(mostPages, !!params?.from);
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return <Page key={opening.count} {...props} />;
}

const Page = ({ context, ...settings }: ContainerProps) => (
  <ProductDetail page={useProductDetail(context)} settings={settings} />
);
