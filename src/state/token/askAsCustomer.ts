import type { CompiledHooks } from '@/framework/documents';
import { nothing, type Reply } from '@/framework/requests/Reply';

import { checkSignIn } from './checkSignIn';
import { readSignIn } from './readSignIn';

/**
 * Asks for what only signed-in customers get. A sign-in can run out while a screen stands open: what was refused is
 * asked for once more if the sign-in has been renewed since. Any other refusal stands. Once the customer has signed out,
 * or their session has ended, nothing comes: whatever was answered is for nobody else.
 */
export async function askAsCustomer<Answer>(
  hooks: CompiledHooks,
  request: () => Promise<Reply<Answer>>,
): Promise<Reply<Answer>> {
  const { hasSignedOut, isSameCustomer: isSameSignIn } = await readSignIn(hooks);
  const askNow = async () => {
    const reply = await request();
    return hasSignedOut() ? nothing : reply;
  };
  const reply = await askNow();
  if (reply.came !== 'refusal') return reply;
  await checkSignIn(hooks);
  const isRenewed = !(await isSameSignIn());
  if (hasSignedOut()) return nothing;
  return isRenewed ? askNow() : reply;
}
