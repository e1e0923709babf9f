import { product, seller, sku, teaser } from '../catalogFixtures';
import { ProductSearch } from '../ProductSearch';
import type { CatalogProduct } from '../types';

const {
  NormalizeProduct,
  NormalizeProductByIdentifier,
  NormalizeProductDetail,
  NormalizeRelatedProducts,
  NormalizeSearchSuggestions,
  SearchQuery,
} = ProductSearch;

const inList = (given: CatalogProduct) => NormalizeProduct([given])[0].products![0]!;
const property = (originalName: string, value: string, name = originalName) => ({
  name,
  originalName,
  values: [value],
});

const offer = {
  Price: 1250,
  discountHighlights: [
    { name: 'Paga 2 Lleva 3' },
    { name: 'Dic-25 PAGA 2 - Lleva 3' },
    { name: 'paga 1' },
  ],
};
const soldOut = sku('1', seller({ AvailableQuantity: 0 }));
const images = [{ imageUrl: '//example.co/2.png', imageId: '2' }];
const rice = product([soldOut, { ...sku('2', seller(offer, 'Vecina')), images }], {
  brand: '<IMAGE src="x.png"> Doña Norva ',
  properties: [
    property('Maximum_units_to_sell', '12', 'Unidades'),
    property('unit_multiplier', '500'),
    property('measurement_unit', 'gr'),
  ],
});

test('in a list the price, the picture and the offer are of the SKU in stock', () => {
  expect(inList(rice)).toMatchObject({
    id: '2',
    productId: '300',
    brand: 'Doña Norva',
    vendor: 'Vecina',
    path: '/arroz/p',
    slug: '/arroz/p',
    images: [{ url: 'http://example.co/2.png', imageId: '2' }],
    payXGetYFlagItem: { buyOneGetOne: { payX: '2', getY: '3' } },
    availableQuantityInfo: 7,
    maximum_units_to_sell: '12',
    unitMeasurement: 'gr',
    pum: 2.5,
  });
});

test.each(['1.5', '1,5'])('what holds %s litres says what one costs', (amount) => {
  const properties = [property('measurement_unit', 'Litro'), property('unit_multiplier', amount)];
  expect(inList(product([sku('1', seller())], { properties })).pum).toBe(300);
});

/** As the catalogue tells them: of what is weighed the price is that of a whole unit of measure. */
const papaya: Record<string, [price: number, measurementUnit: string, unitMultiplier: number]> = {
  Libra: [4900, 'kg', 0.5],
  Kilogramo: [4.9, 'g', 1000],
  Unidad: [8900, 'un', 1],
};
test.each([
  ['Libra Kilogramo Unidad', 4.9],
  ['Kilogramo Unidad', 4.9],
  ['Unidad Libra', undefined],
  ['Unidad', undefined],
])('of papaya that is left as %s a gram costs %s', (left, pum) => {
  const items = left.split(' ').map((size) => {
    const [Price, measurementUnit, unitMultiplier] = papaya[size]!;
    const variations = [{ name: 'Peso', values: [size] }];
    return { ...sku(size, seller({ Price })), measurementUnit, unitMultiplier, variations };
  });
  const values = Object.keys(papaya).map((name) => ({ name }));
  const given = product(items, {
    skuSpecifications: [{ field: { name: 'Peso' }, values }],
    properties: [property('measurement_unit', 'Gramo'), property('unit_multiplier', '500')],
  });
  expect(inList(given).pum).toBe(pum);
});

test('no card makes cheaper what costs more than its list price', () => {
  const { price } = inList(product([sku('1', seller({ Price: 17910, ListPrice: 14328 }))]));
  expect(price).toMatchObject({ value: 17910, listPrice: 17910, tcDiscount: { value: 17910 } });
});

test('a product without an offer costs its list no other', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { commertialOffer, ...withoutOffer } = seller();
  const odd = product([sku('1', withoutOffer as never)]);
  const [{ products }] = NormalizeProduct([odd, rice]);
  expect(products).toMatchObject([{ id: '2' }]);
  expect(() => NormalizeProduct([odd])).toThrow();
});

test('a product that nobody sells is still one', () => {
  for (const items of [[], [sku('1')]]) {
    const shown = inList(product(items));
    expect(shown).toMatchObject({ id: items[0]?.itemId ?? '', availableQuantityInfo: 0 });
    expect(shown.price).toBeUndefined();
    expect(shown.pum).toBeUndefined();
  }
});

test('suggestions and related products are known by their own ids', () => {
  const [page] = NormalizeSearchSuggestions({ recordsFiltered: 1, products: [rice] });
  expect(page.products![0]).toMatchObject({
    id: '300',
    vendor: 'Norvanta',
    price: { itemId: '2', sellerName: 'Vecina' },
    availableQuantityInfo: 0,
  });
  expect(NormalizeRelatedProducts([rice])[0]).toMatchObject({
    id: '300',
    slug: 'arroz',
    price: { itemId: '2' },
    maximum_units_to_sell: undefined,
  });
  expect(NormalizeRelatedProducts(null)).toEqual([]);
});

test.each([
  ['no answer', undefined, { recordsFiltered: undefined, products: undefined }],
  ['an empty search', { recordsFiltered: 0, products: [] }, { recordsFiltered: 0, products: [] }],
  ['no list', { recordsFiltered: 4 }, { recordsFiltered: 4, products: [] }],
  ['nothing looked up', [], { recordsFiltered: undefined, products: [] }],
])('the page of %s', (_, answer, page) => {
  expect(NormalizeProduct(answer)).toEqual([page]);
});

