/*
 * Checks what a customer sees and whether they stay signed in after asking to delete their
 * account, for each way the request can fail. Faults are set only after signing in, and the test
 * then compares the state of authentication, the opened screens and the toast.
 */
import { useToastState } from '@/framework/toasts/toastHost';

import { openApp } from './openApp';
import { ana, openShop } from './openShop';

const shop = openShop();
const stays = 'No pudimos eliminar tu cuenta. Inténtalo de nuevo en unos minutos.';
const unclear = 'No sabemos si tu cuenta se eliminó. Revisa tu conexión e inténtalo de nuevo.';

// A lost answer still ends as deleted. Only when the request to dataentities fails as well does
// the outcome stay unknown, and the customer remains signed in.
test.each<[string, object[], boolean, string]>([
  ['deletes it', [], true, 'Eliminamos tu cuenta.'],
  ['answers, and the answer gets lost', [{ kind: 'lose-answer' }], true, 'Eliminamos tu cuenta.'],
  ['refuses', [{ kind: 'refuse' }], false, stays],
  ['never hears of it', [{ kind: 'drop' }], false, stays],
  ['is silent', [{ kind: 'drop' }, { match: 'dataentities', kind: 'drop' }], false, unclear],
])('a customer deletes their account, and the store %s', async (_, faults, isGone, says) => {
  const app = await openApp(shop.url);
  await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
  await app.run('useCustomer');
  // The id has to be read before the deletion, which may end the session.
  const { id } = app.state('authentication').context.user;
  for (const fault of faults) {
    // A fault's own match is spread last and replaces the default one, so the last row hits two
    // different requests.
    await shop.control('POST', 'faults', { match: 'userservice/account', ...fault });
  }

  await app.run('useDeleteAccount', { env: { id } });
  expect(app.state('authentication').value).toBe(isGone ? 'unauthorized' : 'authorized');
  expect(app.opened().includes('/walkthrough')).toBe(isGone);
  const { text1, text2 } = useToastState.getState().shown!;
  expect([text1, text2]).toContain(says);
});
