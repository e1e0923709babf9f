import type { ReactNode } from 'react';

import { CommerceProvider } from './CommerceProvider';
import { localProvider } from './localProvider';
import type { InnerCommerceConfig } from './types';

export { useCommerce } from './useCommerce';

export const localConfig: { locale: string; config: InnerCommerceConfig } = {
  locale: 'es-CO',
  config: {},
};

export function PluginProvider({
  children,
  ...config
}: Partial<typeof localConfig> & { children?: ReactNode }) {
  return (
    <CommerceProvider provider={localProvider} config={{ ...localConfig, ...config }}>
      {children}
    </CommerceProvider>
  );
}
