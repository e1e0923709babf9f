import { slugOf } from './slugOf';
import type { Offer, Product } from './types';

type Arrangement = (product: Product) => Product;

/** What is special about each example among the goods, by its slug. */
const arrangements: Record<string, Arrangement[]> = {
  'chaqueta-impermeable-para-mujer-lunatela': [
    without('S Verde', 'L Azul'),
    stock({ 'M Azul': 0, 'M Rojo': 3, 'XL Azul': 0, 'XL Rojo': 0, 'XL Verde': 0 }),
  ],
  'pantalon-de-trabajo-para-hombre-telarena': [without('30 32')],
  'papaya-maradol': [fact('measurement_unit', 'Gramo'), fact('unit_multiplier', '500')],
  'cafetera-italiana-6-tazas-ollaria': [
    stock({ Única: 0 }),
    partner('Cocinas del Valle', { price: 79_900, listPrice: 89_900, stock: 7 }),
  ],
  'tetera-esmaltada-2-litros-ollaria': [stock({ Única: 0 })],
  'termo-de-acero-500-ml-ollaria': [],
};

/** Examples are in stock unless they are to show something else, and no list begins with them. */
export const arrangeExample = (product: Product): Product =>
  Object.hasOwn(arrangements, product.slug)
    ? [stock({}), ...arrangements[product.slug]!].reduce((arranged, arrange) => arrange(arranged), {
        ...product,
        rank: product.rank - 1000,
      })
    : product;

/** Leaves out the SKUs of these names. */
function without(...names: string[]): Arrangement {
  return (product) => ({
    ...product,
    skus: product.skus.filter(({ name }) => !names.includes(name)),
  });
}

/** Sets how many units there are of each SKU. */
function stock(units: Record<string, number>): Arrangement {
  return (product) => ({
    ...product,
    skus: product.skus.map((sku) => ({
      ...sku,
      offer: { ...sku.offer, stock: units[sku.name] ?? 25 },
    })),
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
    properties: [...product.properties, { name, values: [value] }],
  });
}
