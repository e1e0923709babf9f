import { readEach } from '@/framework/utilities/readEach';

import { getRelatedPrice } from '../prices';
import type { CatalogProduct, ShownProduct } from '../types';
import { asProduct } from './asProduct';
import {
  firstSeller,
  firstSku,
  imagesOf,
  propertyOf,
  unitPriceOf,
  variantsWithoutImages,
} from './parts';

/** Products that go with another one. The platform tells the `name` of their properties, but no `originalName`. */
export const NormalizeRelatedProducts = (products?: CatalogProduct[] | null): ShownProduct[] =>
  readEach(products ?? [], (told) => {
    const product = asProduct(told);
    const price = getRelatedPrice(product);
    return {
      id: product.productId,
      brand: product.brand,
      name: product.productName,
      vendor: firstSeller(product)?.sellerName,
      path: product.link,
      slug: product.linkText,
      price,
      images: imagesOf(firstSku(product))?.map(({ url }) => ({ url })),
      maximum_units_to_sell: propertyOf(product, 'Maximum_units_to_sell'),
      ...unitPriceOf(product, price),
      variants: variantsWithoutImages(product.items),
    };
  });
