import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { skuOf } from '@/state/cart/productLine';
import type { ShownProduct } from '@/state/catalog/types';

import { eventTag, productValues } from './logProductClick';

type ReportedProduct = Pick<ShownProduct, 'id' | 'name' | 'brand' | 'price' | 'categories'>;

/** Reports that a product goes into the cart, and from which list when that has a tag. */
export function analyticsHandler(
  product: ReportedProduct,
  tag?: string,
  collection = '',
  extra: Record<string, unknown> = {},
  quantity = 1,
): void {
  const values = {
    af_content_id: skuOf(product),
    af_content_type: 'product',
    af_currency: 'COP',
    af_price: product.price?.value,
    af_quantity: quantity || 1,
    product_name: product.name,
    product_brand: product.brand,
    product_category: productValues(product).product_category,
    af_collection: collection,
    ...extra,
  };
  logMarketingEvent('af_add_to_cart', values, { failed: 'Error enviando af_add_to_cart:' });
  if (tag) {
    logMarketingEvent(`af_${eventTag(tag)}_click_v3`, values, {
      failed: 'Error registrando evento de CLICK BANNER:',
    });
  }
}

const additionValues = (product: ReportedProduct, quantity: number) => ({
  ...productValues(product),
  af_price: product.price?.value ?? 0,
  af_currency: 'COP',
  af_quantity: quantity,
});
const notes = { failed: 'Error registrando AddToCart:' };

export const logLastCravingAddition = (product: ReportedProduct, quantity: number): void =>
  void logMarketingEvent('af_last_craving_add_to_cart', additionValues(product, quantity), notes);

/** Reports that a product of a list goes into the cart, for lists that want to know. */
export const logListAddition = (product: ReportedProduct, quantity: number, tag?: string): void =>
  void logMarketingEvent(
    `af_${eventTag(tag)}_add_to_cart_v3`,
    additionValues(product, quantity),
    notes,
  );

/** What the chat adds to the events of its products. */
export const chatValues = ({ price }: ReportedProduct, screen?: string) => ({
  source: 'personal_shopper_chat',
  source_type: 'personal_shopper',
  screen_name: screen,
  product_original_price: price?.listPrice,
  product_discount: price?.discountPercentage,
  timestamp: new Date().toISOString(),
});
