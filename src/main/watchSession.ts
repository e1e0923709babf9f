import { onAppStateChange } from '@/device/appState';
import { onConnectionReturn } from '@/device/reachability';
import { onMachinesStart } from '@/framework/machines/stateMachines';
import { mendSession } from '@/state/session/mendSession';
import { forgetHalfSignIn } from '@/state/signIn/forgetHalfSignIn';

/**
 * Mends the platform's session at the start, whenever the app comes to the front and when a lost connection is back.
 * Gives back what ends that.
 */
export function watchSession(): () => void {
  const subscriptions = [
    onMachinesStart(() => void forgetHalfSignIn().then(mendSession)),
    onConnectionReturn(mendSession),
    onAppStateChange((state) => {
      if (state === 'active') mendSession();
    }),
  ];
  return () => subscriptions.forEach((end) => end());
}
