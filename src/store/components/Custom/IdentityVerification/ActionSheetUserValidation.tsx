import { useEffect, useEffectEvent, useState } from 'react';

import type { BlockNode } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { mustProve } from '@/state/identity/proveIdentity';

import { AccessCode } from './AccessCode';

interface UserValidationNode extends BlockNode {
  props: {
    /** Whether it is open until the service has said who must prove themselves. */
    displayActionSheet?: boolean;
  };
}

const nobody = { documentNumber: null, documentType: null };

/** Opens on a screen for a customer who must prove who they are. */
export function AddressActionSheet({ props: { displayActionSheet = false } }: UserValidationNode) {
  const { hooks } = useExtension();
  const [isShown, setShown] = useState(displayActionSheet);

  const ask = useEffectEvent(() => askHook(hooks, 'useGetPersonalData', { input: nobody }));
  const canAsk = 'useGetPersonalData' in hooks;
  useEffect(() => {
    if (canAsk) ask().then((reply) => setShown(mustProve(reply)));
  }, [canAsk]);

  return isShown && <AccessCode setStatus={setShown} />;
}
