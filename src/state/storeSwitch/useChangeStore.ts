import { useMemo } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';

import { changeStore, leaveClosedStore } from './changeStore';

/** The way to the other store, for screens whose blocks import the hooks that fill its cart. */
export function useChangeStore() {
  const { hooks } = useExtension();
  return useMemo(
    () => ({
      /** Resolves once the customer is in that store, or to false when they stay where they are. */
      changeStore: (toMainStore: boolean, toExpressStore: boolean) =>
        changeStore(toExpressStore, hooks),
      leaveClosedStore: () => leaveClosedStore(hooks),
    }),
    [hooks],
  );
}
