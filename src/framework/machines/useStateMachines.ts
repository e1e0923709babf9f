import { useContext, useLayoutEffect, useReducer, useState } from 'react';

import type { MachineHost } from './createMachineHost';
import { GlobalStateContext } from './GlobalStateContext';
import type { MachineReader, MachineState } from './types';

/**
 * Gives what reads the machines, the same for as long as the component is mounted. A machine that it reads while it
 * draws redraws it when that machine changes.
 */
export function useStateMachines(): MachineReader {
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
  /** The states that the draw that is going on has read so far. */
  let drawing: Reads | undefined;
  /** The states that the draw on the screen has read. */
  let drawn: Reads = new Map();

  const reader: MachineReader = {
    ...host,
    read(name) {
      const state = host.read(name);
      drawing?.set(name, state);
      return state;
    },
  };

  const redrawIfStale = () => {
    for (const [name, state] of drawn) if (host.read(name) !== state) return redraw();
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
