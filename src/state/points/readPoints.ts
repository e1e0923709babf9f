import type { CompiledHooks } from '@/framework/documents';
import { readPart, type Reply } from '@/framework/requests/Reply';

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
  /** Those that the member can use. */
  points: number;
  /** Those of them that are about to expire. */
  expiringPoints: number;
}

interface Account<Entry> {
  data?: Entry[] | null;
}

const askFor = async <Entry>(
  hooks: CompiledHooks,
  service: string,
): Promise<Reply<Account<Entry>>> =>
  readPart(
    await userServiceFetch(hooks, service),
    (answer: { result?: Account<Entry> }) => answer.result,
  );

/** What the screen opens with. The platform must know first whose session it is. */
async function openWith<Entry>(hooks: CompiledHooks, service: string) {
  await validateSession(hooks, 'PuntosCirel');
  const reply = await askFor<Entry>(hooks, service);
  if (reply.came !== 'answer') {
    await reportPoints(reply.came === 'refusal' ? reply.reason : undefined);
  }
  return reply;
}

export const readAllPoints = async (hooks: CompiledHooks): Promise<Reply<AllPoints>> =>
  readPart(
    await openWith<{ puntos?: number; puntosVencer?: number }>(hooks, 'total-points'),
    ({ data }) =>
      data && { points: data[0]?.puntos ?? 0, expiringPoints: data[0]?.puntosVencer ?? 0 },
  );

export const readAllTransactions = async (
  hooks: CompiledHooks,
): Promise<Reply<TransactionInfo[]>> =>
  readPart(
    await openWith<GroupRecord>(hooks, 'points'),
    ({ data }) => data && normalizeTransactions(data, 'todos'),
  );

/** The movements of a kind, as they are now. */
export const readTransactions = async (
  hooks: CompiledHooks,
  group: TransactionGroup,
): Promise<Reply<TransactionInfo[]>> =>
  readPart(
    await askFor<GroupRecord>(hooks, 'points'),
    ({ data }) => data && normalizeTransactions(data, group),
  );
