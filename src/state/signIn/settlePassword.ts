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
 * Finds out whether the platform has a new password although it gave no yes: it would refuse every other try with the
 * one from before. So the new one is replaced by itself. Rejects unless the platform has it.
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
