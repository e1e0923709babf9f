import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';

import { isSignedIn } from '../session/isSignedIn';
import { validateOAuthToken } from './validateOAuthToken';

/**
 * Renews a sign-in that has run out, or ends the session. To be awaited before a request that guests may send too: it
 * isn't refused after the sign-in has run out, but its answer lacks the customer's data.
 */
export async function checkSignIn(hooks: CompiledHooks): Promise<void> {
  if (!isSignedIn()) return;
  const check = validateOAuthToken({ hooks, StateMachine: stateMachines, linkTo }).catch((error) =>
    console.warn('The sign-in could not be checked', error),
  );
  await atMost<unknown>(patience, check, undefined);
}
