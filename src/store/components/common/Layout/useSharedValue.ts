import { useEffect, useState } from 'react';

import type { HookResult } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';

/** What the screen's hook of that name answers, which is asked once; null until then and without one. */
export function useSharedValue({ context }: { context?: string }): HookResult | null {
  const { hooks } = useExtension();
  const [value, setValue] = useState<HookResult | null>(null);

  useEffect(() => {
    const ask = context ? hooks?.[context] : undefined;
    if (typeof ask === 'function') ask().then(setValue, () => {});
    // Once for each mounted block.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return value;
}
