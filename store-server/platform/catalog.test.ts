import { createStoreServer, type StoreServer } from '../createStoreServer';

jest.mock('../catalog/buildCatalog', () => ({
  buildCatalog: () => jest.requireActual('../testing/smallCatalog').smallCatalog,
}));
jest.mock('../catalog/drawPicture', () => ({
  drawPicture: (name: string) => (name === 'picture-9001' ? '<svg/>' : undefined),
}));

let server: StoreServer;
beforeAll(async () => {
  server = await createStoreServer({ port: 0 });
});
afterAll(() => server.close());

async function ask(query: string, variables?: object) {
  const answer = await fetch(`${server.url}/_v/private/graphql/v1?workspace=master`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query, variables }),
  });
  return { status: answer.status, ...(await answer.json()) };
}

const productSearch = /* GraphQL */ `
  query productSearchV3(
    $query: String
    $map: String
    $fullText: String
    $selectedFacets: [SelectedFacetInput]
    $orderBy: String
    $from: Int
    $to: Int
    $hideUnavailableItems: Boolean = true
    $collection: String
    $priceRange: String
    $salesChannel: String
  ) {
    productSearch(
      query: $query
      map: $map
      fullText: $fullText
      selectedFacets: $selectedFacets
      orderBy: $orderBy
      from: $from
      to: $to
      hideUnavailableItems: $hideUnavailableItems
      collection: $collection
      priceRange: $priceRange
      salesChannel: $salesChannel
    ) @context(provider: "vtex.search-graphql") {
      recordsFiltered
      products {
        productName
      }
    }
  }
`;

const rice = 'Arroz blanco 500 g';
const coffee = 'Café molido 250 g';
const television = 'Televisor 55 pulgadas';
const shirt = 'Camiseta básica';
const facet = (key: string, value: string) => ({ selectedFacets: [{ key, value }] });

test.each([
  ['what sells best first, without what is sold out', {}, [coffee, shirt, rice]],
  ['sold-out goods too', { hideUnavailableItems: false }, [coffee, shirt, television, rice]],
  ['a department by its slug', facet('category-1', 'supermercado'), [coffee, rice]],
  ['a category by its name', facet('category-3', 'CAFE Y CHOCOLATE'), [coffee]],
  ['a category on another level', facet('category-1', 'despensa'), []],
  ['a path of categories', { query: 'supermercado/despensa', map: 'c,c' }, [coffee, rice]],
  ['a path that ends in a brand', { query: 'despensa/altura', map: 'c,brand' }, [coffee]],
  ['a brand', facet('brand', 'dona-ines'), [rice]],
  ['a collection', facet('productClusterIds', '13361'), [rice]],
  ['the collection of a category', facet('productClusterIds', '112'), [coffee]],
  ['a collection by its argument', { collection: '13361' }, [rice]],
  ['prices, of what is weighed for a kilo', facet('priceRange', '29000 TO 51600'), [coffee, shirt]],
  ['words without accents, as far as they are typed', { fullText: 'cafe mol' }, [coffee]],
  ['what names say in the singular', { fullText: 'cafés' }, [coffee]],
  ['nothing that only begins like that', { fullText: 'moles' }, []],
  ['first what is called so', { fullText: 'a' }, [rice, coffee, shirt]],
  ['words among signs', { fullText: 'arroz & 500 %' }, [rice]],
  ['nothing by signs alone', { fullText: '%' }, []],
  ['everything by words with a colon', { fullText: 'arroz: blanco' }, [rice, coffee, shirt]],
  ['a barcode', { fullText: '7700000009001' }, [rice]],
  ['the express store', { salesChannel: '5' }, [coffee, rice]],
  ['the cheapest first', { orderBy: 'OrderByPriceASC' }, [rice, shirt, coffee]],
  ['names', { orderBy: 'OrderByNameASC' }, [rice, coffee, shirt]],
  ['the newest first', { orderBy: 'OrderByReleaseDateDESC' }, [shirt, coffee, rice]],
  ['the best discount first', { orderBy: 'OrderByBestDiscountDESC' }, [rice, coffee, shirt]],
])('finds %s', async (_, variables, names) => {
  const { data } = await ask(productSearch, variables);
  expect(data.productSearch.products.map((product: any) => product.productName)).toEqual(names);
});

test('a page has both of its ends, and the count of the whole list', async () => {
  const { data } = await ask(productSearch, { from: 1, to: 2 });
  expect(data.productSearch).toEqual({
    recordsFiltered: 3,
    products: [{ productName: shirt }, { productName: rice }],
  });
});

