import { ask } from '@/framework/requests/ask';
import { readJson } from '@/framework/requests/readJson';

import { master, postGraphql } from '../postGraphql';

const query = `mutation ($email: String!, $password: String!) {
  redefinePassword(email: $email, currentPassword: $password, newPassword: $password)
}`;

interface NewPassword {
  email: string;
  newPassword: string;
}

/**
 * For who has chosen a password and got no yes. The platform may have it all the same, and would refuse every other try
 * with the one from before. Replaced by itself it tells. Rejects unless the platform has it.
 */
export async function settlePassword({ email, newPassword }: NewPassword): Promise<void> {
  const variables = { email, password: newPassword };
  const held = await ask<{ data?: { redefinePassword?: string | null } }>(async (signal) =>
    readJson(await postGraphql(query, variables, master, signal)),
  );
  if (held.came !== 'answer' || !held.answer.data?.redefinePassword) {
    throw new Error('The new password is not known to be set');
  }
}
