import { slugOf } from './slugOf';
import type { Offer, Product } from './types';

type Arrangement = (product: Product) => Product;

/** What is special about some goods, by their slugs. */
const arrangements: Record<string, Arrangement[]> = {
  'chaqueta-impermeable-para-mujer-lunatela': [
    rare({ 'S Azul': 0, 'M Rojo': 3, 'XL Azul': 0, 'XL Rojo': 0, 'XL Verde': 0 }),
    without('S Verde', 'L Azul'),
  ],
  'pantalon-de-trabajo-para-hombre-telarena': [rare(), without('30 32')],
  'papaya-maradol': [rare(), fact('measurement_unit', 'Gramo'), fact('unit_multiplier', '500')],
  'cafetera-italiana-6-tazas-ollaria': [
    rare({ Única: 0 }),
    partner('Cocinas del Valle', { price: 79_900, listPrice: 89_900, stock: 7 }),
  ],
  'tetera-esmaltada-2-litros-ollaria': [rare({ Única: 0 })],
  'termo-de-acero-500-ml-ollaria': [rare()],

  // Everyday goods, as people type what there is to know of them.
  'arroz-integral-granavera-x-500-g': [withBrokenDetails],
  'arroz-blanco-premium-granavera-x-1-kg': [withBrokenDetails],
  'huevo-blanco-a-dona-norva-x-30-un': [offer({ listPrice: 14_900 })],
  'aceite-de-oliva-extra-virgen-olivarena-x-500-ml': [offer({ listPrice: 0 })],
  'aceite-de-girasol-girasolin-x-1-l': [
    offer({
      price: 13_520,
      listPrice: 15_900,
      cards: [
        { table: 'tablapreciostcn', amount: 500 },
        { table: 'tablaprecioscodensa', percent: 20 },
      ],
    }),
  ],
  'gaseosa-cola-kolimba-x-1-5-l': [
    fact('measurement_unit', 'Litro'),
    fact('unit_multiplier', '1,5'),
  ],
};

export const arrangeExample = (product: Product): Product =>
  (arrangements[product.slug] ?? []).reduce((arranged, arrange) => arrange(arranged), product);

/** A good for a rare case. It is in stock unless told otherwise, and no list begins with it. */
function rare(units: Record<string, number> = {}): Arrangement {
  return (product) => ({
    ...product,
    rank: product.rank - 1000,
    skus: product.skus.map((sku) => ({
      ...sku,
      offer: { ...sku.offer, stock: units[sku.name] ?? 25 },
    })),
  });
}

/** Leaves out the SKUs of these names. */
function without(...names: string[]): Arrangement {
  return (product) => ({
    ...product,
    skus: product.skus.filter(({ name }) => !names.includes(name)),
  });
}

function withBrokenDetails(product: Product): Product {
  return { ...product, hasBrokenDetails: true };
}

/** Sells it in another way than chance would. */
function offer(terms: Partial<Offer>): Arrangement {
  return (product) => ({
    ...product,
    skus: product.skus.map((sku) => ({ ...sku, offer: { ...sku.offer, ...terms } })),
  });
}

/** Has another shop sell the product too. */
function partner(sellerName: string, offer: Offer): Arrangement {
  return (product) => ({
    ...product,
    skus: product.skus.map((sku) => ({
      ...sku,
      partner: { sellerId: slugOf(sellerName), sellerName, offer: { ...offer } },
    })),
  });
}

function fact(name: string, value: string): Arrangement {
  return (product) => ({
    ...product,
    properties: [
      ...product.properties.filter((property) => property.name !== name),
      { name, values: [value] },
    ],
  });
}
