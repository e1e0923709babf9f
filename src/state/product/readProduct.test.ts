import { productWith } from './productFixtures';
import { readProduct } from './readProduct';

const rice = productWith([], { '1': { values: [], stock: 5 } });
const nowhere = { errors: [{ message: 'No product was found with requested slug' }] };
const trouble = { errors: [{ message: 'The search is too busy' }] };

const read = async (answer: object | undefined, slug?: string) => {
  const useProduct = jest.fn(async () => ({ useProduct: answer }));
  const reading = await readProduct({ useProduct } as never, 'useProduct', slug, 5);
  return { reading, asked: (useProduct.mock.lastCall as unknown as [{ input: object }])[0].input };
};

test.each([
  ['an answer', { product: [rice] }, { came: 'product', product: rice }],
  ['an answer without any', { product: [] }, { came: 'missing' }],
  ['a product without its SKUs', { product: [{ ...rice, id: '' }] }, { came: 'failure' }],
  ["the platform's word that it has none", nowhere, { came: 'missing' }],
  ['another refusal', trouble, { came: 'failure' }],
  ['half an answer', {}, { came: 'failure' }],
  ['silence', undefined, { came: 'failure' }],
])('%s', async (_, answer, reading) => {
  expect((await read(answer, 'arroz')).reading).toEqual(reading);
});

test.each([
  ['arroz-blanco', 'arroz-blanco'],
  ['/arroz-blanco/p', 'arroz-blanco'],
  ['product/arroz-blanco/p', 'arroz-blanco'],
  ['café', 'caf%C3%A9'],
  ['caf%C3%A9/p', 'caf%C3%A9'],
])('%s asks for %s', async (slug, key) => {
  expect((await read({ product: [rice] }, slug)).asked).toEqual({ slug: key, salesChannel: 5 });
});
