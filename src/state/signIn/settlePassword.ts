import { ask } from '@/framework/requests/ask';
import { master, postGraphql } from '@/framework/requests/postGraphql';
import { readJson } from '@/framework/requests/readJson';

const query = `mutation ($email: String!, $password: String!) {
  redefinePassword(email: $email, currentPassword: $password, newPassword: $password)
}`;

interface NewPassword {
  email: string;
  newPassword: string;
}

/**
 * Finds out whether the platform has taken a new password when it hasn't said so: another try with the old one would
 * then be refused. The new password is replaced by itself, which only succeeds if the platform has it. Rejects if not.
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
