import type { ReactNode } from 'react';

import type { StateMachines } from '../documents';

/** Runs the machines and writes each one's snapshot after every change. */
export declare function GlobalStateProvider(props: {
  stateMachines: StateMachines;
  children?: ReactNode;
}): ReactNode;
