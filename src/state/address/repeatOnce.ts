import type { Failure } from './types';

/** How long somebody who looks at a spinner waits for one answer. */
const patience = 15_000;

type Request<Answer> = (signal: AbortSignal) => Promise<Answer>;

export const hasFailed = (answer: unknown): answer is Failure =>
  typeof answer === 'object' && !!answer && ('error' in answer || 'errors' in answer);

/** Gives up a request that isn't answered for long. */
export async function inTime<Answer>(request: Request<Answer>): Promise<Answer> {
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), patience);
  try {
    return await request(call.signal);
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Sends a request a second time when the first has failed: a weak signal loses single answers. Only for what
 * can be repeated without harm.
 */
export async function repeatOnce<Answer>(request: Request<Answer>): Promise<Answer> {
  const answer = await inTime(request);
  return hasFailed(answer) ? inTime(request) : answer;
}

/** The answer, or an exception in the place of a failure. */
export function expectAnswer<Answer>(answer: Answer): Exclude<Answer, Failure> {
  if (!hasFailed(answer)) return answer as Exclude<Answer, Failure>;
  const cause = 'error' in answer ? answer.error : answer.errors;
  throw cause instanceof Error ? cause : new Error(JSON.stringify(cause));
}