test('a product page tells the stock behind each choice, and colours without', () => {
  const shirt = (size: string, ...stock: number[]) => ({
    ...sku(size, ...stock.map((AvailableQuantity) => seller({ AvailableQuantity }))),
    variations: [
      { name: 'Color', values: ['#000000'] },
      { name: 'Talla', values: [size] },
      // The same text as a size, whose stock this isn't.
      { name: 'Largo', values: ['L'] },
    ],
  });
  const field = (name: string, ...values: string[]) => ({
    field: { name },
    values: values.map((name) => ({ name })),
  });
  const [detail] = NormalizeProductDetail(
    product([shirt('M', 3, 0), { ...shirt('M', 2), itemId: 'M2' }, shirt('L')], {
      skuSpecifications: [field('Talla', 'M'), field('Color', '#000000'), field('Talla', 'M', 'L')],
    }),
  );
  expect(detail!.skuSpecifications).toEqual([
    {
      id: 'Talla',
      displayName: 'Talla',
      values: [
        { label: 'M', quantity: 5 },
        { label: 'L', quantity: 0 },
      ],
    },
    { id: 'Color', displayName: 'Color', values: [{ label: '#000000' }] },
  ]);
  expect(detail!.variants[0]!.options[0]!.values).toEqual([
    { label: '#000000', hexColors: '#000000' },
  ]);
});

test.each([
  [['Filtros', 'Caracteristicas del Producto'], 'Caracteristicas del Producto'],
  [['Caracteristicas del Producto', 'Otros'], 'Caracteristicas del Producto'],
  [['Otros', 'Caracteristicas del Producto'], undefined],
  [['Filtros', 'Otros'], undefined],
  [[], undefined],
])('of the groups %j the characteristics are those of %s', (names, group) => {
  const specificationGroups = names.map((name) => ({ name, specifications: [{ name }] }));
  const [detail] = NormalizeProductDetail(product([], { specificationGroups }));
  expect(detail!.characteristic?.[0]?.name).toBe(group);
});

test.each([
  ['Paga 2 - Lleva 3 del 15 al 31 de enero', '2 3'],
  ['Lleva 3 - Paga 2', '2 3'],
  ['2026-01 Paga 1 - Lleva 2 al 50%', '1 2'],
  ['Paga 2 - 50% en el segundo', undefined],
  ['Paga en 12 cuotas - 0% de interés', undefined],
  ['Paga en 3 cuotas - sin interés hasta 2026', undefined],
  ['Paga 3 cuotas - sin interés hasta 2026', undefined],
  ['Paga 2 - 3', '2 3'],
  ['Paga 2 unidades - Recibe 3', '2 3'],
  ['Llévate 3 - Paga 2', '2 3'],
  ['Lleva 6 - Paga $5.990 x 1 L', undefined],
  ['Lleva 6 - Paga 5.990', undefined],
])('the offer "%s" is %s', (name, expected) => {
  const offered = inList(product([sku('1', seller({ discountHighlights: [{ name }] }))]));
  const { payX, getY } = offered.payXGetYFlagItem?.buyOneGetOne ?? {};
  expect(payX && `${payX} ${getY}`).toBe(expected);
});

test('a product page also has what stands behind the numbers of an offer', () => {
  const teasers = [
    teaser('Dic-25 Paga 3 - Lleva 4 - al 50 % el cuarto', {}),
    teaser('Paga poco - Lleva 9', {}),
  ];
  const [detail] = NormalizeProductDetail(product([sku('1', seller({ teasers }))]));
  expect(detail!.payXGetYFlagItem?.moreForLess).toMatchObject({
    payX: '3',
    getY: '4',
    getPerc: ' al 50 % el cuarto',
  });
});

test('a search names what it is narrowed down by in the order of the platform', () => {
  const params = {
    regionId: 'SW#1',
    priceRange: { from: 0, to: 10000000 },
    collection: '13361',
    brand: 'Altura',
    subCategory: 'arroz',
    category: 'despensa',
    department: 'supermercado',
  };
  const { selectedFacets, ...rest } = SearchQuery({ ...params, from: 9, to: 17 }).query;
  expect(selectedFacets.map(({ key, value }) => `${key}=${value}`)).toEqual([
    'category-1=supermercado',
    'category-2=despensa',
    'category-3=arroz',
    'brand=Altura',
    'productClusterIds=13361',
    'priceRange=0 TO 10000000',
    'region-id=SW#1',
  ]);
  expect(rest).toEqual({
    fullText: '',
    from: 9,
    to: 17,
    orderBy: undefined,
    productOriginVtex: true,
    salesChannel: undefined,
  });
  expect(SearchQuery({ department: '', term: 'café:molido' }).query).toMatchObject({
    selectedFacets: [],
    fullText: 'café molido',
  });
  const numbered = SearchQuery({ subCategory: 29238 as unknown as string }).query;
  expect(numbered.selectedFacets).toEqual([{ key: 'category-3', value: '29238' }]);
});

test('what was found by SKU and by id is one list, each product once and in the order of the ids', () => {
  const found = (productId: string, category: string) => ({ productId, categories: [category] });
  const bySku = [found('300', 'a'), found('1000', 'b'), found('300', 'ignored')];
  const byId = [found('20', 'c'), found('300', 'd')];
  expect(NormalizeProductByIdentifier({ bySku, byId })).toEqual([
    found('20', 'c'),
    { productId: '300', categories: ['a', 'd'] },
    found('1000', 'b'),
  ]);
  expect(bySku[0]).toEqual(found('300', 'a'));
  expect(NormalizeProductByIdentifier({ byId })).toHaveLength(2);
});
