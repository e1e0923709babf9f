/*
 * Checks that each event sets its own flag and leaves the other: from two empty texts, a false and
 * then a true must both stand.
 */
import { startMachine } from '@/framework/machines/startMachine';

import actions from './actions';
import { popUpsManager } from './definition';

test('one pop-up lets the other show; before that nothing is decided', () => {
  const { send, state } = startMachine(popUpsManager, actions);
  expect(state().context).toEqual({ enableUpdatePopUps: '', enablePromotionalPopUps: '' });
  send({ type: 'ACTIVE-UPDATE-POPUPS', isActive: false });
  send({ type: 'ACTIVE-PROMOTIONAL-POPUPS', isActive: true });
  expect(state().context).toEqual({ enableUpdatePopUps: false, enablePromotionalPopUps: true });
});
