import { isQuery } from './isQuery';
import type { HttpInit } from './types';

/** After so long the platform has given up most changes of a cart, whatever became of the answer. */
export const longestTurn = 12_000;

/** The end of the last change of each cart that is under way or waits. */
const turns = new Map<string, Promise<void>>();

/** The id of the cart that a request changes; nothing when it changes none, or only that of a cookie. */
export function changedCart(url: string, { method = 'GET', body = '' }: HttpInit) {
  if (method === 'GET') return undefined;
  const place = /\/api\/checkout\/pub\/orderForm\/([^/?]+)\//.exec(url);
  const named = isQuery(body) ? undefined : /"orderFormId":"([^"]+)"/.exec(body);
  return (place ?? named)?.[1];
}

/**
 * Sends a change of a cart once the one before it is over. The platform reads a cart when a change begins, and writes it
 * when it ends: of two at the same time one would be lost.
 */
export async function inTurnOfCart<Answer>(
  orderFormId: string,
  signal: AbortSignal | undefined,
  send: () => Promise<Answer>,
): Promise<Answer> {
  const before = turns.get(orderFormId);
  let end = () => {};
  const own = new Promise<void>((resolve) => (end = resolve));
  // Whoever comes next waits for both: a change that is given up while it waits lets nobody pass.
  const turn = Promise.all([before, own]).then(() => {
    if (turns.get(orderFormId) === turn) turns.delete(orderFormId);
  });
  turns.set(orderFormId, turn);

  if (before) await Promise.race([before, givenUp(signal)]);
  // What was given up by now is never sent.
  const isSent = !signal?.aborted;
  const timer = setTimeout(end, longestTurn);
  try {
    return await send();
  } finally {
    // What is given up after that may still be carried out.
    if (!isSent || !signal?.aborted) {
      clearTimeout(timer);
      end();
    }
  }
}

const givenUp = (signal?: AbortSignal) =>
  new Promise<void>((resolve) => {
    if (signal?.aborted) resolve();
    else signal?.addEventListener('abort', () => resolve());
  });
