/*
 * Follows one customer through proving that a document is theirs, with the connection breaking at
 * awkward moments. The steps of the single test build on each other: a refusal, a code whose
 * answer gets lost, a wrong code, and a right one that needs a second try. Outcomes are told apart
 * as refusal, nothing or answer.
 */
import { checkCode, requestCode } from '@/state/identity/proveIdentity';

import { openApp } from './openApp';
import { ana, openShop } from './openShop';

const shop = openShop();
const { email, password } = ana;
const document = { documentType: 'CC', documentNumber: '52000111' };

test('with the code that went to its owner a document gets into the profile of a customer', async () => {
  const app = await openApp(shop.url);
  await app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });
  // No holder is registered yet, so the store has nobody to send a code to.
  expect(await requestCode(document, app.hooks)).toMatchObject({ came: 'refusal' });

  await shop.control('POST', 'holders', { document: '52000111', email, lastName: 'Ruiz' });
  // The store does its work but the answer is lost, once: the caller learns nothing, yet the code
  // can be read from the mail.
  const fault = { match: 'identity/code', kind: 'lose-answer', times: 1 };
  await shop.control('POST', 'faults', fault);
  expect(await requestCode(document, app.hooks)).toEqual({ came: 'nothing' });
  const code = await shop.readCode();
  // The code that is on its way still holds.
  expect(await requestCode(document, app.hooks)).toMatchObject({ answer: { email } });
  // Asking again must not replace the code, or the one customers already received would stop
  // working.
  expect(await shop.readCode()).toBe(code);

  // A wrong code is refused without using up the right one, which is still accepted below.
  expect(await checkCode(document, '1', app.hooks)).toMatchObject({ came: 'refusal' });
  // The connection breaks when the code has done its work, and customers try again.
  await shop.control('POST', 'faults', fault);
  // Reading the personal data fails twice as well, so the first attempt cannot find out by that
  // way that the code had worked.
  await shop.control('POST', 'faults', { ...fault, match: 'personal-data', times: 2 });
  expect(await checkCode(document, code, app.hooks)).toEqual({ came: 'nothing' });
  expect(await checkCode(document, code, app.hooks)).toMatchObject({ came: 'answer' });
  // Loads the profile into the machine. The last name comes from the holder, as Ana's own record
  // has only a first name.
  await app.run('useCustomer');
  expect(app.state('authentication').context.user).toMatchObject({
    document: '52000111',
    lastName: 'Ruiz',
    firstName: 'Ana',
  });
});
