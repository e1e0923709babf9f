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

/** The page of the product that the route names. Another product on the same screen is another page. */
export function ProductDetailContainer({ props }: ProductDetailNode) {
  const { slug } = useCommons().Navigation.route()?.params ?? {};
  return <Page key={String(slug)} {...props} />;
}

const Page = (settings: PageSettings) => (
  <ProductDetail page={useProductDetail(settings.context)} settings={settings} />
);
