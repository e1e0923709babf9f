import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookInTime, askHookTwice } from '@/framework/requests/askHook';
import { shareRun } from '@/framework/requests/shareRun';

import { readSignIn, type SignIn } from '../token/readSignIn';

const signUp = () => stateMachines.getData('authentication')?.context.user?.register;

/** Whether the platform has yet to hear who the customer is. */
export const isNewcomer = (): boolean => !!signUp();

/**
 * Saves what a customer has said of themselves while they signed up, unless the platform has it. What it refuses is not
 * sent again: the customer corrects that among their data.
 */
export async function handleEditProfile(hooks: CompiledHooks): Promise<void> {
  if (signUp() === true) await save(hooks);
}

const save = shareRun(async (hooks: CompiledHooks) => {
  const signIn = await readSignIn(hooks);
  const { came } = await askHookTwice(hooks, 'useEditUserProfileSignup');
  if (came === 'refusal' && (await isValid(signIn, hooks))) {
    stateMachines.send('authentication', 'SET_USER_DATA', { user: { register: 'refused' } });
  }
});

/** Whether the customer's sign-in is still valid. Once it has run out, the platform refuses whatever they have said. */
export async function isValid(
  { cookie, isSameCustomer }: SignIn,
  hooks: CompiledHooks,
): Promise<boolean> {
  const credential = await askHookInTime(hooks, 'useValidateCredentialVtex', { token: cookie });
  const isAccepted = credential.came === 'answer' && credential.answer.authStatus === 'Success';
  return isAccepted && isSameCustomer();
}
