import type { CompiledHooks } from '@/framework/documents';
import { useGlobalState } from '@/framework/machines/useGlobalState';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { answered, nothing } from '@/framework/requests/Reply';
import { useReading } from '@/framework/requests/useReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { storageHelper } from '@/framework/storage/storageHelper';

import { findUserId } from '../recommendations/findUserId';

/** Where the ids are stored of who has none of their own. Signing out removes them, so that the next one is another. */
const guestKey = 'chat-guest';
const customerKey = 'chat-customer';

/**
 * Who the assistant knows the customer as. A guest stays the same one until somebody signs in, and a customer whose
 * profile has no id until they sign out.
 */
async function readUserId(hooks: CompiledHooks, id: string, isSignedIn: boolean) {
  if (isSignedIn) await storageHelper.removeValue(guestKey);
  const key = isSignedIn ? customerKey : guestKey;
  const known: unknown = !id && (await storageHelper.getData(key));
  if (known && typeof known === 'string') return answered({ id, userId: known });
  const userId = await atMost(patience, findUserId(hooks, { id }), '');
  if (!userId) return nothing;
  if (!id) await storageHelper.storeData(key, userId);
  return answered({ id, userId });
}

/**
 * Who the assistant knows the customer as. `userId` is empty until that is known; after a failure it can be asked for
 * again.
 */
export function useChatUserId() {
  const { hooks } = useExtension();
  const isSignedIn = useIsSignedIn();
  const user = useGlobalState().authentication!.actor[0].context.user;
  const id: string = (isSignedIn && user?.id) || '';
  // Who has just signed in is no guest, though their profile is still to come. It may lack an id.
  const isKnown = !isSignedIn || id !== '' || !!user?.onLoaderData;
  const { answer, reading, readAgain } = useReading(
    () => readUserId(hooks, id, isSignedIn),
    isKnown,
  );
  return {
    userId: isKnown && answer?.id === id ? answer.userId : '',
    hasFailed: reading === 'failed',
    askAgain: readAgain,
  };
}
