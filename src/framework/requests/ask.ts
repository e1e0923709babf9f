import { watchForSignOut } from '../storage/sessionCookies';
import { type AnswerOf, readReply, type Reply, tooLate } from './Reply';

/** How long somebody who looks at a spinner waits for one answer. */
export const patience = 15_000;
/**
 * How long they wait where one answer leads to the next question. If the first service is silent, a moment is left for
 * the next one.
 */
export const patienceInAll = 18_000;

type Request<Raw> = (signal: AbortSignal) => Promise<Raw>;

interface Options {
  /**
   * Sends a change a second time when the first got no answer: a weak signal loses single ones. Only for what can be
   * done twice without harm. What only reads is repeated anyway.
   */
  twice?: boolean;
  /** The service says null where it knows of no such thing. */
  orNull?: boolean;
  /** Ends the waiting for several requests in a row. */
  limit?: AbortSignal;
}

/**
 * Sends a request, gives it up when it isn't answered for long, and reads what came of it. Never rejects. Unlike a hook
 * it also hands on what is answered after a sign-out: whoever keeps that, or tells the customer of it, first looks with
 * `watchForSignOut` whether it is still for them.
 */
export function ask<Raw>(
  request: Request<Raw>,
  options: Options & { orNull: true },
): Promise<Reply<AnswerOf<Raw> | Extract<Raw, null | undefined>>>;
export function ask<Raw>(request: Request<Raw>, options?: Options): Promise<Reply<AnswerOf<Raw>>>;
export function ask(
  request: Request<unknown>,
  { twice = false, orNull = false, limit }: Options = {},
): Promise<Reply<unknown>> {
  return askUpTo(twice ? 2 : 1, async () => {
    if (limit?.aborted) return tooLate;
    const call = new AbortController();
    const giveUp = () => call.abort();
    const timer = setTimeout(giveUp, patience);
    limit?.addEventListener('abort', giveUp);
    const raw = await request(call.signal).catch((error: unknown) =>
      error instanceof Error ? error : new Error(String(error)),
    );
    clearTimeout(timer);
    limit?.removeEventListener('abort', giveUp);
    return readReply(raw, orNull);
  });
}

/**
 * Asks anew after a failure, so many times in all. Whoever has waited for a silent service hears of it before they
 * wait again, and nobody asks again for a customer who has signed out.
 */
export async function askUpTo<Answer>(
  times: number,
  request: () => Promise<Reply<Answer>>,
  hasFailed = ({ came }: Reply<Answer>) => came === 'nothing',
): Promise<Reply<Answer>> {
  const hasSignedOut = watchForSignOut();
  const end = Date.now() + patience / 2;
  for (let tries = 1; ; tries++) {
    const reply = await request();
    const isLast = tries === times || Date.now() > end || hasSignedOut();
    if (isLast || !hasFailed(reply)) return reply;
  }
}
