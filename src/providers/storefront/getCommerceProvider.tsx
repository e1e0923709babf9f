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
      <CoreCommerceProvider provider={{ ...provider, ...overrides }}>
        {children}
      </CoreCommerceProvider>
    );
  };
