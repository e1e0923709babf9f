import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { CommerceProvider, useCommerce } from './CommerceProvider';

let locale: string;
const wrapper = ({ children }: { children: ReactNode }) => (
  <CommerceProvider locale={locale}>{children}</CommerceProvider>
);

test('readers keep the storefront of the first draw', () => {
  locale = 'es-CO';
  const { result, rerender } = renderHook(useCommerce, { wrapper });
  const first = result.current;
  expect(first).toMatchObject({ locale: 'es-CO', cartCookie: 'shopify_checkoutId' });
  locale = 'en-us';
  rerender({});
  expect(result.current).toBe(first);
});
