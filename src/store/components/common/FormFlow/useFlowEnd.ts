import { use, useEffect } from 'react';

import { FlowContext } from './FormFlow';

/**
 * For the button that sends the fields before it: gives what a press of it does, which the keyboard's key on the last
 * field does too.
 */
export function useFlowEnd(send: () => unknown): () => Promise<void> {
  const flow = use(FlowContext);
  async function press() {
    await send();
    flow?.onSent();
  }
  useEffect(() => flow?.endWith(press));
  return press;
}
