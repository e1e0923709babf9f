/*
 * Runs a lamp with two states to check that code outside components gets false and null before a
 * start, and reaches the machine after it.
 */
import { onMachinesStart, startMachines, stateMachines } from './stateMachines';
import type { MachineName } from './types';

const lamp = 'lamp' as MachineName;
const definitions = {
  machine: {
    lamp: {
      config: {
        id: 'lamp',
        initial: 'off',
        context: { switches: 0 },
        states: { off: { on: { SWITCH: { target: 'on', actions: ['count'] } } }, on: {} },
      },
    },
  },
  machineActions: { lamp: { count: (context: { switches: number }) => void context.switches++ } },
};

test('code outside components reaches the machines once they run', () => {
  // These two must come before `startMachines`: what it starts stays in the module from then on.
  expect(stateMachines.send(lamp, 'SWITCH')).toBe(false);
  expect(stateMachines.getData(lamp)).toBeNull();

  const listener = jest.fn();
  onMachinesStart(listener);
  expect(listener).not.toHaveBeenCalled();
  const machines = startMachines(definitions);
  // The Set holds the function once, but asking again while machines run calls it at once, hence
  // two calls.
  onMachinesStart(listener);
  expect(listener.mock.calls).toEqual([[machines], [machines]]);
  expect(stateMachines.send(lamp, 'SWITCH')).toBe(true);
  expect(stateMachines.getData(lamp)).toEqual({ value: 'on', context: { switches: 1 } });
});
