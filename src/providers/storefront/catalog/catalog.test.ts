/*
 * Runs the catalog code against a shop whose answers are made up from three goods. Searches go
 * through the useSearch hook, a product and a page go straight to their normalizers, and brands
 * and categories are fetched through a small wrapper around the shop's fetcher.
 */
import { connection, money, openShop } from '../testing/openShop';
import { getBrands } from './getBrands';
import { getCategories } from './getCategories';
import { normalizePages } from './normalizePage';
import { normalizeProduct } from './normalizeProduct';
import useSearch from './useSearch';

/**
 * Id, handle and image name are derived from the title, so a title is enough to know a product by.
 */
const product = (title: string, vendor: string) => ({
  id: title,
  title,
  vendor,
  handle: title.toLowerCase(),
  priceRange: { minVariantPrice: money(4200) },
  images: connection([{ originalSrc: `${title}.png`, altText: null, width: 10, height: 10 }]),
});
/**
 * The first two vendors differ in case and in a doubled space but share the key la-abuela, so a
 * search by brand has to find both and leave out the third.
 */
const goods = [
  product('Arroz', 'La  Abuela'),
  product('Pan', 'la abuela'),
  product('Leche', 'Abuela'),
];

/** A service that finds titles, and has all goods in one collection. */
const openGoods = () =>
  openShop({
    products: ({ query }: { query: string }) => {
      // Takes the text back out of the query that getSearchVariables builds: 'product_type:Pan OR
      // title:Pan OR tag:Pan ' gives 'Pan'. A query without a title part gives undefined, and then
      // all goods are returned.
      const [, text] = / title:(.*) OR /.exec(query) ?? [];
      return connection(goods.filter(({ title }) => !text || title === text));
    },
    // An id other than 'all' answers null, which stands for a collection that does not exist.
    node: ({ id }: { id: string }) =>
      id === 'all' ? { __typename: 'Collection', id, products: connection(goods) } : null,
    collections: () => connection([{ id: 'all', title: 'Todo', handle: 'todo' }]),
  });

// This shop doesn't sort, so the names keep the order of the goods even where a sort is asked for.
// The undefined of the last row means no product list at all, unlike the empty list of a search
// that finds nothing.
test.each([
  [{}, ['Arroz', 'Pan', 'Leche']],
  [{ search: 'Pan', sort: 'latest-desc' }, ['Pan']],
  [{ search: 'Café' }, []],
  [{ categoryId: 'all', sort: 'latest-desc' }, ['Arroz', 'Pan', 'Leche']],
  [{ categoryId: 'all', brandId: 'la-abuela' }, ['Arroz', 'Pan']],
  [{ categoryId: 'gone', brandId: 'la-abuela' }, undefined],
])('a search for %j', async (input, names) => {
  const search = await openGoods().use(() => useSearch(input));
  expect(search.current.error).toBeUndefined();
  expect(search.current.data?.products?.map(({ name }) => name)).toEqual(names);
  // False for an empty list and for no list alike.
  expect(search.current.data?.found).toBe(Boolean(names?.length));
});

test('a product with all that its page asks for', () => {
  const variant = {
    id: 'v1',
    title: 'Light Blue',
    sku: null,
    availableForSale: true,
    requiresShipping: true,
    selectedOptions: [{ name: 'Colour', value: 'Light Blue' }],
    priceV2: money(4200),
    compareAtPriceV2: null,
  };
  // The option called Title has to vanish from the result. Talla has a colour word as its value
  // but no colour name, so Red must come out without hexColors.
  const options = [
    { id: 'o1', name: 'Title', values: ['Default Title'] },
    { id: 'o2', name: 'Talla', values: ['Red'] },
  ];
  // The handle's outer slashes show that the slug loses them. The empty description and the
  // metafields have to be dropped, while productType has to pass through.
  const page = {
    ...product('Taza', 'Abuela'),
    handle: '/taza/',
    variants: connection([variant]),
    options,
    description: '',
    descriptionHtml: '<p>Una taza</p>',
    metafields: [],
    productType: 'Cocina',
  };
  // The variant has neither sku nor compare-at price, so its id serves as sku and listPrice is
  // NaN, which toEqual takes as equal to NaN.
  expect(normalizeProduct(page)).toEqual({
    id: 'Taza',
    name: 'Taza',
    vendor: 'Abuela',
    path: '//taza/',
    slug: 'taza',
    price: { value: 4200, currencyCode: 'COP' },
    images: [{ url: 'Taza.png', altText: null, width: 10, height: 10 }],
    variants: [
      {
        id: 'v1',
        name: 'Light Blue',
        sku: 'v1',
        price: 4200,
        listPrice: NaN,
        requiresShipping: true,
        availableForSale: true,
        options: [
          {
            __typename: 'MultipleChoiceOption',
            id: 'v1',
            displayName: 'colour',
            values: [{ label: 'Light Blue', hexColors: ['#90CAF9'] }],
          },
        ],
      },
    ],
    options: [
      {
        __typename: 'MultipleChoiceOption',
        id: 'o2',
        displayName: 'talla',
        values: [{ label: 'Red' }],
      },
    ],
    descriptionHtml: '<p>Una taza</p>',
    productType: 'Cocina',
  });
});

test('brands, categories and pages', async () => {
  const { fetcher } = openGoods();
  // getBrands and getCategories pass the variables apart from the query and look for the answer
  // under `data`; the shop's fetcher takes and gives both plainly.
  const fetch = async (query: string, request: { variables: Record<string, unknown> }) => ({
    data: await fetcher({ query, ...request }),
  });
  const brands = await getBrands({ fetch });
  // Brands are told apart by their exact names, so two spellings stay two entries although they
  // share a path.
  expect(brands.map(({ node }) => [node.name, node.path])).toEqual([
    ['La  Abuela', 'brands/la-abuela'],
    ['la abuela', 'brands/la-abuela'],
    ['Abuela', 'brands/abuela'],
  ]);
  expect(await getCategories({ fetch })).toEqual([
    { id: 'all', name: 'Todo', slug: 'todo', path: '/todo' },
  ]);
  const page = { id: 'p1', title: 'Nosotros', handle: 'nosotros' };
  // No locale is given, so the url gets the default en-US.
  expect(normalizePages([{ node: page }])).toEqual([
    { id: 'p1', name: 'Nosotros', url: '/en-US/nosotros' },
  ]);
});
