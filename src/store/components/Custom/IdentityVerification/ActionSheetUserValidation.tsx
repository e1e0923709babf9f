import { useEffect, useEffectEvent, useState } from 'react';

import type { BlockNode } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { mustProveIdentity } from '@/state/identity/proveIdentity';

import { AccessCode } from './AccessCode';

interface UserValidationNode extends BlockNode {
  props: {
    /** Whether it is open until the service has said who must prove themselves. */
    displayActionSheet?: boolean;
  };
}

/** Opens on a screen for a customer who must prove who they are. */
export function AddressActionSheet({ props: { displayActionSheet = false } }: UserValidationNode) {
  const { hooks } = useExtension();
  const [isShown, setShown] = useState(displayActionSheet);

  const ask = useEffectEvent(() => mustProveIdentity(hooks));
  const canAsk = 'useGetPersonalData' in hooks;
  useEffect(() => {
    if (canAsk) ask().then(setShown);
  }, [canAsk]);

  return isShown && <AccessCode setStatus={setShown} />;
}
