import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { shareRun } from '@/framework/requests/shareRun';

import { customerRecord } from '../session/signedInUser';
import { fillProfile } from './fillProfile';
import { handleEditProfile, isNewcomer } from './handleEditProfile';
import { hasName } from './hasName';

/**
 * Has the phone know the customer by name, unless it does. What they said of themselves while they signed up is saved
 * before: the platform's empty profile would take its place.
 */
export const loadProfile = shareRun(
  async (hooks: CompiledHooks): Promise<void> => {
    await handleEditProfile(hooks);
    const user = customerRecord();
    const isLoaded = user?.onLoaderData && hasName(user) && !user.leftSignUp;
    if (isNewcomer() || isLoaded) return;
    const profile = await askHookInTime(hooks, 'useCustomer');
    const isTheirs = customerRecord()?.email === user?.email;
    if (profile.came === 'answer' && isTheirs) await fillProfile(profile.answer, hooks);
  },
  () => String(customerRecord()?.email),
);
