/*
 * Builds one warranty product per plan and a table that ties appliance SKUs to them. The plans'
 * ranges drive both: offer turns each plan into a product with a single SKU, and the price of each
 * appliance SKU then picks the plan whose SKU goes into its row. Without the appliance department
 * both results are empty.
 */
import { barcodeOf } from './barcodeOf';
import { idOf } from './idOf';
import { slugOf } from './slugOf';
import type { Catalog, Category, Product, Warranty } from './types';

/** Which appliances are covered by what they cost, for how long, and at what price. */
const plans = [
  { lowerRange: 200_000, upperRange: 799_999, months: 12, price: 49_900 },
  { lowerRange: 800_000, upperRange: 2_499_999, months: 24, price: 139_900 },
  { lowerRange: 2_500_000, upperRange: 15_000_000, months: 36, price: 329_900 },
];

/**
 * Extended warranties are goods that no list shows: an app finds them by the table, which names the
 * one for each appliance. Kits have none.
 */
export function sellWarranties({ departments, products }: Catalog) {
  const department = departments.find(({ name }) => name === 'Electrodomésticos y Tecnología');
  if (!department) return { products: [], table: [] };

  // Made once per plan before the table, so that rows of the same plan share one SKU object, and a
  // plan that no appliance falls under still has its product.
  const offered = plans.map((plan) => ({ ...plan, product: offer(plan, department) }));
  // Departments are compared by identity: a product counts only if its first category is the very
  // object found above, not a copy.
  const table = products
    .filter(({ categories }) => categories[0] === department)
    .flatMap(({ skus }) => skus.filter(({ parts }) => !parts))
    .flatMap((sku): Warranty[] => {
      const { price } = sku.offer;
      // Both ends belong to the range and the ranges don't overlap, so at most one plan fits:
      // 900_000 gets 24 months, while 150_000 gets no row.
      const plan = offered.find((plan) => price >= plan.lowerRange && price <= plan.upperRange);
      if (!plan) return [];
      const { lowerRange, upperRange, months, product } = plan;
      return [{ sku: sku.id, warranty: product.skus[0]!, lowerRange, upperRange, months }];
    });
  return { products: offered.map(({ product }) => product), table };
}

function offer({ months, price }: (typeof plans)[number], department: Category): Product {
  const name = `Garantía extendida ${months} meses`;
  const slug = slugOf(name);
  const id = idOf(`SKU ${slug}`);
  return {
    id: idOf(slug),
    name,
    brand: { id: idOf('Norvanta'), name: 'Norvanta' },
    slug,
    description: `${name}. Empieza cuando termina la del fabricante.`,
    categories: [department],
    collections: [],
    properties: [],
    services: [],
    rank: 0,
    releaseDate: '2024-01-01',
    skus: [
      {
        id,
        name: 'Única',
        ean: barcodeOf(id),
        pictures: ['garantia-extendida'],
        measurementUnit: 'un',
        unitMultiplier: 1,
        variations: [],
        offer: { price, listPrice: price, stock: 9999 },
      },
    ],
  };
}
