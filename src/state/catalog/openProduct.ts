import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { linkTo, navigation } from '@/framework/navigation/linkTo';

import type {
  NormalizedProduct,
  NormalizedProductDetail,
  ProductVariant,
  ShownProduct,
} from './types';

/** The product of a card, or of a page that leads to the same product in the other store. */
export type TappedProduct = ShownProduct &
  Partial<Pick<NormalizedProduct | NormalizedProductDetail, 'skuSpecifications'>>;

/** What a product page that is opened by its route's name gets. */
export interface ProductRouteParams {
  slug: string;
  /** The SKU to begin with. */
  query?: string;
  /** What the page shows until it has read the whole product. */
  productInfo?: TappedProduct;
  isVrumoProduct?: boolean;
  /** The categories of a cart line, the deepest one first. */
  productCategories?: string[];
  /** The SKU of a cart line. Its page shows that one also when it is sold out. */
  lineSku?: string;
  /** The store that the customer has just left for this product: the way back leads to the other one's home. */
  from?: 'norvanta';
}

export const openProductRoute = (params: ProductRouteParams) =>
  navigation.navigate('product', params);

/** Whether product pages open with what their card knows, and not by a link. */
const hasNewPage = (): boolean =>
  useCmsConfigStore.getState().context?.configPDP?.useNewPDP === true;

interface Options extends Pick<ProductRouteParams, 'from'> {
  /** Takes the place of the product's own slug. */
  slug?: string;
  /** Whether the customer has chosen a SKU. Else the page does so itself. */
  hasChoice?: boolean;
}

export function openProduct(
  product: TappedProduct & Pick<NormalizedProduct, 'isVrumo'>,
  { slug = product.slug ?? '', hasChoice = true, from }: Options = {},
): void {
  const query = hasChoice ? generateQueryString(product) : '';
  // Whoever has just come from the main store for it needs no offer of the express store on its page.
  const isExpress = from ? undefined : product.isVrumo;
  if (hasNewPage()) {
    openProductRoute({
      slug: slugOf(slug),
      query,
      productInfo: product,
      isVrumoProduct: isExpress,
      ...(from && { from }),
    });
  } else {
    linkTo(productLink(slug, query, isExpress) + (from ? `?from=${from}` : ''));
  }
}

/** "/product/arroz/p/<SKU>", and "/vrumo" behind it for one of the express store. */
function productLink(slug: string, query: string, isExpress = false): string {
  // A part in the middle of a path can't be empty. "quantity:0" chooses no SKU.
  const sku = encodeURIComponent(query || (isExpress ? 'quantity:0' : ''));
  return `/product/${slugOf(slug)}/p/${sku}${isExpress ? '/vrumo' : ''}`;
}

const percentEscape = /%[\dA-F]{2}/i;

/**
 * The slug that links have for a product, out of paths such as "/arroz/p" and "arroz", some of them encoded. The
 * platform may put an origin before them.
 */
export function slugOf(path: string): string {
  const encoded = percentEscape.test(path) ? path : encodeURI(path);
  return encoded.replace(/^(https?:\/\/[^/]+)?\/+|\/p$/gi, '');
}

/**
 * The shown SKU, or else the first, as links to products name it: "Color:#000000&Talla:M&quantity:7". Empty for a
 * product that has none.
 */
function generateQueryString({
  variants,
  price,
}: Pick<ShownProduct, 'variants' | 'price'>): string {
  const variant = variants?.find(({ id }) => id === price?.itemId) ?? variants?.[0];
  if (!variant) return '';
  return `${choiceText(variant)}&quantity:${variant.availableQuantity}`;
}

/** What tells a SKU from the others of its product: "Color:#000000&Talla:M". */
export const choiceText = ({ options }: Pick<ProductVariant, 'options'>): string =>
  options.map(({ id, values }) => `${id}:${values[0]?.label}`).join('&');
