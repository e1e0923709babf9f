import { chances } from './chances';
import { collectionsOf } from './collections';
import { makeOffers, toTag } from './makeOffers';
import type { Product } from './types';

/**
 * What the express store sells. Its small shops near the customers ask a little more for some goods, have offers of
 * their own, and less of everything.
 */
export const sellExpress = (products: Product[], seed: number): Product[] =>
  products.filter(isSoldExpress).map((product) => {
    const chance = chances(`${seed} express ${product.slug}`);
    const factor = chance() < 0.3 ? 1.05 : 1;
    const offers = makeOffers(
      product.skus.map(({ offer }) => toTag(Math.max(offer.price, offer.listPrice) * factor)),
      chance,
    );
    const skus = product.skus.map((sku, index) => {
      const offer = offers[index]!;
      return { ...sku, partner: undefined, offer: { ...offer, stock: Math.ceil(offer.stock / 8) } };
    });
    return { ...product, skus, collections: collectionsOf({ ...product, skus }) };
  });

/** The categories that the express store has whole, up to these prices. */
const wholeCategories: Record<string, number> = {
  Bebidas: 200_000,
  Licores: 200_000,
  Medicamentos: 200_000,
  'Pasabocas y Helados': 200_000,
  'Electrodomésticos y Tecnología': 100_000,
  Computadores: 1_500_000,
};

/** Whether the express store sells a product. Of other categories it has a part, and nothing expensive. */
function isSoldExpress({ slug, categories, skus }: Product): boolean {
  const { listPrice } = skus[0]!.offer;
  const limits = categories.flatMap(({ name }) => wholeCategories[name] ?? []);
  return limits.length
    ? listPrice < Math.max(...limits)
    : listPrice < 100_000 && chances(slug)() < 0.6;
}
