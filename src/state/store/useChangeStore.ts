import { useCommons } from '@/framework/commerce/useCommons';

/** Moves the customer between the main store and the express store. */
export function useChangeStore() {
  const { StateMachine } = useCommons();
  return {
    // There is no cart to take along yet: the switch is the settings machine's alone.
    async changeStore(toMainStore: boolean, toExpressStore: boolean): Promise<void> {
      StateMachine.send('settingsStore', 'SWITCH_STORE', {
        norvanta: toMainStore,
        vrumo: toExpressStore,
      });
    },
  };
}
