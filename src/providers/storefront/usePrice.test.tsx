import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { CommerceProvider } from './CommerceProvider';
import { usePrice } from './usePrice';

const wrapper = ({ children }: { children: ReactNode }) => (
  <CommerceProvider locale="en-us">{children}</CommerceProvider>
);

test.each([
  [undefined, { price: '' }],
  [{ amount: '80', currencyCode: 'COP' }, { price: '' }],
  [{ amount: 80 }, { price: '' }],
  [{ amount: 8000.5, currencyCode: 'USD' }, { price: '$8,000.50' }],
  [{ amount: 80, baseAmount: 0, currencyCode: 'USD' }, { price: '$80.00' }],
  [{ amount: 80, baseAmount: 80, currencyCode: 'USD' }, { price: '$80.00' }],
  [
    { amount: 80, baseAmount: 100, currencyCode: 'USD' },
    { price: '$80.00', basePrice: '$100.00', discount: '20%' },
  ],
])('the price of %j', (input, texts) => {
  const { result } = renderHook(() => usePrice(input as Parameters<typeof usePrice>[0]), {
    wrapper,
  });
  expect(result.current).toEqual(texts);
});
