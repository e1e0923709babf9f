/*
 * Checks how the express store joins the settings and which store is active after each event.
 * `start` returns the live context and `active`, which lists the names of all active stores, so
 * that two at once or none would show as well. The express store must be added before a switch to
 * it can work.
 */
import { startMachine } from '@/framework/machines/startMachine';
import type { SettingsStoreContext } from '@/state/store/types';

import actions from './actions';
import { settingsStore } from './definition';

const whiteLabels = [{ whiteLabel: 'norvantaexpress' }];
/**
 * The sales channel comes as a text and is stored as the number 5.
 */
const appSettings = { salesChannel: '5', whiteLabels, productsLimit: 30 };
const main = { sc: 1, name: 'norvanta', wl: [], limitProducts: 0, active: true };
const express = { sc: 5, name: 'vrumo', wl: whiteLabels, limitProducts: 30, active: false };

function start() {
  const machine = startMachine(settingsStore, actions);
  const context = machine.state().context as SettingsStoreContext;
  return {
    context,
    send: (type: string, payload?: object) => machine.send({ type, ...payload }),
    active: () => context.settings.filter(({ active }) => active).map(({ name }) => name),
  };
}

test('the express store is added once, and its news leave the customer where they are', () => {
  const { context, send } = start();
  send('ADD_SETTINGS', { appSettings });
  expect(context.settings).toEqual([main, express]);
  send('SWITCH_STORE', { vrumo: true, norvanta: false });
  // The entry with channel 5 exists by now, so its limit goes from 30 to 20 and it stays active.
  send('ADD_SETTINGS', { appSettings: { ...appSettings, productsLimit: 20 } });
  expect(context.settings).toEqual([
    { ...main, active: false },
    { ...express, limitProducts: 20, active: true },
  ]);
  send('AVAILABLE_VRUMO', { isVrumo: true });
  expect(context.availableVrumo).toBe(true);
});

// In each row `salesChannel` is undefined, which `Number` turns into NaN, so the action stops
// before it touches the settings.
test.each([
  ['none', undefined],
  ['a text in their place', 'getAppSettings'],
  ['no sales channel', { productsLimit: 30 }],
])('settings of which the answer brought %s add no store', (_, appSettings) => {
  const { context, send } = start();
  send('ADD_SETTINGS', { appSettings });
  expect(context.settings).toEqual([main]);
});

test('the main store comes back to a context that lacks its stores', () => {
  const { config } = settingsStore;
  // With an empty context the action must first create the main store, so that the express store
  // comes second, where a switch looks for it.
  const machine = startMachine({ config: { ...config, context: {} } }, actions);
  machine.send({ type: 'ADD_SETTINGS', appSettings });
  expect(machine.state().context.settings).toEqual([main, express]);
});

test('exactly one store is active, the main one until the express store is known', () => {
  const { active, context, send } = start();
  // There is no second entry yet, and the main store must not be switched off for it.
  send('SWITCH_STORE', { vrumo: true });
  expect(active()).toEqual(['norvanta']);

  send('ADD_SETTINGS', { appSettings });
  // All steps run on one machine, each from the store that the former one left. A switch that
  // names no store, and news without `isLogout`, keep the active one.
  const steps: [type: string, payload: object, store: string][] = [
    ['SWITCH_STORE', { vrumo: true, norvanta: false }, 'vrumo'],
    ['SWITCH_STORE', {}, 'vrumo'],
    ['AVAILABLE_VRUMO', { isVrumo: true }, 'vrumo'],
    ['SWITCH_STORE', { vrumo: false, norvanta: true }, 'norvanta'],
    ['SWITCH_STORE', { vrumo: true }, 'vrumo'],
    ['AVAILABLE_VRUMO', { isVrumo: false, isLogout: true }, 'norvanta'],
  ];
  for (const [type, payload, store] of steps) {
    send(type, payload);
    // The type and payload stand on both sides so that a failure shows which step it was.
    expect([type, payload, active()]).toEqual([type, payload, [store]]);
  }
  expect(context.availableVrumo).toBe(false);
});
