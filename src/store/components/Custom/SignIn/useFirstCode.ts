import { useEffect, useEffectEvent } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { refuse } from '@/framework/toasts/topToasts';
import { mailCode, mailedCode, type NotedRequest } from '@/state/signIn/mailedCode';
import { useIsMounted } from '@/store/components/common/useIsMounted';

/** Has a code mailed to who has come to the step that takes it, if no step before has seen to that. */
export function useFirstCode(email: string, request: NotedRequest | undefined): void {
  const { hooks } = useExtension();
  const isMounted = useIsMounted();
  const mail = useEffectEvent(async () => {
    if (!request || !email || mailedCode(email, request.service)) return;
    const wrong = await mailCode(request, email, hooks);
    if (wrong && isMounted.current) refuse(wrong);
  });
  useEffect(() => void mail(), []);
}
