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
      product.skus.map(({ offer }) => toTag(offer.listPrice * factor)),
      chance,
    );
    const skus = product.skus.map((sku, index) => {
      const offer = offers[index]!;
      return { ...sku, offer: { ...offer, stock: Math.ceil(offer.stock / 8) } };
    });
    return { ...product, skus, collections: collectionsOf({ ...product, skus }) };
  });

const wantedAtOnce = ['Bebidas', 'Licores', 'Medicamentos', 'Pasabocas y Helados'];

/** Nothing dear, and only a part of what can wait until tomorrow. The choice doesn't hang on the seed. */
function isSoldExpress({ slug, categories, skus }: Product): boolean {
  const { listPrice } = skus[0]!.offer;
  return categories.some(({ name }) => wantedAtOnce.includes(name))
    ? listPrice < 200_000
    : listPrice < 100_000 && chances(slug)() < 0.6;
}
