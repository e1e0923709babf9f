import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookTwice } from '@/framework/requests/askHook';
import { shareRun } from '@/framework/requests/shareRun';

const save = shareRun((hooks: CompiledHooks) => askHookTwice(hooks, 'useEditUserProfileSignup'));

/** Saves what a customer has said of themselves while they signed up, unless the platform has it. */
export async function handleEditProfile(hooks: CompiledHooks): Promise<void> {
  if (isNewcomer()) await save(hooks);
}

/** Whether the platform has yet to hear who the customer is. */
export const isNewcomer = (): boolean =>
  stateMachines.getData('authentication')?.context.user?.register === true;
