import { createContext, use } from 'react';

import type { CommerceContextValue } from './types';

export const CommerceContext = createContext<Partial<CommerceContextValue>>({});

/** The nearest commerce context; an empty record outside any. */
export function useCommerce() {
  return use(CommerceContext);
}
