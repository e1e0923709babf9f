import { createContext, use, useState, type ReactNode } from 'react';

import type { CoreCommerceContext, StorefrontProvider } from './types';

const Context = createContext<Partial<CoreCommerceContext>>({});

/** Offers the storefront of the first draw; a later one changes nothing. */
export function CoreCommerceProvider(props: {
  provider: StorefrontProvider;
  children?: ReactNode;
}) {
  const [context] = useState<CoreCommerceContext>(() => ({
    providerRef: { current: props.provider },
    fetcherRef: { current: props.provider.fetcher },
    locale: props.provider.locale,
    cartCookie: props.provider.cartCookie,
  }));
  return <Context value={context}>{props.children}</Context>;
}

/** The nearest storefront; an empty record outside any. */
export const useCommerce = () => use(Context);
