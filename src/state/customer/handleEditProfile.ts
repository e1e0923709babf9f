import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';

import { signedInUser } from '../session/signedInUser';

let saving: Promise<unknown> | undefined;

/** Saves what a customer has said of themselves while they signed up, unless the platform has it. */
export async function handleEditProfile(hooks: CompiledHooks): Promise<void> {
  if (!signedInUser()?.register) return;
  saving ??= askHook(hooks, 'useEditUserProfileSignup').finally(() => (saving = undefined));
  await saving;
}
