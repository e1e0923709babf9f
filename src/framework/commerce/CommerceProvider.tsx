import { type ReactNode, useMemo, useRef } from 'react';

import type { InnerCommerceConfig, ProviderRecord } from './types';
import { CommerceContext } from './useCommerce';

interface CommerceProviderProps {
  /** The first one stays for as long as the provider is mounted. */
  provider: ProviderRecord;
  config: { locale: string; config: InnerCommerceConfig };
  children?: ReactNode;
}

export function CommerceProvider({ provider, config, children }: CommerceProviderProps) {
  if (!config) throw new Error('CommerceProvider requires a valid config object');
  const providerRef = useRef(provider);
  const { locale, config: inner } = config;
  const value = useMemo(() => ({ providerRef, locale, config: inner }), [locale, inner]);
  return <CommerceContext value={value}>{children}</CommerceContext>;
}
