import type { Failure } from './types';

export const hasFailed = (answer: unknown): answer is Failure =>
  typeof answer === 'object' && !!answer && ('error' in answer || 'errors' in answer);

/**
 * Sends a request a second time when the first has failed: a weak signal loses single answers. Only for what
 * can be repeated without harm.
 */
export async function repeatOnce<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  const answer = await request();
  return hasFailed(answer) ? request() : answer;
}

/** The answer, or an exception in the place of a failure. */
export function expectAnswer<Answer>(answer: Answer): Exclude<Answer, Failure> {
  if (!hasFailed(answer)) return answer as Exclude<Answer, Failure>;
  const cause = 'error' in answer ? answer.error : answer.errors;
  throw cause instanceof Error ? cause : new Error(JSON.stringify(cause));
}
