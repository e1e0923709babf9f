import { type ProductSearch, searchProducts } from '../platform/searchProducts';
import { buildCatalog } from './buildCatalog';
import type { CardDiscount, Offer } from './types';

const { products, expressProducts, collections, topSearches } = buildCatalog(1);
const skus = products.flatMap((product) => product.skus);

const count = (search: ProductSearch, sold = products) =>
  searchProducts(sold, { hideUnavailableItems: true, ...search }).length;
const inCategory = (path: string): ProductSearch => ({
  selectedFacets: path.split('/').map((value, depth) => ({ key: `category-${depth + 1}`, value })),
});

it.each([
  'supermercado',
  'supermercado/aseo-del-hogar',
  'supermercado/cuidado-personal-y-belleza',
  'supermercado/desayuno/arepas',
  'supermercado/desayuno/lacteos',
  'supermercado/despensa',
  'supermercado/despensa/arroces-empacados-y-granel',
  'supermercado/frutas-y-verduras',
  'supermercado/huevos-y-derivados-lacteos',
  'supermercado/licores',
  'supermercado/licores/cervezas',
  'supermercado/para-tu-mascota',
  'supermercado/pollo-carne-y-pescado',
  'medicamentos',
  'medicamentos/cuidado-de-la-salud/cuidado-de-la-piel',
  'medicamentos/cuidado-de-la-salud/dolor',
  'medicamentos/cuidado-de-la-salud/equipos-medicos',
  'medicamentos/cuidado-de-la-salud/salud-digestiva',
  'medicamentos/cuidado-de-la-salud/suplementos-nutricionales',
  'medicamentos/dermocosmeticos',
  'medicamentos/medicamentos-formulados',
  'electrodomesticos-y-tecnologia',
  'hogar-y-lenceria',
  'hogar',
  'jugueteria',
])('fills the category %s that the app links to, in the express store too', (path) => {
  expect(count(inCategory(path))).toBeGreaterThanOrEqual(10);
  expect(count(inCategory(path), expressProducts)).toBeGreaterThanOrEqual(3);
});

it.each(['10591', '13361', '19279', '19280', '24251', '28831', '29238', '169'])(
  'fills the collection %s that the app links to, in the express store too',
  (collection) => {
    expect(collections.map(({ id }) => id)).toContain(collection);
    expect(count({ collection })).toBeGreaterThanOrEqual(12);
    expect(count({ collection }, expressProducts)).toBeGreaterThanOrEqual(8);
  },
);

it('has a list of a thousand products, and puts none of them before the groceries', () => {
  expect(count(inCategory('libros'))).toBeGreaterThanOrEqual(1000);
  const bestsellers = searchProducts(products, {}).slice(0, 400);
  expect(bestsellers.filter(({ categories }) => categories[0]!.slug === 'libros')).toEqual([]);
});

it.each([
  'despensa',
  'frutas-y-verduras',
  'para-tu-mascota',
  'aseo-del-hogar',
  'pollo-carne-y-pescado',
  'cuidado-personal-y-belleza',
  'licores/cervezas',
  'pasabocas-y-helados/pasabocas',
])('fills the shelf %s of the express home', (path) => {
  expect(count(inCategory(`supermercado/${path}`), expressProducts)).toBeGreaterThanOrEqual(8);
});

it('gives the express store prices, offers and stock of its own', () => {
  const offers = new Map(skus.map(({ id, offer }) => [id, offer]));
  const pairs = expressProducts.map(({ skus: [sku] }) => ({
    express: sku!.offer,
    main: offers.get(sku!.id)!,
  }));
  const share = (differs: (pair: (typeof pairs)[number]) => boolean) =>
    pairs.filter(differs).length / pairs.length;
  expect(share(({ express, main }) => express.listPrice > main.listPrice)).toBeCloseTo(0.3, 1);
  expect(share(({ express, main }) => express.listPrice < main.listPrice)).toBe(0);
  expect(share(({ express, main }) => express.price < main.price)).toBeGreaterThan(0.05);
  expect(share(({ express, main }) => express.stock < main.stock)).toBeGreaterThan(0.8);
});

