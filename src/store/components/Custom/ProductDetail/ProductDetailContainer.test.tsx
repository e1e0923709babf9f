import { render, screen } from '@testing-library/react-native';

import { ProductDetailContainer } from './ProductDetailContainer';

let mockParams: object;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ Navigation: { route: () => ({ params: mockParams }) } }),
}));
let mockPages = 0;
jest.mock('@/state/product/useProductDetail', () => ({
  useProductDetail: () => jest.requireActual('react').useState(() => ++mockPages)[0],
}));
jest.mock('./ProductDetail', () => ({ ProductDetail: ({ page }: { page: number }) => page }));

test('a page lasts until it is opened again, by whatever product', () => {
  const props = { context: 'useProduct', style: '', stylesProductList: '' };
  const drawn = [{ slug: 'arroz' }, { slug: 'arroz' }, { slug: 'panela' }].flatMap((params) => {
    mockParams = params;
    const container = <ProductDetailContainer componentName="product-detail" props={props} />;
    if (!mockPages) render(container);
    return [0, 1].map(() => {
      screen.rerender(container);
      return screen.toJSON();
    });
  });
  expect(drawn).toEqual(['1', '1', '2', '2', '3', '3']);
});
