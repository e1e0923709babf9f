/*
 * Tests the recommendations through their route: by the categories of a page, beside a SKU, and
 * for a body without a request. The order of the ids matters in each list.
 */
import { openTestStore } from '../testing/openTestStore';

const [rice, coffee, television, shirt] = ['1', '2', '3', '4'];
const { send } = openTestStore();
const recommend = (body: object) =>
  send('POST', '/v1/api/personalizeservice/graph-model-recommendations', body);

// The first two rows differ only in the level. `L3` searches `Arroz` first and so puts rice in
// front, while `L2` cuts that name off and starts at `Despensa`. In the third, nothing is found
// until the search has widened to the department.
test.each([
  ['the narrowest category first', ['Supermercado', 'Despensa', 'Arroz', 'L3'], [rice, coffee]],
  ['no deeper than the filter', ['Supermercado', 'Despensa', 'Arroz', 'L2'], [coffee, rice]],
  ['a category that is missing', ['supermercado', 'Licores', 'Aperitivos', 'L3'], [coffee, rice]],
  ['the whole store', ['Home-Principal', 'Not Available', '', 'L1'], [coffee, shirt, rice]],
])('recommends for %s', async (_, levels, ids) => {
  const [category_l1, category_l2, category_l3, filter_level] = levels;
  const request = { category_l1, category_l2, category_l3, filter_level };
  const { body } = await recommend({ request });
  expect(body.recommendations.productList).toEqual(ids);
});

// The product of the SKU itself is left out. Television can appear here because this path, unlike
// the one by categories, does not drop what is out of stock.
test.each([
  ['alsoViewed', '9001', [coffee]],
  ['alsoViewed', '9005', [coffee, television, rice]],
  ['crossSelling', '9001', [coffee]],
])('recommends as %s beside the SKU %s', async (recommendationType, itemId, ids) => {
  const { body } = await recommend({ request: { itemId, recommendationType } });
  expect(body.recommendations.productList).toEqual(ids);
});

test('says in its own way that it was asked for nothing', async () => {
  expect((await recommend({})).body).toEqual({
    code: 'GenericError',
    message: expect.any(String),
  });
});