it('has the laptop whose page both homes link to', () => {
  const slug =
    'computador-portatil-hp-14-pulgadas-intel-celeron-n4500-256gb-ssd--8gb-ram-hp-240-g9-1002297905';
  for (const sold of [products, expressProducts]) {
    expect(sold.map((product) => product.slug)).toContain(slug);
  }
});

it('has what people search most', () => {
  for (const fullText of topSearches) expect([fullText, count({ fullText })]).not.toContain(0);
  for (const fullText of ['Whisky', 'Cerveza', 'Pasabocas', 'Gaseosas', 'Suero', 'Hielo']) {
    expect([fullText, count({ fullText }, expressProducts)]).not.toContain(0);
  }
});

it('tells all its goods apart, though a product can have the number of a SKU', () => {
  const [numbers, skuNumbers] = [products, skus].map((goods) => goods.map(({ id }) => id));
  const slugs = products.map(({ slug }) => slug);
  for (const names of [numbers!, skuNumbers!, slugs, skus.map(({ ean }) => ean)]) {
    expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
  }
  expect(numbers!.filter((id) => skuNumbers!.includes(id)).length).toBeGreaterThan(1000);
});

it('numbers categories so that readers of a cart can sort them from the department to the leaf', () => {
  const paths = products.map(({ categories }) => categories.map(({ id }) => Number(id)));
  expect(paths.filter((ids) => ids.some((id, depth) => id <= (ids[depth - 1] ?? 0)))).toEqual([]);
});

it('prints barcodes that a scanner accepts', () => {
  const isAccepted = (ean: string) =>
    /^770(\d{10}|\d{5})$/.test(ean) &&
    [...ean.padStart(13, '0')].reduce((sum, digit, at) => sum + +digit * (at % 2 ? 3 : 1), 0) %
      10 ===
      0;
  expect(skus.filter(({ ean }) => !isAccepted(ean))).toEqual([]);
  expect(skus.some(({ ean }) => ean.length === 8)).toBe(true);
});

const cardPriceOf = ({ price, listPrice }: Offer, card: CardDiscount) =>
  'percent' in card ? listPrice * (1 - card.percent / 100) : price - card.amount;

it('asks for more than the goods cost before only where somebody has forgotten that', () => {
  const offers = [...products, ...expressProducts].flatMap((product) =>
    product.skus.map(({ offer }) => ({ name: product.name, offer })),
  );
  for (const { offer } of offers) {
    expect(offer.price).toBeGreaterThan(0);
    for (const card of offer.cards ?? [])
      expect(cardPriceOf(offer, card)).toBeLessThan(offer.price);
  }
  const forgotten = offers.filter(({ offer }) => offer.price > offer.listPrice);
  expect(forgotten.map(({ name }) => name)).toEqual([
    'Aceite de oliva extra virgen Olivarena x 500 ml',
    'Huevo blanco A Doña Norva x 30 un',
  ]);
});

it('gives the same store for the same seed, and another one for another', () => {
  expect(buildCatalog(1)).toMatchObject({ products, expressProducts });
  expect(buildCatalog(2).products).not.toEqual(products);
});

it('packs kits of goods that a store has, and takes what is bought of them from these', () => {
  const kitsOf = (sold: typeof products) => sold.filter(({ skus: [sku] }) => sku!.parts);
  expect(kitsOf(expressProducts).map(({ name }) => name)).toEqual([
    'Combo para ver el partido',
    'Kit escolar',
  ]);
  const { offer, parts } = kitsOf(buildCatalog(1).products)[0]!.skus[0]!;
  const stocks = () => parts!.map(({ sku }) => sku.offer.stock);
  const before = stocks();
  expect(offer.stock).toBe(Math.min(...before));
  offer.stock -= 2;
  expect(stocks()).toEqual(before.map((stock) => stock - 2));
});
