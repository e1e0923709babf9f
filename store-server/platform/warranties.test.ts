import { openTestStore } from '../testing/openTestStore';

const television = '9003';
const { send, ask } = openTestStore();

async function findWarranty(where: string) {
  const query = /* GraphQL */ `
    query GetGarantiaExtendida($where: String!, $page: Int!, $pageSize: Int!)
    @context(sender: "norvanta.general-apps@0.0.90") {
      documents(
        acronym: "GE"
        fields: [
          "plu"
          "warrantyPlu"
          "upperRange"
          "lowerRange"
          "warrantyPrice"
          "warrantyMonths"
        ]
        where: $where
        page: $page
        pageSize: $pageSize
        schema: "v1"
      ) @context(provider: "vtex.store-graphql") @runtimeMeta(hash: "1") {
        fields {
          key
          value
        }
      }
    }
  `;
  const [first] = await ask('', query, { where, page: 1, pageSize: 10 });
  return first && Object.fromEntries(first.fields.map(({ key, value }: any) => [key, value]));
}

test('anybody finds the warranty of an appliance, and can buy it', async () => {
  const { warrantyPlu, ...facts } = await findWarranty(`plu=${television}`);
  expect(facts).toEqual({
    plu: television,
    lowerRange: '800000',
    upperRange: '2499999',
    warrantyPrice: '139900',
    warrantyMonths: '24',
  });
  const record = `/api/catalog_system/pvt/sku/stockkeepingunitbyid/${warrantyPlu}`;
  expect((await send('GET', record)).body).toMatchObject({
    Id: Number(warrantyPlu),
    NameComplete: 'Garantía extendida 24 meses',
    CategoriesFullPath: ['/Electrodomésticos y Tecnología/'],
  });

  const { orderFormId } = (await send('POST', '/api/checkout/pub/orderForm')).body;
  const add = `mutation ($id: ID, $items: [ItemInput]) {
    addToCart(orderFormId: $id, items: $items) { items { name price } }
  }`;
  const items = [{ id: warrantyPlu, quantity: 1, seller: '1' }];
  expect((await ask('', add, { id: orderFormId, items })).items).toEqual([
    { name: 'Garantía extendida 24 meses', price: 13990000 },
  ]);
});

test('the express store sells none', async () => {
  const { warrantyPlu } = await findWarranty(`plu=${television}`);
  const { orderFormId } = (await send('POST', '/api/checkout/pub/orderForm?sc=5')).body;
  const add = `mutation ($id: ID, $items: [ItemInput]) {
    addToCart(orderFormId: $id, items: $items) { items { id } messages { generalMessages { code } } }
  }`;
  const items = [{ id: warrantyPlu, quantity: 1, seller: '1' }];
  expect(await ask('', add, { id: orderFormId, items })).toEqual({
    items: [],
    messages: { generalMessages: [{ code: 'withoutStock' }] },
  });
});

test('there is none for groceries', async () => {
  expect(await findWarranty('plu=9001')).toBeUndefined();
});
