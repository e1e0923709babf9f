/*
 * Runs a small lamp machine to check the order and content of what listeners hear, that errors in
 * actions and listeners stay contained, and which outside definitions count as usable. The tests
 * share one definition, which works because each started machine changes a copy of the context.
 */
import type { MachineDefinition } from '../documents';
import { isUsableDefinition } from './isUsableDefinition';
import { startMachine } from './startMachine';

/**
 * No test provides `unknown`; the machine must still move to `on` and run `count`.
 */
const lamp: MachineDefinition = {
  config: {
    id: 'lamp',
    initial: 'off',
    context: { presses: 0 },
    states: {
      off: { on: { PRESS: { target: 'on', actions: ['count', 'unknown'] } } },
      on: { on: { COUNT: { actions: ['count'] }, BREAK: { actions: ['fail', 'count'] } } },
    },
  },
};

const count = (context: { presses: number }) => void context.presses++;

test('every event reaches the listeners with its own outcome, those sent on the way too', () => {
  const machine = startMachine(lamp, {
    count: (context) => {
      count(context);
      if (context.presses === 1) machine.send({ type: 'PRESS' });
    },
  });
  const { context } = machine.state();
  const seen: unknown[] = [];
  const end = machine.onTransition((state, event) => {
    seen.push([event.type, state.changed, state.value, state.context.presses]);
    if (event.type === 'PRESS' && state.changed) machine.send({ type: 'COUNT', by: 'listener' });
  });

  // `off` has no COUNT, so nothing changes. PRESS then counts to 1, and the action sends a second
  // PRESS, which waits until the first is done. The listener's COUNT queues behind that one, hence
  // the order in `seen`.
  machine.send({ type: 'COUNT' });
  machine.send({ type: 'PRESS' });
  end();
  machine.send({ type: 'COUNT' });

  expect(seen).toEqual([
    ['COUNT', false, 'off', 0],
    ['PRESS', true, 'on', 1],
    ['PRESS', false, 'on', 1],
    ['COUNT', true, 'on', 2],
  ]);
  expect(machine.state().context).toBe(context);
  // The last COUNT came after `end`, so it raises 2 to 3 without appearing in `seen`.
  expect(context.presses).toBe(3);
  expect(lamp.config.context).toEqual({ presses: 0 });
});

test('a failing action or listener, or an event without a name, ends no machine', () => {
  const loud = jest.spyOn(console, 'error').mockImplementation();
  const fail = () => {
    throw new Error('no');
  };
  const machine = startMachine(lamp, { count, fail });
  machine.onTransition(fail);

  machine.send({ type: 'PRESS' });
  machine.send({ type: 'BREAK' });
  machine.send({ type: undefined as unknown as string });
  machine.send({ type: 'COUNT' });

  expect(machine.state()).toEqual({ value: 'on', context: { presses: 3 } });
  // The listener fails after PRESS, BREAK and COUNT, and the action `fail` once. The event without
  // a name is dropped before it reaches the machine, so it adds nothing.
  expect(loud).toHaveBeenCalledTimes(4);
});

const { config } = lamp;
// Some candidates fail the check of their shape, others throw on starting. The two states joined
// by `always` must be refused by shape, since starting them would never end. The context `dark`
// starts well and fails only the final check.
test.each<[string, unknown, boolean]>([
  ['a whole one', lamp, true],
  ['nothing', null, false],
  ['options alone', { options: { actions: [] } }, false],
  ['an unknown first state', { config: { ...config, initial: 'dim' } }, false],
  [
    'an unknown target',
    { config: { ...config, states: { off: { on: { A: { target: 'dim' } } } } } },
    false,
  ],
  [
    'states that lead to each other by themselves',
    { config: { ...config, states: { off: { always: 'on' }, on: { always: 'off' } } } },
    false,
  ],
  ['no states', { config: { ...config, states: undefined } }, false],
  ['states that are none', { config: { ...config, states: 'off' } }, false],
  ['no context', { config: { ...config, context: undefined } }, false],
  ['a context that is no record', { config: { ...config, context: 'dark' } }, false],
])('a definition with %s', (_, candidate, isUsable) => {
  expect(isUsableDefinition(candidate)).toBe(isUsable);
});
