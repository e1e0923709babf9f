import { json } from './json';
import { Refusal } from './Refusal';
import type { Answer } from './types';

/** What a caller hears when its request made the server throw. */
export function answerTo(error: unknown): Answer {
  if (error instanceof Refusal) {
    const { status, message, code } = error;
    return json({ error: code ? { code, message, exception: null } : message }, status);
  }
  console.error(error);
  return json({ error: 'The store server failed; its console says why' }, 500);
}
