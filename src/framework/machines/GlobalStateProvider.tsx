import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';

import type { StateMachines } from '../documents';
import { contentMachine } from './createMachineHost';
import { GlobalStateContext } from './GlobalStateContext';
import { saveSnapshot } from './snapshots';
import { startMachines } from './stateMachines';

interface GlobalStateProviderProps {
  stateMachines: StateMachines;
  children?: ReactNode;
}

/**
 * Runs the machines of its first definitions and writes each one's snapshot after every change. Of
 * later definitions only the content configuration counts.
 */
export function GlobalStateProvider({ stateMachines, children }: GlobalStateProviderProps) {
  const [host] = useState(() => startMachines(stateMachines));

  const content = stateMachines.machine[contentMachine]?.config?.context;
  useLayoutEffect(() => {
    const shown = host.showContent(content);
    // The machines may have stored their first state over the one that came with the document.
    if (shown) saveSnapshot(contentMachine, shown);
  }, [host, content]);

  useEffect(() => {
    const subscriptions = [...host.machines].map(([name, machine]) => {
      saveSnapshot(name, machine.state());
      return machine.onTransition((state) => {
        if (state.changed) saveSnapshot(name, state);
      });
    });
    return () => subscriptions.forEach((end) => end());
  }, [host]);

  return <GlobalStateContext value={host}>{children}</GlobalStateContext>;
}
