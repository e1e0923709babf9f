import type { CompiledHooks } from '@/framework/documents';
import { patienceInAll } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { nothing, readPart, type Reply, tooLate } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { amountOf } from '@/framework/utilities/amountOf';
import { isRecord } from '@/framework/utilities/isRecord';

import { readResult } from '../session/readResult';
import { validateSession } from '../session/validateSession';
import { userServiceFetch } from '../token/userServiceFetch';
import {
  type GroupRecord,
  normalizeTransactions,
  type TransactionGroup,
  type TransactionInfo,
} from './normalizeTransactions';
import { reportPoints } from './reportPoints';

export interface AllPoints {
  /** The points that the member can use. */
  points: number;
  /** The points that are about to expire. */
  expiringPoints: number;
}

interface Account<Entry> {
  result?: { data?: Entry[] };
}

/** What the programme knows of a member's points. Who has never had any has no entries. */
export const readEntries = <Entry>(reply: Reply<Account<Entry>>) =>
  readPart(readResult(reply, {}), (found) => {
    const entries: unknown = isRecord(found) ? (found.data ?? []) : undefined;
    return Array.isArray(entries) && entries.every(isRecord) ? (entries as Entry[]) : undefined;
  });

/** An outage is reported once, until the programme answers again. */
let isOutageReported = false;

/** Asks for what the screen opens with. The platform must know first whose session it is. */
async function openWith<Entry>(hooks: CompiledHooks, service: string) {
  const hasSignedOut = watchForSignOut();
  const asking = validateSession(hooks, 'PuntosCirel').then(() => userServiceFetch(hooks, service));
  const reply = readEntries<Entry>(await atMost(patienceInAll, asking, tooLate));
  if (hasSignedOut()) return nothing;
  const isNew = !isOutageReported;
  isOutageReported = reply.came !== 'answer';
  if (reply.came !== 'answer' && isNew) {
    await reportPoints(reply.reason);
  }
  return reply;
}

export const readAllPoints = async (hooks: CompiledHooks): Promise<Reply<AllPoints>> =>
  readPart(
    await openWith<Partial<Record<'puntos' | 'puntosVencer', unknown>>>(hooks, 'total-points'),
    ([total]) => ({
      points: amountOf(total?.puntos) ?? 0,
      expiringPoints: amountOf(total?.puntosVencer) ?? 0,
    }),
  );

export const readAllTransactions = async (
  hooks: CompiledHooks,
): Promise<Reply<TransactionInfo[]>> =>
  readPart(await openWith<GroupRecord>(hooks, 'points'), (records) =>
    normalizeTransactions(records, 'todos'),
  );

/** The movements of a kind, as they are now. */
export const readTransactions = async (
  hooks: CompiledHooks,
  group: TransactionGroup,
): Promise<Reply<TransactionInfo[]>> =>
  readPart(readEntries<GroupRecord>(await userServiceFetch(hooks, 'points')), (records) =>
    normalizeTransactions(records, group),
  );
