/*
 * Turns named lists of slugs into products that are sold as one. For each kit the parts are looked
 * up among the store's products, and only a complete set is packed into a product with a single
 * SKU. The kit's price is worked out once, at packing, but its stock is read from and written to
 * the offers of the parts, so kit and parts can't drift apart. The products must therefore have
 * their offers before they are passed in.
 */
import { barcodeOf } from './barcodeOf';
import { collectionsOf } from './collections';
import { kits } from './goods/kits';
import { idOf } from './idOf';
import { toTag } from './makeOffers';
import { slugOf } from './slugOf';
import type { Offer, Product, ShelfItem } from './types';

/** The kits of which a store has all parts. */
export const packKits = (products: Product[]): Product[] =>
  Object.entries(kits).flatMap(([name, slugs]) => {
    // A slug that isn't found adds nothing, which leaves the list shorter than the slugs; the
    // comparison below relies on that.
    const parts = slugs.flatMap((slug): ShelfItem[] => {
      const product = products.find((product) => product.slug === slug);
      // A kit has no choices, so a part with several SKUs goes in as its first one. The product
      // and SKU are passed on as they are, not copied, because the kit's stock works on the SKU's
      // own offer.
      return product ? [{ product, sku: product.skus[0]! }] : [];
    });
    // One part too few drops the whole kit. A kit must name at least one slug, since pack takes
    // the categories from the first part.
    return parts.length === slugs.length ? [pack(name, parts)] : [];
  });

function pack(name: string, parts: ShelfItem[]): Product {
  const slug = slugOf(name);
  // The prefix makes the SKU's id come from another text than the product's, which is made from
  // the bare slug.
  const id = idOf(`SKU ${slug}`);
  const brand = 'Norvanta';
  const kit = {
    id: idOf(slug),
    name,
    brand: { id: idOf(brand), name: brand },
    slug,
    description: `${name}. Llévalo completo y ahorra, o escoge solo lo que necesitas.`,
    categories: parts[0]!.product.categories,
    properties: [{ name: 'Marca', values: [brand] }],
    services: [],
    // In lists it stands behind its parts.
    rank: 0,
    releaseDate: '2024-01-01',
    skus: [
      {
        id,
        name: 'Completo',
        ean: barcodeOf(id),
        pictures: [slug],
        measurementUnit: 'un',
        unitMultiplier: 1,
        variations: [],
        offer: offerTogether(parts.map(({ sku }) => sku.offer)),
        parts,
      },
    ],
  };
  // The collections are worked out from the otherwise finished kit, so they come last. This spread
  // copies only the outer level: the offer inside the SKU stays the same object and keeps its
  // accessors.
  return { ...kit, collections: collectionsOf(kit) };
}

/** A tenth less than the parts cost one by one. Whoever takes a kit takes one of each part. */
function offerTogether(offers: Offer[]): Offer {
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
  // Parts at 119900 and 14900 add up to 134800; nine tenths are 121320, which toTag rounds to
  // 121300. The list price stays the plain sum of the parts' list prices.
  return {
    price: toTag(sum(offers.map(({ price }) => price)) * 0.9),
    listPrice: sum(offers.map(({ listPrice }) => listPrice)),
    // Computed at each reading, so selling a part by itself also lowers what is left of the kit.
    // The scarcest part sets the limit: stocks of 7 and 12 make 7 kits. Spreading this offer into
    // a new object would freeze the number and lose the setter.
    get stock() {
      return Math.min(...offers.map(({ stock }) => stock));
    },
    // Lets code that sets a kit's stock work as with any other offer, while the change lands on
    // the parts.
    set stock(units) {
      // Must be worked out before the loop, as the kit's stock changes with the first part
      // written. With parts at 7 and 12, setting 5 takes 2 from each and leaves 5 and 10; setting
      // a higher number puts units back.
      const taken = this.stock - units;
      for (const offer of offers) offer.stock -= taken;
    },
  };
}
