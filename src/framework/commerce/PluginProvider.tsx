import type { ReactNode } from 'react';

import type { InnerCommerceConfig } from './types';

export declare function PluginProvider(props: {
  locale?: string;
  config?: InnerCommerceConfig;
  children?: ReactNode;
}): ReactNode;
