import { createContext } from 'react';

import { createMachineHost } from './createMachineHost';

/** The running machines. The value stays one for as long as they run, so it redraws nobody. */
export const GlobalStateContext = createContext(
  createMachineHost({ machine: {}, machineActions: {} }),
);
