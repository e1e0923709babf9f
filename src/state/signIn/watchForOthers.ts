import { onMachinesStart } from '@/framework/machines/stateMachines';
import type { MachineState } from '@/framework/machines/types';

import { forgetHalfSignIn } from './forgetHalfSignIn';

/** The profile may write it in another way than the customer. */
const addressIn = ({ context }: MachineState): string | undefined =>
  context.user?.email?.toLowerCase();

/**
 * Tells of a sign-in that is under way whether its customer has gone on as somebody else: with another address, to sign
 * in or up, or as a guest. What has proved who they were is forgotten then.
 */
export function watchForOthers(email: string): { haveCome: () => boolean; end: () => void } {
  let haveCome = false;
  let end = () => {};
  const endWaiting = onMachinesStart((machines) => {
    let known = addressIn(machines.read('authentication')!);
    end = machines.machine('authentication')!.onTransition((state, { type }) => {
      const before = known;
      known = addressIn(state);
      const isGuest = type === 'EMAIL_GUEST' && state.changed;
      const isOther = type === 'LOGIN' && known !== before && known !== email.toLowerCase();
      if (!isGuest && !isOther) return;
      haveCome = true;
      end();
      void forgetHalfSignIn();
    });
  });
  endWaiting();
  return { haveCome: () => haveCome, end: () => end() };
}
