import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookTwice } from '@/framework/requests/askHook';
import { shareRun } from '@/framework/requests/shareRun';

import { fillProfile } from './fillProfile';
import { handleEditProfile, isNewcomer } from './handleEditProfile';
import { hasName } from './hasName';

const customer = () => stateMachines.getData('authentication')?.context.user;

/**
 * Has the phone know the customer by name, unless it does. What they said of themselves while they signed up is saved
 * before: the platform's empty profile would take its place.
 */
export const loadProfile = shareRun(
  async (hooks: CompiledHooks): Promise<void> => {
    await handleEditProfile(hooks);
    const user = customer();
    const isLoaded = user?.onLoaderData && hasName(user) && !user.leftSignUp;
    if (isNewcomer() || isLoaded) return;
    const profile = await askHookTwice(hooks, 'useCustomer');
    const isTheirs = customer()?.email === user?.email;
    if (profile.came === 'answer' && isTheirs) await fillProfile(profile.answer, hooks);
  },
  () => String(customer()?.email),
);
