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

/** Where a guest's id is stored. Signing out removes it too, so that the next guest is another one. */
const guestRecord = 'chat-guest';

/** Who the assistant knows the customer as. A guest stays the same one until somebody signs in. */
async function readUserId(hooks: CompiledHooks, id: string) {
  if (id) await storageHelper.removeValue(guestRecord);
  const guest: unknown = !id && (await storageHelper.getData(guestRecord));
  if (guest && typeof guest === 'string') return answered({ id, userId: guest });
  const userId = await atMost(patience, findUserId(hooks, { id }), '');
  if (!userId) return nothing;
  if (!id) await storageHelper.storeData(guestRecord, userId);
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
  const { answer, reading, readAgain } = useReading(() => readUserId(hooks, id), isKnown);
  return {
    userId: isKnown && answer?.id === id ? answer.userId : '',
    hasFailed: reading === 'failed',
    askAgain: readAgain,
  };
}
