import { onMachinesStart } from '@/framework/machines/stateMachines';

/**
 * Calls back when the customer signs out, for stores that keep something of theirs: the next one mustn't find it. What
 * a store writes to the phone also stands on the list of `useLogout`, as the store may not be loaded by then.
 */
export const onSignOut = (forget: () => void): (() => void) =>
  onMachinesStart((machines) => {
    machines.machine('geoManager')?.onTransition((_, { type }) => {
      if (type === 'RESET') forget();
    });
  });
