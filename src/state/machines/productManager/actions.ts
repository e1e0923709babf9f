/*
 * Remembers the product that was selected last, and a list of products with the variant picked for
 * each. Products are matched by `id`, so each is listed once.
 */
import type { MachineAction } from '@/framework/documents';

import type { ProductManagerContext } from './definition';

const actions: Record<string, MachineAction> = {
  'selected-product'(context: ProductManagerContext, { product }) {
    if (product) context.selectedProduct = product;
  },

  'add-variant'(context: ProductManagerContext, { product, selectedSku }) {
    if (!product) return;
    // The array is new but its entries are not: a listed product gets its new variant in place and
    // keeps its position.
    const products = [...(context.products ?? [])];
    const listed = products.find(({ id }) => id === product.id);
    if (listed) listed.selectedSku = selectedSku;
    else products.push({ ...product, selectedSku });
    context.products = products;
  },

  'remove-product'(context: ProductManagerContext, { product }) {
    context.products = (context.products ?? []).filter(({ id }) => id !== product.id);
  },

  'fetch-cloud'() {},

  'fetch-local'() {},
};

export default actions;
