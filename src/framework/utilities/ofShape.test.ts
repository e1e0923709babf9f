import { ofShape, type Shape } from './ofShape';

interface Product {
  name?: string;
  price?: number;
  seller?: { id?: string };
  skus?: { id?: string }[];
  tags?: string[];
}

const shape: Shape<Product> = {
  name: 'text',
  price: 'number',
  seller: { id: 'text' },
  skus: [{ id: 'text' }],
  tags: ['text'],
};

test.each<[string, object, object]>([
  ['what the shape says, and what it doesn’t name', { name: 'Arroz', isNew: 1 }, {}],
  ['numbers and their texts', { name: 7, price: ' 4500.5 ' }, { name: '7', price: 4500.5 }],
  ['no amount in a text', { price: 'gratis' }, { price: undefined }],
  ['another kind', { name: ['Arroz'], seller: 'Norvanta' }, { name: undefined, seller: undefined }],
  ['an odd entry', { skus: ['x', { id: 9 }], tags: [] }, { skus: [{ id: '9' }] }],
  ['odd entries alone', { skus: ['x'] }, { skus: undefined }],
])('keeps %s', (_, told, changed) => {
  expect(ofShape(shape, told)).toEqual({ ...told, ...changed });
});

test('an answer of another kind is none', () => {
  expect(['x', 7, [], null].map((told) => ofShape(shape, told as Product))).toEqual(
    Array(4).fill(undefined),
  );
});
