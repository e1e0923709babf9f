import { startMachines } from '@/framework/machines/stateMachines';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { machine } from '../machines/machine';
import { machineActions } from '../machines/machineActions';
import { endHurry, hurry } from '../store/testing/weakSignal';
import { learnOfExpress } from './learnOfExpress';

afterEach(() => {
  endHurry();
  toastHost.hide();
});

test('whom a link calls into the express store is told soon that nobody answers', async () => {
  startMachines({ machine, machineActions });
  hurry();
  expect(await learnOfExpress({ useAppSettings: () => new Promise(() => {}) })).toBe(false);
  expect(useToastState.getState().shown?.text1).toMatch(/^No pudimos abrir la tienda Vrumo/);
});
