import { watchForSignOut } from '../storage/sessionCookies';
import { type AnswerOf, readReply, type Reply } from './Reply';

/** How long somebody who looks at a spinner waits for one answer. */
export const patience = 15_000;

type Request<Raw> = (signal: AbortSignal) => Promise<Raw>;

interface Options {
  /**
   * Sends the request a second time when the first got no answer: a weak signal loses single ones. Only for what
   * can be done twice without harm. Nobody asks again for a customer who has signed out.
   *
   * 'unlessSilent' is for who waits for several requests in a row: there the first that nobody answers for long is
   * enough.
   */
  twice?: boolean | 'unlessSilent';
  /** The service says null where it knows of no such thing. */
  orNull?: boolean;
}

/** Sends a request, gives it up when it isn't answered for long, and reads what came of it. Never rejects. */
export function ask<Raw>(
  request: Request<Raw>,
  options: Options & { orNull: true },
): Promise<Reply<AnswerOf<Raw> | Extract<Raw, null | undefined>>>;
export function ask<Raw>(request: Request<Raw>, options?: Options): Promise<Reply<AnswerOf<Raw>>>;
export async function ask(
  request: Request<unknown>,
  { twice = false, orNull = false }: Options = {},
): Promise<Reply<unknown>> {
  const hasSignedOut = watchForSignOut();
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), patience);
  const reply = await request(call.signal)
    .catch((error: unknown) => (error instanceof Error ? error : new Error(String(error))))
    .then((raw) => readReply(raw, orNull));
  clearTimeout(timer);
  const isEnough = twice === 'unlessSilent' && call.signal.aborted;
  const isWanted = twice && reply.came === 'nothing' && !isEnough && !hasSignedOut();
  return isWanted ? ask(request, { orNull }) : reply;
}
