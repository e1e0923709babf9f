import { useMemo } from 'react';

import type { CompiledHooks } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';

/** The screen's hooks for whoever works with lists. Its block names the one that reads documents. */
export function useListHooks(context = 'useGetDocuments'): CompiledHooks {
  const { hooks } = useExtension();
  const read = hooks[context];
  return useMemo(() => (read ? { ...hooks, useGetDocuments: read } : hooks), [hooks, read]);
}
