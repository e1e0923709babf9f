import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, readPart } from '@/framework/requests/Reply';

import { watchForDelivery } from '../address/rememberDelivery';
import { hearOfAddresses } from '../address/savedAddresses';
import type { ProfileAddress } from '../address/types';
import { askOncePerCustomer } from '../session/askOncePerCustomer';
import { signedInUser } from '../session/signedInUser';
import { askAsCustomer } from '../token/askAsCustomer';
import { isNewcomer } from './handleEditProfile';
import { loadProfile } from './loadProfile';

const readAnew = askOncePerCustomer(
  async (_customer, hooks: CompiledHooks) => {
    const hasChosen = watchForDelivery();
    const profile = await askAsCustomer(hooks, () =>
      askHookInTime<{ addresses?: ProfileAddress[] }>(hooks, 'useCustomer'),
    );
    readPart(profile, ({ addresses }) => {
      // A late answer can lack what the customer has changed on this phone meanwhile.
      if (Array.isArray(addresses) && !hasChosen()) hearOfAddresses(addresses);
    });
    // A failure waits as long as an answer: what the phone knows serves meanwhile.
    return answered(true);
  },
  { minutes: 60 },
);

/**
 * Has the phone know what the customer has changed of their profile elsewhere, at each start and then once an hour. What a
 * sign-up has left to save comes first.
 */
export async function renewProfile(hooks: CompiledHooks): Promise<void> {
  await loadProfile(hooks);
  const { email } = signedInUser() ?? {};
  if (email && !isNewcomer()) await readAnew(email, hooks);
}
