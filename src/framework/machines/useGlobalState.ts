import { useContext, useMemo } from 'react';

import { contentMachine } from './createMachineHost';
import { GlobalStateContext } from './GlobalStateContext';
import type { GlobalState, GlobalStateEntry } from './types';
import { useStateMachines } from './useStateMachines';

/**
 * The machines, by name. Reading an entry's `actor` while drawing subscribes the component to that
 * machine and to no other. An empty record outside the provider.
 */
export function useGlobalState(): GlobalState {
  const { machines } = useContext(GlobalStateContext);
  const { read } = useStateMachines();

  return useMemo(() => {
    const entries = [...machines].map(([name, interpreted]): [string, GlobalStateEntry] => [
      name,
      {
        interpreted,
        get actor(): GlobalStateEntry['actor'] {
          const state = read(name)!;
          return name === contentMachine ? [state] : [state, interpreted.send];
        },
      },
    ]);
    return Object.fromEntries(entries);
  }, [machines, read]);
}
