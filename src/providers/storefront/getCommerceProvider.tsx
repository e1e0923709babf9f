import type { ReactNode } from 'react';

import { CoreCommerceProvider } from './CoreCommerceProvider';
import type { StorefrontProvider } from './types';

/** Makes a provider component of a storefront; its properties replace the storefront's fields. */
export const getCommerceProvider = (provider: StorefrontProvider) =>
  function CommerceProvider({
    children,
    ...overrides
  }: Partial<StorefrontProvider> & { children?: ReactNode }) {
    return (
      <CoreCommerceProvider provider={overlay(provider, overrides)}>
        {children}
      </CoreCommerceProvider>
    );
  };

/** Copies the getters themselves, not their values: these load their modules once they are read. */
const overlay = (provider: StorefrontProvider, overrides: Partial<StorefrontProvider>) =>
  Object.defineProperties({} as StorefrontProvider, {
    ...Object.getOwnPropertyDescriptors(provider),
    ...Object.getOwnPropertyDescriptors(overrides),
  });
