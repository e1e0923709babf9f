import { onMachinesStart } from '@/framework/machines/stateMachines';

/** Calls back when the customer signs out, for stores that keep something of theirs: the next one mustn't find it. */
export const onSignOut = (forget: () => void): (() => void) =>
  onMachinesStart((machines) => {
    machines.machine('geoManager')?.onTransition((_, { type }) => {
      if (type === 'RESET') forget();
    });
  });
