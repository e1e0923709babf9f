import type { CompiledHooks, JsonRecord } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { answered, readReply, refusal, type Reply } from '@/framework/requests/Reply';
import { isEqual } from '@/framework/utilities/isEqual';

import { type Entry, type WayIn, waysIn } from './waysIn';

/** What a right entry was answered with, when nothing came of it for want of a connection. */
let unused: { way: WayIn; entry: Entry; answer: JsonRecord } | undefined;

/** Has another try with the same entry go on from its answer, since a code that was right is used up. */
export const keepForNextTry = (proven: NonNullable<typeof unused>): void => void (unused = proven);

/**
 * Takes what a customer has entered to the service that judges it. A code holds once, so when an answer is lost nobody
 * learns from it any more whether it was right: then `wasLost` is true beside a refusal.
 */
export async function askForPair(
  way: WayIn,
  entry: Entry,
  hooks: CompiledHooks,
): Promise<{ reply: Reply<JsonRecord>; wasLost: boolean }> {
  const proven = unused;
  unused = undefined;
  if (proven?.way === way && isEqual(proven.entry, entry)) {
    return { reply: answered(proven.answer), wasLost: false };
  }

  const reply = await askOnce(way, entry, hooks);
  if (reply.came !== 'nothing') return { reply, wasLost: false };
  const again = await askOnce(way, entry, hooks);
  if (again.came === 'answer' || !way.setsPassword) return { reply: again, wasLost: true };
  const byPassword = await askOnce(waysIn.password, entry, hooks);
  return { reply: byPassword.came === 'answer' ? byPassword : again, wasLost: true };
}

async function askOnce(
  { hook, input, refusals, reasonIn = ({ error }) => error }: WayIn,
  entry: Entry,
  hooks: CompiledHooks,
): Promise<Reply<JsonRecord>> {
  const asking = hooks[hook]?.({ ...input(entry), hooks }).then((results) => results?.[hook]);
  const answer = await atMost(patience, Promise.resolve(asking), undefined);
  // That an address is blocked can come with a status of trouble. Here it is a no like the others.
  const reason = String(reasonIn(answer ?? {}));
  return Object.hasOwn(refusals, reason) ? refusal(reason) : readReply<JsonRecord>(answer);
}
