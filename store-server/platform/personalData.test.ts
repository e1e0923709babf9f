/*
 * Checks how customers read and change their personal data, and how they prove that a document
 * known to the loyalty programme is theirs. The proof has a fixed order, which askForCode follows:
 * claim the document, have a code sent, then validate that code together with the document. The
 * code is read back from the mails that the test store keeps. Until the proof succeeds, a customer
 * whose document the programme knows is refused.
 */
import crypto from 'node:crypto';

import { openTestStore } from '../testing/openTestStore';

const { send, ask, signIn } = openTestStore();
const service = '/v1/api/userservice';
const email = 'ana@example.co';
const document = { documentType: 'CC', documentNumber: '1020' };

const call = async (cookie: string, path: string, body?: object) =>
  (await send('POST', `${service}/${path}`, body, cookie)).body;
const read = (cookie: string) => call(cookie, 'personal-data', document);
/**
 * Spread last, so that a test can replace the document number while sending an otherwise right
 * request.
 */
const prove = (cookie: string, otpCode: unknown, more = {}) =>
  call(cookie, 'identity/code/validate', { ...document, otpCode, ...more });

/** The code as apps send it. */
async function readCode(): Promise<number> {
  return Number((await send('GET', '/_store/mails')).body.at(-1).code);
}

/** The programme knows Ana from its shops. */
const holder = { document: '1020', email, homePhone: '3001112233', lastName: 'Ruiz' };

async function askForCode(cookie: string) {
  await call(cookie, 'identity/document', document);
  return call(cookie, 'identity/code');
}

test('what a customer says of themselves stands in their one profile', async () => {
  const cookie = await signIn(email);
  const { orderFormId } = (await send('POST', '/api/checkout/pub/orderForm')).body;
  // The cart gives the document and a first telephone. The change below brings telephone 301 but
  // no document, so the answers show that the newer value wins and the older document stays.
  const buyer = { email, document: '1020', documentType: 'CC', lastName: 'Ruiz', phone: '300' };
  const path = `/api/checkout/pub/orderForm/${orderFormId}/attachments/clientProfileData`;
  await send('POST', path, buyer, cookie);
  const consents = { privacityCheck: true, termsAndConditionsCheck: true };
  const facts = { firstName: 'Ana', lastName: 'Ruiz', phone: '301', birthdate: '1990-05-12' };
  await send('PUT', `${service}/personal-data`, { ...facts, ...consents }, cookie);

  // isQP stays false because the consents lack personalDataCheck, the one that makes a member.
  expect(await read(cookie)).toMatchObject({
    isQP: false,
    result: {
      ...facts,
      phone: 301,
      birthdate: '1990/05/12',
      documentNumber: '1020',
      documentType: 'CC',
    },
  });
  const profile = '{ profile { firstName document homePhone } }';
  expect(await ask(cookie, profile)).toEqual({
    firstName: 'Ana',
    document: '1020',
    homePhone: '301',
  });
});

test('a document that the programme knows must be proved once in each sign-in', async () => {
  // The zeros in front are lost on the way.
  jest.spyOn(crypto, 'randomInt').mockImplementationOnce(() => 1234);
  await send('POST', '/_store/holders', holder);
  const cookie = await signIn(email, { document: '1020', lastName: 'Ruiz Gómez' });
  const refused = { status: 'failed token' };
  // No code has been asked for yet. The document in the profile is enough to block both reading
  // and writing.
  expect(await read(cookie)).toEqual(refused);
  expect((await send('PUT', `${service}/personal-data`, {}, cookie)).body).toEqual(refused);

  expect(await askForCode(cookie)).toMatchObject({ result: { phone: 3001112233, email } });
  // The code sent was "001234". The service must fill the zeros in again for 1234 to match.
  expect(await prove(cookie, 1234)).toEqual({ status: 'success' });
  // The programme fills in the telephone that the profile lacked, but the customer's own "Ruiz
  // Gómez" isn't overwritten by its "Ruiz".
  expect(await read(cookie)).toMatchObject({
    isQP: true,
    result: { phone: 3001112233, lastName: 'Ruiz Gómez' },
  });
  // The proof belongs to one sign-in, so a new cookie for the same customer starts out refused.
  expect(await read(await signIn(email))).toEqual(refused);
});

test('codes expire, serve for one document, and end with the fifth wrong one', async () => {
  await send('POST', '/_store/holders', holder);
  // A second holder who differs only in the document, so that a code for 1020 can be tried on
  // 1030.
  await send('POST', '/_store/holders', { ...holder, document: '1030' });
  const cookie = await signIn('eva@example.co');
  const wrong = { status: 'error' };
  // Without a claimed document there is nobody to send a code to.
  expect(await call(cookie, 'identity/code')).toMatchObject(wrong);
  expect(await call(cookie, 'identity/document', { documentType: 'CC' })).toMatchObject(wrong);

  await askForCode(cookie);
  const first = await readCode();
  await send('DELETE', '/_store/codes');
  expect(await prove(cookie, first)).toMatchObject(wrong);

  await askForCode(cookie);
  const code = await readCode();
  expect(await prove(cookie, code, { documentNumber: '1030' })).toMatchObject(wrong);
  // One more than the right code is a wrong one, whatever the code was. After five of these even
  // the right one fails.
  for (let tries = 0; tries < 5; tries++) await prove(cookie, code + 1);
  expect(await prove(cookie, code)).toMatchObject(wrong);
  // Eva's own profile has no document, so she may read it, and nothing of the holder has slipped
  // in.
  expect((await read(cookie)).result).toMatchObject({ documentNumber: '', phone: '' });
});
