import { useEffect, useEffectEvent, useState } from 'react';

import type { HookResult } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';

/** What the screen's hook of that name answers, asked once. */
export function useGetData({ context }: { context?: string }): HookResult | null | undefined {
  const { hooks } = useExtension();
  const [data, setData] = useState<HookResult | null>();
  const load = useEffectEvent(() => {
    const hook = context && hooks?.[context];
    if (typeof hook === 'function') hook().then(setData);
  });
  useEffect(() => load(), []);
  return data;
}
