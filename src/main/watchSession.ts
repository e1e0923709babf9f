import { onAppStateChange } from '@/device/appState';
import { onConnectionReturn } from '@/device/reachability';
import { onMachinesStart } from '@/framework/machines/stateMachines';
import { reportForNobody } from '@/framework/telemetry/reportError';
import { useAddressStore } from '@/state/address/useAddressStore';
import { attributeToNobody } from '@/state/customer/attributeEvents';
import { forgetContact } from '@/state/customer/registerContact';
import { mendAfterLoss, mendSession } from '@/state/session/mendSession';
import { onSignOut } from '@/state/session/onSignOut';
import { forgetHalfSignIn } from '@/state/signIn/forgetHalfSignIn';

/**
 * Mends the platform's session at the start, whenever the app comes to the front, when a lost connection is back and
 * when orders go elsewhere, and ends what others know of who signs out. Gives back what ends that.
 */
export function watchSession(): () => void {
  const subscriptions = [
    onMachinesStart(() => void forgetHalfSignIn().then(mendSession)),
    useAddressStore.subscribe(({ address }) => {
      if (address) mendSession();
    }),
    // Not in their own modules: a start can end in a sign-out before these have run.
    onSignOut(forgetContact),
    onSignOut(attributeToNobody),
    onSignOut(reportForNobody),
    onConnectionReturn(mendAfterLoss),
    onAppStateChange((state) => {
      if (state === 'active') mendSession();
    }),
  ];
  return () => subscriptions.forEach((end) => end());
}
