/*
 * Checks the access object through which actions send events, read data and register listeners,
 * against a fake reader that knows one machine. Events that come out are collected in `sent`, and
 * `change` plays a transition to the registered observers, so a listener's effect shows as an
 * event sent.
 */
import type { MachineEvent } from '@/framework/documents';
import { stateMachineAccess } from './stateMachineAccess';
import type { MachineName, MachineState } from './types';

const linkTo = jest.fn();

/**
 * Builds everything anew for each test, so no observer or sent event carries over.
 */
function access() {
  const sent: MachineEvent[] = [];
  const observers = new Set<(state: MachineState & { changed: boolean }, event: any) => void>();
  const machine = {
    send: (event: MachineEvent) => void sent.push(event),
    onTransition: (observer: any) => {
      observers.add(observer);
      return () => observers.delete(observer);
    },
  };
  const known = (name: string) => (name === 'authentication' ? machine : undefined);
  const StateMachine = stateMachineAccess(
    {
      machine: known,
      // `changed` is extra here: `getData` has to give back value and context alone.
      read: (name) => known(name) && { value: 'loading', context: { user: null }, changed: true },
      send: (name, event) => {
        known(name)?.send(event);
        return known(name) !== undefined;
      },
    },
    linkTo,
  );
  // Calls the observers directly. The fake machine has no states of its own, so a test picks any
  // mix of state, event type and `changed`.
  const change = (value: any, type: string, changed = true) =>
    observers.forEach((observer) => observer({ value, context: {}, changed }, { type }));
  return { StateMachine, sent, change };
}

/** One that only a document knows. */
const unknown = 'wishlistManager' as MachineName;

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

it('sends the payload together with the navigation', () => {
  const { StateMachine, sent } = access();
  const payload = { url: '/home', utils: 'own' };
  expect(StateMachine.send('authentication', 'REDIRECT', payload)).toBe(true);
  // The payload's own `utils` gives way to the one that holds the navigation, while its other
  // fields sit beside `type`.
  expect(sent).toEqual([{ type: 'REDIRECT', url: '/home', utils: { Navigation: { linkTo } } }]);
  expect(console.log).toHaveBeenCalledWith('Send:', 'authentication', 'REDIRECT');
});

it('answers for a name that no machine has', () => {
  const { StateMachine } = access();
  expect(StateMachine.send(unknown, 'CLEAR')).toBe(false);
  expect(StateMachine.getData(unknown)).toBeNull();
  expect(StateMachine.listener(unknown, 'idle', { function: 'send' })).toBe(false);
  expect(StateMachine.getData('authentication')).toEqual({
    value: 'loading',
    context: { user: null },
  });
});

describe('a listener', () => {
  // `params` are the arguments of `send`: machine, event and payload.
  const action = { function: 'send', params: ['authentication', 'REDIRECT', { url: '/start' }] };

  // Each row gives the listener's options, the transition played and how many events must follow.
  // The listener is always set on the state `out`, so it runs only if that state, the awaited
  // event and a real change come together. Without `waitFor`, the transition into `out` sets off
  // nothing.
  it.each<
    [
      string,
      { waitFor?: string } | undefined,
      Parameters<ReturnType<typeof access>['change']>,
      number,
    ]
  >([
    ['the event takes the machine into the state', { waitFor: 'LOGOUT' }, ['out', 'LOGOUT'], 1],
    ['the event changes nothing', { waitFor: 'LOGOUT' }, ['out', 'LOGOUT', false], 0],
    ['another event leads there', { waitFor: 'LOGOUT' }, ['out', 'RESET'], 0],
    ['the event leads elsewhere', { waitFor: 'LOGOUT' }, ['in', 'LOGOUT'], 0],
    ['it waits for no event', undefined, ['out', 'LOGOUT'], 0],
  ])('when %s', (_, options, change, times) => {
    const machines = access();
    machines.StateMachine.listener('authentication', 'out', action, options);
    machines.change(...change);
    expect(machines.sent).toHaveLength(times);
  });

  it('takes the place of an equal one, and of no other', () => {
    const { StateMachine, sent, change } = access();
    const other = { function: 'send', params: ['authentication', 'OTHER'] };
    // `action` is registered twice with `other` in between. Were the second added beside the
    // first, REDIRECT would be sent twice.
    for (const wanted of [action, other, action]) {
      StateMachine.listener('authentication', 'out', wanted, { waitFor: 'LOGOUT' });
    }
    change('out', 'LOGOUT');
    // Sorted, because the order in which the two listeners run is not part of what is checked.
    expect(sent.map((event) => event.type).sort()).toEqual(['OTHER', 'REDIRECT']);
  });
});
