import { useContext, useLayoutEffect, useReducer, useState } from 'react';

import type { MachineEvent } from '../documents';
import type { MachineHost } from './createMachineHost';
import { GlobalStateContext } from './GlobalStateContext';
import type { MachineState, RunningMachine } from './types';

export interface StateMachineReader {
  /** The machine, or nothing when none has that name. */
  machine(name: string): RunningMachine | undefined;
  /** Its state now; called while the component draws, it subscribes the component to that machine. */
  read(name: string): MachineState | undefined;
  send(name: string, event: MachineEvent): boolean;
}

/** The same reader for as long as the component is mounted. */
export function useStateMachines(): StateMachineReader {
  const host = useContext(GlobalStateContext);
  const [, redraw] = useReducer((draws: number) => draws + 1, 0);
  const [{ reader, startDraw, endDraw, redrawIfStale }] = useState(() => watch(host, redraw));

  const reads = startDraw();
  useLayoutEffect(() => endDraw(reads));
  useLayoutEffect(() => host.onChange(redrawIfStale), [host, redrawIfStale]);

  return reader;
}

/** The states that one draw has read, by machine. */
type Reads = Map<string, MachineState | undefined>;

function watch(host: MachineHost, redraw: () => void) {
  /** Of the draw that is going on. */
  let drawing: Reads | undefined;
  /** Of the draw that is on the screen. */
  let drawn: Reads = new Map();

  const reader: StateMachineReader = {
    machine: (name) => host.machines.get(name),
    read(name) {
      const state = host.state(name);
      drawing?.set(name, state);
      return state;
    },
    send(name, event) {
      const machine = host.machines.get(name);
      machine?.send(event);
      return machine !== undefined;
    },
  };

  const redrawIfStale = () => {
    for (const [name, state] of drawn) if (host.state(name) !== state) return redraw();
  };

  return {
    reader,
    startDraw: () => (drawing = new Map()),
    endDraw(reads: Reads) {
      drawing = undefined;
      drawn = reads;
      // A machine may have changed between the draw and this moment.
      redrawIfStale();
    },
    redrawIfStale,
  };
}
