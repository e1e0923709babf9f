import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { CommerceProvider, useCommerce } from './CommerceProvider';
import { fetcher } from './fetcher';

let locale: string | undefined;
const wrapper = ({ children }: { children: ReactNode }) => (
  <CommerceProvider {...(locale && { locale })}>{children}</CommerceProvider>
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

test('it is shut in a build without its settings', async () => {
  locale = undefined;
  const { providerRef, locale: ownLocale } = renderHook(useCommerce, { wrapper }).result.current;
  expect(ownLocale).toBe('en-us');
  expect(providerRef!.current.fetcher).toBe(fetcher);
  await expect(fetcher({ query: '{ shop { name } }' })).rejects.toThrow('no storefront');
});
