import type { Catalog, Category, Offer, Product, Sku } from '../catalog/types';

const category = (id: string, name: string, slug: string, children: Category[] = []) => ({
  id,
  name,
  slug,
  children,
});
const rice = category('111', 'Arroz', 'arroz');
const coffee = category('112', 'Café y chocolate', 'cafe-y-chocolate');
const pantry = category('11', 'Despensa', 'despensa', [rice, coffee]);
const groceries = category('1', 'Supermercado', 'supermercado', [pantry]);
const televisions = category('21', 'Televisores', 'televisores');
const electronics = category('2', 'Electrodomésticos y Tecnología', 'electrodomesticos', [
  televisions,
]);
const shirts = category('31', 'Camisetas', 'camisetas');
const clothes = category('3', 'Moda', 'moda', [shirts]);

const offers = { id: '13361', name: 'Precios rojos' };

const sku = (id: string, offer: Offer, size?: string): Sku => ({
  id,
  name: size ?? 'Única',
  ean: `770000000${id}`,
  pictures: [`picture-${id}`],
  measurementUnit: 'un',
  unitMultiplier: 1,
  variations: size ? [{ name: 'Talla', values: [size] }] : [],
  offer,
});

const product = (
  id: string,
  name: string,
  facts: Pick<Product, 'categories' | 'rank' | 'skus'> & Partial<Product>,
): Product => ({
  id,
  name,
  brand: { id: '7', name: 'Altura' },
  slug: name.toLowerCase().replaceAll(' ', '-'),
  description: name,
  collections: [],
  properties: [],
  services: [],
  releaseDate: `2025-0${id}-01`,
  ...facts,
});

const rice500 = product('1', 'Arroz blanco 500 g', {
  categories: [groceries, pantry, rice],
  brand: { id: '8', name: 'Doña Inés' },
  collections: [offers],
  properties: [{ name: 'Maximum_units_to_sell', values: ['6'] }],
  rank: 10,
  skus: [
    {
      ...sku('9001', {
        price: 2400,
        listPrice: 3000,
        cards: [{ table: 'tablapreciostcn', amount: 400 }],
        stock: 40,
      }),
      videos: ['picture-9001'],
    },
  ],
});
const coffee250 = product('2', 'Café molido 250 g', {
  categories: [groceries, pantry, coffee],
  rank: 40,
  skus: [
    {
      ...sku('9002', { price: 12900, listPrice: 12900, payLess: { pay: 2, get: 3 }, stock: 8 }),
      measurementUnit: 'kg',
      unitMultiplier: 0.25,
    },
  ],
});

/** Four products that differ in all that a search can ask for, two of which the express store sells too. */
export const smallCatalog: Catalog = {
  departments: [groceries, electronics, clothes],
  collections: [offers],
  topSearches: ['arroz', 'café', 'camiseta'],
  products: [
    rice500,
    coffee250,
    product('3', 'Televisor 55 pulgadas', {
      categories: [electronics, televisions],
      services: [
        { id: '77', name: 'Instalación', price: 80000 },
        { id: '78', name: 'Instalación con soporte', price: 150000 },
      ],
      rank: 20,
      skus: [sku('9003', { price: 1899900, listPrice: 2499900, stock: 0 })],
    }),
    product('4', 'Camiseta básica', {
      categories: [clothes, shirts],
      hasBrokenDetails: true,
      rank: 30,
      skus: [
        sku('9004', { price: 25000, listPrice: 25000, stock: 0 }, 'M'),
        sku('9005', { price: 29000, listPrice: 29000, stock: 3 }, 'L'),
      ],
    }),
  ],
  expressProducts: [
    { ...rice500, skus: [sku('9001', { price: 2900, listPrice: 3100, stock: 4 })] },
    { ...coffee250, skus: [sku('9002', { price: 12900, listPrice: 12900, stock: 5 })] },
  ],
};
