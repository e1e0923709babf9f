import { centsOfMeasure } from '../catalog/centsOfMeasure';
import { bestOffer, offersOf } from '../catalog/offersOf';
import { sellerId } from '../catalog/sellerId';
import type { Offer, Product, Sku } from '../catalog/types';
import { uploadAddress } from './pictureAddress';
import { presentCategory } from './presentCategory';

/** A product as the platform answers it. Its pictures get addresses below `origin`. */
export function presentProduct(product: Product, origin: string) {
  const { id, name, slug, brand, description, categories, skus } = product;
  const names = categories.map((category) => category.name);
  const offers = skus.map((sku) => perMeasure(sku, bestOffer(sku)));
  const properties = product.properties.map(({ name, values }) => ({ ...named(name), values }));

  return {
    cacheId: id,
    productId: id,
    productName: name,
    productReference: id,
    titleTag: name,
    description,
    metaTagDescription: name,
    linkText: slug,
    link: `/${slug}/p`,
    brand: brand.name,
    brandId: brand.id,
    releaseDate: product.releaseDate,
    // From the leaf up to the department; the tree runs the other way.
    categories: names.map((_, above) => `/${names.slice(0, names.length - above).join('/')}/`),
    categoryId: categories.at(-1)?.id,
    categoryTree: categories.map((category, depth) =>
      presentCategory(category, categories.slice(0, depth)),
    ),
    productClusters: product.collections,
    clusterHighlights: [],
    properties,
    specificationGroups: [{ ...named('Caracteristicas del Producto'), specifications: properties }],
    skuSpecifications: presentVariations(skus),
    priceRange: {
      sellingPrice: rangeOf(offers.map((offer) => offer.price)),
      listPrice: rangeOf(offers.map((offer) => offer.listPrice)),
    },
    selectedProperties: [],
    items: ({ filter }: { filter?: string }) =>
      (filter ? skusToChoose(product) : skus).map((sku) => presentSku(sku, product, origin)),
    itemMetadata: { items: [] },
  };
}

/** An offer as the catalogue prices it. */
export const perMeasure = (sku: Sku, offer: Offer): Offer => ({
  ...offer,
  price: centsOfMeasure(sku, offer.price) / 100,
  listPrice: centsOfMeasure(sku, offer.listPrice) / 100,
});

/** What a customer can choose from: the SKUs in stock, or the first one when all are sold out. */
export function skusToChoose({ skus }: Product): Sku[] {
  const inStock = skus.filter((sku) => bestOffer(sku).stock > 0);
  return inStock.length ? inStock : skus.slice(0, 1);
}

const named = (name: string) => ({ name, originalName: name });

const rangeOf = (prices: number[]) => ({
  lowPrice: Math.min(...prices),
  highPrice: Math.max(...prices),
});

/** Each thing in which the SKUs differ, once, with the values that they have. */
function presentVariations(skus: Sku[]) {
  const valuesByName = new Map<string, Set<string>>();
  for (const { name, values } of skus.flatMap((sku) => sku.variations)) {
    valuesByName.set(name, new Set([...(valuesByName.get(name) ?? []), ...values]));
  }
  return [...valuesByName].map(([name, values]) => ({
    field: named(name),
    values: [...values].map(named),
  }));
}

/** The name of a SKU: behind the product's name stands what tells it from its siblings, where there is something. */
export const fullName = ({ name }: Product, sku: Sku) =>
  sku.variations.length ? `${name} ${sku.name}` : name;

const presentSku = (sku: Sku, product: Product, origin: string): object => ({
  itemId: sku.id,
  name: sku.name,
  nameComplete: fullName(product, sku),
  ean: sku.ean,
  referenceId: [{ Key: 'RefId', Value: sku.id }],
  measurementUnit: sku.measurementUnit,
  unitMultiplier: sku.unitMultiplier,
  variations: sku.variations,
  kitItems: (sku.parts ?? []).map((part) => ({
    itemId: part.sku.id,
    amount: 1,
    product: presentProduct(part.product, origin),
    sku: presentSku(part.sku, part.product, origin),
  })),
  images: sku.pictures.map((picture) => ({
    cacheId: picture,
    imageId: picture,
    imageText: product.name,
    imageUrl: uploadAddress(picture, origin),
  })),
  sellers: offersOf(sku).map(({ offer, ...seller }) => ({
    ...seller,
    sellerDefault: seller.sellerId === sellerId,
    commertialOffer: presentOffer(perMeasure(sku, offer)),
  })),
});

const presentOffer = ({ price, listPrice, cards = [], payLess, stock }: Offer) => ({
  Price: price,
  ListPrice: listPrice,
  spotPrice: price,
  PriceWithoutDiscount: listPrice,
  Tax: 0,
  taxPercentage: 0,
  RewardValue: 0,
  AvailableQuantity: stock,
  // What is given away stands among the highlights, with what a bank offers for all that is dear. What only costs less
  // stands among the teasers.
  discountHighlights: [
    ...(payLess && !payLess.percent ? [{ name: nameOf(payLess) }] : []),
    ...(price >= 500_000 ? [{ name: 'Paga en 12 cuotas - 0% de interés' }] : []),
  ],
  teasers: [
    ...(payLess?.percent ? [teaser(nameOf(payLess), payLess)] : []),
    ...cards.map((card) => teaser(card.table, card)),
  ],
  Installments: [
    {
      Value: price,
      InterestRate: 0,
      TotalValuePlusInterestRate: price,
      NumberOfInstallments: 1,
      Name: 'De contado',
      PaymentSystemName: 'Tarjeta',
    },
  ],
});

const nameOf = ({ pay, get, percent, name }: NonNullable<Offer['payLess']>) =>
  name ??
  `Paga ${pay} - Lleva ${get}${percent ? ` - ${percent}% de descuento en la unidad ${get}` : ''}`;

const teaser = (name: string, discount: { percent?: number } | { amount: number }) => ({
  name,
  conditions: { minimumQuantity: 0, parameters: [] },
  effects: {
    parameters: [
      'amount' in discount
        ? { name: 'PromotionalPriceTableItemsDiscount', value: String(discount.amount) }
        : { name: 'PercentualDiscount', value: String(discount.percent) },
    ],
  },
});
