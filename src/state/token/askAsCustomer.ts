import type { CompiledHooks } from '@/framework/documents';
import { nothing, type Reply } from '@/framework/requests/Reply';

import { checkSignIn } from './checkSignIn';
import { readSignIn } from './readSignIn';

/**
 * Asks for what only signed-in customers get. A sign-in can run out while a screen stands open: what was refused is
 * asked for once more if the sign-in has been renewed since. Any other refusal stands. Nothing comes when the session
 * has ended, which the customer knows.
 */
export async function askAsCustomer<Answer>(
  hooks: CompiledHooks,
  request: () => Promise<Reply<Answer>>,
): Promise<Reply<Answer>> {
  const { hasSignedOut, isSameCustomer: isSameSignIn } = await readSignIn(hooks);
  const reply = await request();
  if (reply.came !== 'refusal') return reply;
  // A guest has no sign-in to be checked: they would be told that it has ended.
  if (hasSignedOut()) return nothing;
  await checkSignIn(hooks);
  if (hasSignedOut()) return nothing;
  return (await isSameSignIn()) ? reply : request();
}
