import type { CompiledHooks, JsonRecord } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { answered, readReply, refusal, type Reply } from '@/framework/requests/Reply';
import { isEqual } from '@/framework/utilities/isEqual';

import { type Entry, type WayIn, waysIn } from './waysIn';

interface Proven {
  way: WayIn;
  entry: Entry;
  /** What it was answered with. */
  answer: JsonRecord;
}

/** The last entry that got nobody in for want of a connection. Without `answer` it isn't known whether it was right. */
let unused: (Omit<Proven, 'answer'> & Partial<Proven>) | undefined;

/** Has another try with the same entry go on from its answer, since a code that was right is used up. */
export const keepForNextTry = (proven: Proven): undefined => void (unused = proven);

/**
 * Has the service of that way check what a customer has entered. A code can be used once: when the answer to a right
 * one was lost, the next try with it is refused. `wasLost` tells that this may be the reason of a refusal.
 */
export async function askForPair(
  way: WayIn,
  entry: Entry,
  hooks: CompiledHooks,
): Promise<{ reply: Reply<JsonRecord>; wasLost: boolean }> {
  const before = unused?.way === way && isEqual(unused.entry, entry) ? unused : undefined;
  unused = undefined;
  if (before?.answer) return { reply: answered(before.answer), wasLost: false };

  const first = await askOnce(way, entry, hooks);
  const wasLost = first.came === 'nothing' || (first.came === 'refusal' && !!before);
  if (!wasLost) return { reply: first, wasLost };
  const again = first.came === 'nothing' ? await askOnce(way, entry, hooks) : first;
  const isOver = again.came === 'answer' || !way.setsPassword;
  const last = isOver ? again : await askOnce(waysIn.password, entry, hooks);
  if (last.came === 'nothing') unused = { way, entry };
  return { reply: last.came === 'answer' ? last : again, wasLost };
}

async function askOnce(
  { hook, input, refusals, reasonIn = ({ error }) => error }: WayIn,
  entry: Entry,
  hooks: CompiledHooks,
): Promise<Reply<JsonRecord>> {
  const asking = hooks[hook]?.({ ...input(entry), hooks }).then((results) => results?.[hook]);
  const answer = await atMost(patience, Promise.resolve(asking), undefined);
  // That an address is blocked can come with the status of a server failure. Here it counts as a refusal.
  const reason = String(reasonIn(answer ?? {}));
  return Object.hasOwn(refusals, reason) ? refusal(reason) : readReply<JsonRecord>(answer);
}
