import { act, render, renderHook } from '@testing-library/react-native';
import { memo, useEffect, useLayoutEffect } from 'react';
import { Text } from 'react-native';

import type { JsonRecord, MachineDefinition, StateMachines } from '../documents';
import { GlobalStateProvider } from './GlobalStateProvider';
import { saveSnapshot } from './snapshots';
import type { GlobalState, MachineReader } from './types';
import { useGlobalState } from './useGlobalState';
import { useStateMachines } from './useStateMachines';

jest.mock('./snapshots', () => ({ saveSnapshot: jest.fn() }));

const counter = (id: string, context: JsonRecord = { count: 0 }): MachineDefinition => ({
  config: { id, initial: 'idle', context, states: { idle: { on: { ADD: { actions: ['add'] } } } } },
});
const add = (context: { count: number }) => void context.count++;

const definitions = (cmsContext: JsonRecord = { count: 10 }): StateMachines => ({
  machine: {
    cart: counter('cart'),
    geo: counter('geo'),
    cmsManager: counter('cmsManager', cmsContext),
  },
  machineActions: { cart: { add }, geo: { add }, cmsManager: { add } },
});

const loud = jest.spyOn(console, 'error');
const log = jest.spyOn(console, 'log');
beforeEach(() => {
  loud.mockReset();
  log.mockReset();
  jest.mocked(saveSnapshot).mockClear();
});

/** Draws one component under the provider; says how often it was drawn and what it drew last. */
function draw(useText: (state: GlobalState, reader: MachineReader) => string) {
  let state: GlobalState = {};
  const drawn: string[] = [];
  const Reader = memo(function Reader() {
    const reader = useStateMachines();
    state = useGlobalState();
    const text = useText(state, reader);
    drawn.push(text);
    return <Text>{text}</Text>;
  });
  const tree = (stateMachines: StateMachines) => (
    <GlobalStateProvider stateMachines={stateMachines}>
      <Reader />
    </GlobalStateProvider>
  );
  const { rerender } = render(tree(definitions()));
  return {
    drawn,
    send: (name: string) => act(() => state[name]!.interpreted.send({ type: 'ADD' })),
    receive: (cmsContext: JsonRecord) => rerender(tree(definitions(cmsContext))),
  };
}

test.each<[string, (state: GlobalState, reader: MachineReader) => string]>([
  ['useGlobalState', ({ cart }) => `${cart!.actor[0].context.count}`],
  ['useStateMachines', (_, reader) => `${reader.read('cart')?.context.count}`],
])('%s redraws a component for the machines that it reads, and for no other', (_, useText) => {
  const { drawn, send } = draw(useText);
  send('geo');
  expect(drawn).toEqual(['0']);
  send('cart');
  expect(drawn).toEqual(['0', '1']);
});

test('a component follows what its last draw has read', () => {
  const { drawn, send } = draw((_, reader) => {
    const cart = reader.read('cart')!.context.count;
    return cart === 0 ? `geo ${reader.read('geo')!.context.count}` : `cart ${cart}`;
  });
  send('geo');
  send('cart');
  send('geo');
  expect(drawn).toEqual(['geo 0', 'geo 1', 'cart 1']);
});

test('reading in an effect or a handler subscribes to nothing', () => {
  const { drawn, send } = draw((_, reader) => {
    useEffect(() => void reader.read('cart'));
    return '';
  });
  send('cart');
  expect(drawn).toHaveLength(1);
});

test('a change between the first draw and the subscription is not missed', () => {
  const drawn: number[] = [];
  function Parent() {
    const reader = useStateMachines();
    drawn.push(reader.read('cart')!.context.count);
    return <Child reader={reader} />;
  }
  // A child's effects run before its parent's.
  function Child({ reader }: { reader: MachineReader }) {
    useLayoutEffect(() => void reader.send('cart', { type: 'ADD' }), [reader]);
    return null;
  }
  render(
    <GlobalStateProvider stateMachines={definitions()}>
      <Parent />
    </GlobalStateProvider>,
  );
  expect(drawn).toEqual([0, 1]);
});

test('readers of the content machine see the latest definition, which goes into its snapshot', () => {
  const { drawn, send, receive } = draw(
    ({ cmsManager }) => `${cmsManager!.actor[0].context.count}`,
  );
  send('cmsManager');
  expect(saveSnapshot).toHaveBeenLastCalledWith('cmsManager', {
    changed: true,
    value: 'idle',
    context: { count: 11 },
  });
  receive({ count: 50 });
  expect(drawn).toEqual(['10', '10', '50']);
  expect(saveSnapshot).toHaveBeenLastCalledWith('cmsManager', {
    value: 'idle',
    context: { count: 50 },
  });
});

test('snapshots are saved after the first draw and after each event that was taken', () => {
  const { send } = draw(() => '');
  expect(jest.mocked(saveSnapshot).mock.calls.map(([name]) => name)).toEqual([
    'cart',
    'geo',
    'cmsManager',
  ]);
  send('cart');
  expect(saveSnapshot).toHaveBeenCalledTimes(4);
});

test('a machine that cannot run leaves the others running', () => {
  const { machine, machineActions } = definitions();
  const stateMachines = {
    machine: {
      ...machine,
      geo: { options: {} } as MachineDefinition,
      wishlist: counter('wishlist'),
    },
    machineActions,
  };
  const { result } = renderHook(useGlobalState, {
    wrapper: ({ children }) => (
      <GlobalStateProvider stateMachines={stateMachines}>{children}</GlobalStateProvider>
    ),
  });
  expect(Object.keys(result.current)).toEqual(['cart', 'cmsManager']);
  expect(log).toHaveBeenCalledWith('ERROR wishlist');
  expect(String(loud.mock.calls)).toContain("Can't found config and options inside buildMachines");
});

test('outside the provider there are no machines', () => {
  expect(renderHook(useGlobalState).result.current).toEqual({});
  const { result } = renderHook(useStateMachines);
  expect(result.current.read('cart')).toBeUndefined();
  expect(result.current.send('cart', { type: 'ADD' })).toBe(false);
});
