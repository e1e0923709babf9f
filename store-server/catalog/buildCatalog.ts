/*
 * Turns the list of goods into the catalogue that buildCatalog returns. Each good goes through
 * offerGood, which prices its variants, arranges the product with its SKUs and then works out its
 * collections. The finished products go on to sellExpress, and packKits adds kits to both lists
 * separately. What looks like chance comes from a stream made of the seed and the good's slug, so
 * nothing here depends on the clock or on an earlier call.
 */
import { arrangeExample } from './arrangeExample';
import { barcodeOf } from './barcodeOf';
import { chances } from './chances';
import { collections, collectionsOf } from './collections';
import { describeGood } from './describeGood';
import { detailsOf } from './detailsOf';
import { departments, goods } from './goods/goods';
import type { Good, PictureOrder } from './goods/readGoods';
import { idOf } from './idOf';
import { makeOffers } from './makeOffers';
import { isTiny, weights } from './measure';
import { packKits } from './packKits';
import { picturesOf } from './picturesOf';
import { sellExpress } from './sellExpress';
import { servicesFor } from './servicesFor';
import { slugOf } from './slugOf';
import type { Catalog, Product } from './types';

/**
 * Used twice: the catalogue hands the terms out as they stand, and isSearched raises the rank of
 * goods whose slug begins with one.
 */
const topSearches = [
  'arroz',
  'leche',
  'huevo',
  'café',
  'panela',
  'aceite',
  'pollo',
  'queso campesino',
  'papel higiénico',
  'arepa',
];

/** Makes the whole catalogue. The same seed gives the same one each time. */
export function buildCatalog(seed: number): Catalog {
  // The offset of 30 wraps round through at(): good 0 takes the first SKU of the good 30 places
  // from the end, good 30 that of good 0. This needs at least 30 goods, as at() otherwise finds
  // nothing and the lookup throws.
  const products = goods.map((good, index) => {
    // The platform numbers products and SKUs apart, so each product has the number of another one's SKU.
    const id = skuIdOf(goods.at(index - 30)!.variants[0]!.picture);
    // The slug in the text gives a good its own stream, so adding or moving other goods doesn't
    // change its draws. Its number does change, since that hangs on its position.
    return offerGood(good, id, chances(`${seed} ${good.slug}`));
  });
  // Kits are not in the list yet at this point. They are packed afterwards from the express
  // products themselves.
  const expressProducts = sellExpress(products, seed);
  return {
    departments,
    collections,
    products: [...products, ...packKits(products)],
    expressProducts: [...expressProducts, ...packKits(expressProducts)],
    topSearches,
  };
}

/**
 * The number hangs on the picture's name alone, so renaming a picture renumbers its SKU. Products
 * and SKUs both get their numbers through here, which is what makes them coincide.
 */
const skuIdOf = ({ name }: PictureOrder) => idOf(`SKU ${name}`);

/**
 * Terms are brought into the form of slugs before they are compared, and they count at the
 * beginning only: "arroz" finds a slug that starts with it, but not one that has it further on.
 */
const isSearched = (slug: string) => topSearches.some((term) => slug.startsWith(slugOf(term)));

/**
 * Looks at the first category alone; a good without categories is no book.
 */
const isBook = ({ categories }: Good) => categories[0]?.name === 'Libros';

/** The categories whose products have a video. */
const inVideos = [
  'Lavadoras',
  'Freidoras',
  'Pequeños Electrodomésticos',
  'Equipos de Audio',
  'Arepas',
];
/**
 * A match at any level of the categories is enough.
 */
const hasVideo = ({ categories }: Good) => categories.some(({ name }) => inVideos.includes(name));

/**
 * Draws from one stream in a fixed order: makeOffers gets it first, then come the rank and the
 * release date. A further draw put in between changes the values after it for the same seed.
 */
function offerGood(good: Good, id: string, chance: () => number): Product {
  const { name, slug, brand, categories, variants } = good;
  // Prices go in by the order of the variants, and the SKUs below fetch their offers by the same
  // index, so neither list may be sorted or filtered on the way.
  const offers = makeOffers(
    variants.map((variant) => variant.price),
    chance,
  );

  // The draw gives a rank from 0 to 999. A searched good thus lies between 500 and 1499 and a book
  // between -1000 and -1, but a book that is also searched gets the 500. The release date is day 1
  // to 700 counted from the start of 2024, so 2025-11-30 at the latest; Date.UTC drops the
  // fraction of the day.
  const product = arrangeExample({
    id,
    collections: [],
    name,
    brand: { id: idOf(brand), name: brand },
    slug,
    description: detailsOf(good).description,
    categories,
    properties: describeGood(good),
    services: servicesFor(good),
    // What people search most sells best, and books sell worst.
    rank: Math.floor(chance() * 1000) + (isSearched(slug) ? 500 : isBook(good) ? -1000 : 0),
    releaseDate: new Date(Date.UTC(2024, 0, 1 + chance() * 700)).toISOString().slice(0, 10),
    skus: variants.map(({ choices, size, picture }, index) => {
      // Hides the product's number of the same name: from here on, id is the SKU's, and the
      // barcode is made from it.
      const id = skuIdOf(picture);
      // These names are the keys by which drawPicture finds its orders, as it calls picturesOf
      // with the same good and picture.
      const pictures = picturesOf(good, picture).map(({ name }) => name);
      // A variant without choices would have an empty name and is called "Única" instead. A size
      // listed in weights is sold by the kilo with its multiplier, any other by the unit with 1.
      // The multiplier must not be 0, because centsOfMeasure divides by it.
      return {
        id,
        name: choices.map(({ value }) => value).join(' ') || 'Única',
        ean: barcodeOf(id, isTiny(size)),
        pictures,
        videos: hasVideo(good) ? pictures.slice(0, 2) : [],
        measurementUnit: size in weights ? 'kg' : 'un',
        unitMultiplier: weights[size] ?? 1,
        variations: choices.map(({ name, value }) => ({ name, values: [value] })),
        offer: offers[index]!,
      };
    }),
  });
  // Worked out last, because the rules read the offers and categories of the arranged product. The
  // empty list given above is replaced here.
  return { ...product, collections: collectionsOf(product) };
}
