import { json } from './json';
import { Refusal } from './Refusal';
import type { Answer } from './types';

/** What a caller hears when its request made the server throw. */
export function answerTo(error: unknown): Answer {
  if (error instanceof Refusal) return json({ error: error.message }, error.status);
  console.error(error);
  return json({ error: 'The store server failed; its console says why' }, 500);
}