test('a product carries the prices, offers, paths and pictures that its card is made from', async () => {
  const { data } = await ask(
    /* GraphQL */ `
      query product($slug: String) {
        product(slug: $slug) {
          link
          categories
          categoryTree {
            href
            children {
              href
            }
          }
          items(filter: ALL_AVAILABLE) {
            itemId
            images {
              imageUrl
            }
            sellers {
              commertialOffer {
                Price
                ListPrice
                AvailableQuantity
                discountHighlights {
                  name
                }
                teasers {
                  name
                  effects {
                    parameters {
                      name
                      value
                    }
                  }
                }
              }
            }
          }
        }
      }
    `,
    { slug: 'arroz-blanco-500-g', input: 'a variable that the document does not declare' },
  );
  const [sku] = data.product.items;
  expect(data.product).toMatchObject({
    link: '/arroz-blanco-500-g/p',
    categories: ['/Supermercado/Despensa/Arroz/', '/Supermercado/Despensa/', '/Supermercado/'],
    categoryTree: [
      { href: '/supermercado', children: [{ href: '/supermercado/despensa' }] },
      { href: '/supermercado/despensa' },
      { href: '/supermercado/despensa/arroz' },
    ],
  });
  expect(sku.sellers[0].commertialOffer).toEqual({
    Price: 2400,
    ListPrice: 3000,
    AvailableQuantity: 40,
    discountHighlights: [],
    teasers: [
      {
        name: 'tablapreciostcn',
        effects: { parameters: [{ name: 'PromotionalPriceTableItemsDiscount', value: '400' }] },
      },
    ],
  });

  const { imageUrl } = sku.images[0];
  const picture = await fetch(imageUrl);
  expect(picture.headers.get('Content-Type')).toBe('image/svg+xml');
  expect(await picture.text()).toContain('<svg width="1000" height="1000"');
  const sized = await fetch(imageUrl.replace('/picture', '-450-300/picture'));
  expect(await sized.text()).toContain('<svg width="450" height="300"');
  expect((await fetch(imageUrl.replace('/picture', '1/picture'))).status).toBe(404);
});

test('a SKU tells its videos, and the page of each one shows it', async () => {
  const find = async (sku: string) => {
    const path = `/api/catalog_system/pub/products/search/?fq=skuId:${sku}`;
    return (await fetch(server.url + path)).json();
  };
  const [{ items }] = await find('9001');
  expect(items[0].Videos).toEqual([`${server.url}/_videos/picture-9001`]);
  expect((await find('9002'))[0].items[0].Videos).toEqual([]);
  expect(await find('1')).toEqual([]);

  const watch = (video: string) => fetch(`${server.url}/_videos/watch?v=${video}`);
  expect(await (await watch('picture-9001')).text()).toContain('/_pictures/picture-9001.svg');
  expect((await watch('nada')).status).toBe(404);
});

test.each([
  ['id', '4', shirt],
  ['sku', '9005', shirt],
  ['ean', '7700000009005', shirt],
  ['slug', 'nothing', undefined],
])('a product is found by its %s', async (field, value, name) => {
  const { data } = await ask(
    'query ($one: ProductUniqueIdentifier) { product(identifier: $one) { productName } }',
    { one: { field, value } },
  );
  expect(data.product?.productName).toBe(name);
});

test('the express store does not know what only the main store sells', async () => {
  const { data } = await ask(
    '{ product(identifier: { field: id, value: "4" }, salesChannel: 5) { productName } }',
  );
  expect(data.product).toBeNull();
});

test('facets count what a list could be narrowed down to', async () => {
  const { data } = await ask(
    '{ facets(query: "supermercado") { facets { name values { key value quantity } } } }',
  );
  expect(data.facets.facets).toContainEqual({
    name: 'Marca',
    values: [
      { key: 'brand', value: 'Altura', quantity: 1 },
      { key: 'brand', value: 'Doña Inés', quantity: 1 },
    ],
  });
});

test.each([
  [
    'products are looked up many at a time',
    '{ found: productsByIdentifier(field: sku, values: ["9005", "9001", "1"]) { productName } }',
    [{ productName: rice }, { productName: shirt }],
  ],
  [
    'what is weighed has the price of a kilo',
    `{ found: productsByIdentifier(field: sku, values: ["9002"]) {
      priceRange { sellingPrice { lowPrice } }
      items { unitMultiplier sellers { commertialOffer { Price ListPrice } } }
    } }`,
    [
      {
        priceRange: { sellingPrice: { lowPrice: 51600 } },
        items: [
          {
            unitMultiplier: 0.25,
            sellers: [{ commertialOffer: { Price: 51600, ListPrice: 51600 } }],
          },
        ],
      },
    ],
  ],
  [
    'the express store finds only its own',
    '{ found: productsByIdentifier(field: sku, values: ["9005"], salesChannel: "5") { productName } }',
    [],
  ],
  [
    'typing suggests what others search',
    '{ found: autocompleteSearchSuggestions(fullText: "ca") { searches { term count } } }',
    {
      searches: [
        { term: 'café', count: 1 },
        { term: 'camiseta', count: 1 },
      ],
    },
  ],
  [
    'typing suggests products, but none that is sold out',
    '{ found: productSuggestions(fullText: "c") { count products { productName } } }',
    { count: 2, products: [{ productName: coffee }, { productName: shirt }] },
  ],
  [
    'a simulation tells what can be bought, and at which price',
    `{ found: shipping(items: [
      { id: "9001", quantity: 6, seller: "1" }
      { id: "9003", quantity: 1, seller: "1" }
    ]) { items { id availability price } } }`,
    {
      items: [
        { id: '9001', availability: 'available', price: 240000 },
        { id: '9003', availability: 'withoutStock', price: 189990000 },
      ],
    },
  ],
])('%s', async (_, query, found) => {
  expect(await ask(query)).toMatchObject({ data: { found } });
});
