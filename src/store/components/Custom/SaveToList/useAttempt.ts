import { useState } from 'react';

import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { refuse } from '@/framework/toasts/topToasts';
import type { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';

/**
 * Does what a press asks for. A text that it gives says what went wrong: it stands where the customer has pressed, or
 * at the top of the screen once they have left.
 */
export function useAttempt([, run]: ReturnType<typeof useBusy>) {
  const isMounted = useIsMounted();
  const [problem, setProblem] = useState<string>();

  const attempt = (work: () => Promise<string | undefined>, onDone: (isSeen: boolean) => void) =>
    run(async () => {
      setProblem(undefined);
      const hasSignedOut = watchForSignOut();
      const found = await work();
      // After a sign-out the next customer needn't hear of it.
      if (hasSignedOut()) return;
      if (!found) onDone(isMounted.current);
      else if (isMounted.current) setProblem(found);
      else refuse(found);
    });
  return { problem, forget: () => setProblem(undefined), attempt };
}
