import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { machine } from '../machines/machine';
import { machineActions } from '../machines/machineActions';
import { inviteToProgramme } from './inviteToProgramme';

const invitation = { titleToast: '¿Ya tienes Puntos Norvanta?', enableClose: true };
const title = () => useToastState.getState().shown?.text1;

function start(isAmbrel: boolean | undefined, visits: number | undefined) {
  startMachines({ machine, machineActions });
  const user = { email: 'ana@example.co', isAmbrel };
  stateMachines.send('authentication', 'LOGIN', { user });
  stateMachines.send('authentication', 'LOGIN_SUCCESS');
  stateMachines.send('geoManager', 'SAVE-USER-VISITS', { visits });
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(toastHost.hide);

test('who has no loyalty card is invited on three visits after a sign-in', () => {
  start(false, 0);
  const shown = [1, 2, 3, 4].map(() => {
    const takeAway = inviteToProgramme(invitation);
    const invited = title();
    takeAway?.();
    expect(title()).toBeUndefined();
    return !!invited;
  });
  expect(shown).toEqual([true, true, true, false]);
});

test.each([
  ['a member', true, 0],
  ['one of whom that is not known', undefined, 0],
  ['one whose visits nobody counts', false, undefined],
])('%s is not invited', (_, isAmbrel, visits) => {
  start(isAmbrel, visits);
  inviteToProgramme(invitation);
  expect(title()).toBeUndefined();
});

test('no invitation takes the place of what somebody is being told', () => {
  start(false, 0);
  toastHost.show({ text1: 'Listo' });
  inviteToProgramme(invitation);
  expect(title()).toBe('Listo');
  toastHost.hide();
  inviteToProgramme(invitation);
  expect(title()).toBe(invitation.titleToast);
});

test('a notice that has taken its place stays when the customer goes on', () => {
  start(false, 0);
  const takeAway = inviteToProgramme(invitation);
  toastHost.show({ text1: 'Listo' });
  takeAway?.();
  expect(title()).toBe('Listo');
});
