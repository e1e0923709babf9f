import { use, useEffect } from 'react';

import { FlowContext } from './FormFlow';

/** Gives what a press of a form's button does. The keyboard's key on the last field does the same. */
export function useFlowEnd(send: () => unknown): () => Promise<void> {
  const flow = use(FlowContext);
  async function press() {
    await send();
    flow?.onSent();
  }
  useEffect(() => flow?.endWith(press));
  return press;
}
