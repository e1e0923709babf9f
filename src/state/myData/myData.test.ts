import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { openShop } from '../../../tests/content/hooks/openShop';

import { useCartStore } from '../cart/useCartStore';
import { checkCode, requestCode } from '../identity/proveIdentity';
import { setCookie } from '../token/setCookie';
import { tokenStore } from '../token/tokenStore';
import { loadMyData } from './loadMyData';
import { saveMyData } from './saveMyData';
import { emptyUserData, type UserFormData } from './UserFormData';

const shop = openShop();
let app: TestedApp;
beforeEach(async () => {
  app = await openApp(shop.url);
  useCartStore.getState().saveOrderFormId(undefined);
});

const luz = { email: 'luz@example.co', password: 'Mango-42' };
async function signIn(facts: object = {}) {
  await shop.control('POST', 'customers', { ...luz, ...facts });
  await app.run('useSignInWithEmailAndPasswordAuthentication', luz);
  await app.run('useCustomer');
}
const fail = (match: string, kind: string, times?: number) =>
  shop.control('POST', 'faults', { match, kind, times });
const customer = () => app.state('authentication').context.user;

async function load() {
  const reply = await loadMyData(app.hooks);
  if (reply.came !== 'answer') throw new Error(`There came ${reply.came}`);
  return reply.answer;
}
const save = (data: Partial<UserFormData>) => saveMyData(data, 'unregistered', app.hooks);

const entered = {
  firstName: 'Luz',
  firstLastName: 'Ríos',
  secondLastName: 'Gil',
  documentType: 'CE',
  documentNumber: '104567',
  gender: 'F',
  birthDate: '1990-05-12',
  email: luz.email,
  phone: '3001112233',
  department: 'Santander',
  city: 'Rionegro',
  address: 'Calle 8 # 9-10',
  cqp: true,
};
const consents = (given: boolean) => ({
  privacityCheck: given,
  personalDataCheck: given,
  termsAndConditionsCheck: given,
});

test('who has no document saves one, joins, and finds all of it again', async () => {
  await signIn();
  const { data, hasJoined } = await load();
  expect(data).toMatchObject({ documentNumber: '', phone: '', email: luz.email, cqp: true });
  expect(data).toMatchObject(consents(false));
  expect(hasJoined).toBe(false);
  expect(customer()).toMatchObject({ isAmbrel: false, document: ' ' });

  const all = { ...data, ...entered, ...consents(true) };
  expect(await save(all)).toEqual({ came: 'saved' });
  expect(customer()).toMatchObject({ document: '104567', birthDate: '1990-05-12' });
  await app.run('useCustomer');
  expect(customer()).toMatchObject({ document: '104567', typeDocument: 'CE', lastName: 'Ríos' });

  expect(await load()).toEqual({ data: all, mustVerify: false, hasJoined: true });
  expect(await load()).toMatchObject({ hasJoined: false });
});

test('the programme writes to another address than the one that signs in, which stays the customer’s', async () => {
  await signIn({ document: '104567', isMember: true });
  const { data } = await load();
  expect(data.email).not.toBe(luz.email);
  expect(customer().email).toBe(luz.email);

  const { useSetClientProfileData } = app.hooks;
  app.hooks.useSetClientProfileData = jest.fn(useSetClientProfileData);
  await save({ ...data, ...entered, email: data.email, ...consents(true) });
  expect(app.hooks.useSetClientProfileData).toHaveBeenCalledWith(
    expect.objectContaining({ clientProfileData: expect.objectContaining({ email: luz.email }) }),
  );
  expect(customer().email).toBe(luz.email);
  expect((await load()).data).toMatchObject({ email: data.email, firstName: entered.firstName });
});

test.each([
  ['+57 (300) 111-2233', '3001112233'],
  // A landline from when these were shorter: with the country's number it would pass for a whole one.
  ['+57 1 234 5678', '12345678'],
])('an old record with the telephone "%s" is read as people meant it', async (homePhone, phone) => {
  await signIn({ document: '104567', homePhone, birthDate: '0001-01-01' });
  expect((await load()).data).toMatchObject({ phone, birthDate: '' });
});

test('the programme is asked for a document without the dots that the profile has', async () => {
  await signIn({ document: '52.104.567' });
  await load();
  expect(app.seen).toContainEqual([
    'POST /v1/api/userservice/personal-data',
    expect.objectContaining({ documentNumber: '52104567' }),
  ]);
});

test('a birth date with strokes between its parts isn’t lost', async () => {
  await signIn({ document: '104567', birthDate: '1990/05/12' });
  expect((await load()).data.birthDate).toBe('1990-05-12');
  expect(customer().birthDate).toBe('1990-05-12');
});

test('a telephone that the phone knows counts until the programme’s is saved', async () => {
  await signIn({ document: '104567', homePhone: '3001112233' });
  app.send('authentication', 'SET_USER_DATA', { user: { homePhone: '3114445566' } });
  expect((await load()).data.phone).toBe('3001112233');
  expect(customer().homePhone).toBe('3114445566');
  expect(await save({ gender: 'F', ...consents(true) })).toEqual({ came: 'saved' });
  expect(customer().homePhone).toBe('3001112233');
});

test('a blank that the keyboard has put behind a name isn’t saved', async () => {
  await signIn({ document: '104567' });
  await save({ ...entered, firstName: 'Luz ', firstLastName: 'Ríos ', ...consents(true) });
  expect(customer()).toMatchObject({ firstName: 'Luz', lastName: 'Ríos' });
  expect((await load()).data).toMatchObject({ firstName: 'Luz', firstLastName: 'Ríos' });
});

test('without membership no address is saved', async () => {
  await signIn();
  const { data } = await load();
  app.seen.length = 0;
  await save({ ...data, ...entered, ...consents(true), cqp: false, personalDataCheck: false });
  expect(app.seen.map(([what]) => what)).not.toContain('PUT /v1/api/userservice/billing-address');
  expect(await load()).toMatchObject({ data: { address: '', city: '' } });
  expect(customer().isAmbrel).toBe(false);
});

test.each(['POST /v1/api/userservice/personal-data', 'POST /v1/api/userservice/billing-address'])(
  'a failure of %s is no empty form',
  async (match) => {
    await signIn({ document: '104567' });
    await fail(match, 'error');
    await expect(load()).rejects.toThrow('There came nothing');
    expect(customer().document).toBe('104567');
  },
);

test('an answer that says nothing is no empty form', async () => {
  await signIn({ document: '104567' });
  const online = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const answer = await online(url, init);
    const isEmpty = String(url).endsWith('userservice/personal-data');
    return isEmpty ? ({ ...answer, text: async () => '{}' } as Response) : answer;
  };
  await expect(load()).rejects.toThrow('There came nothing');
});

test.each([
  ['POST /v1/api/userservice/personal-data', {}],
  ['POST /v1/api/userservice/billing-address', { gender: 'F' }],
])('where %s knows nothing of them, a member fills their form', async (match, known) => {
  await signIn({ document: '104567', gender: 'F', isMember: true, billingCity: '05001' });
  await fail(match, 'miss');
  const { data } = await load();
  expect(data).toMatchObject({ ...known, documentNumber: '104567', city: '' });
  expect(await save({ ...data, ...entered, ...consents(true) })).toEqual({ came: 'saved' });
});

test('what a renewed sign-in gets to see is not unknown', async () => {
  await signIn({ document: '104567', billingCity: '05001' });
  for (const name of ['VtexIdclientAutCookie_norvanta', 'VtexIdclientAutCookie']) {
    await setCookie(name, 'old');
  }
  await tokenStore.write(await shop.control('POST', 'tokens', { email: luz.email }));
  await fail('POST /v1/api/userservice/billing-address', 'miss', 1);
  expect((await load()).data.city).toBe('Medellín');
});

test('what a sign-up has left to save is saved before the service tells its own', async () => {
  await signIn();
  const typed = { register: true, firstName: 'Luz Marina', document: '104567' };
  app.send('authentication', 'SET_USER_DATA', { user: typed });
  await fail('updateProfile', 'error', 2);
  await expect(load()).rejects.toThrow('There came nothing');
  expect(customer()).toMatchObject(typed);
  expect(await load()).toMatchObject({
    data: { firstName: 'Luz Marina', documentNumber: '104567' },
  });
});

test('what a sign-up said and the platform refuses is corrected here, and sent no more', async () => {
  await signIn();
  const typed = { firstName: 'Luz Marina', document: '1', birthDate: '1990-05-12' };
  app.send('authentication', 'SET_USER_DATA', { user: { ...typed, register: true } });
  await fail('updateProfile', 'refuse');
  const { data } = await load();
  expect(data).toMatchObject({ firstName: 'Luz Marina', documentNumber: '1' });
  expect(data.birthDate).toBe(typed.birthDate);

  app.seen.length = 0;
  await load();
  expect(app.seen).toEqual([]);
  expect(await save({ ...data, ...entered, ...consents(true) })).toEqual({ came: 'saved' });
  expect(await load()).toMatchObject({ data: { documentNumber: entered.documentNumber } });
});

test('who proves that the document of a refused sign-up is theirs saves it', async () => {
  const { documentType, documentNumber } = entered;
  const document = { documentType, documentNumber };
  const holder = { documentType, document: documentNumber, email: 'other@example.co' };
  await shop.control('POST', 'holders', holder);
  await signIn();
  const typed = { firstName: 'Luz Marina', document: documentNumber };
  app.send('authentication', 'SET_USER_DATA', { user: { ...typed, register: true } });
  await fail('updateProfile', 'refuse');
  await load();
  const all = { ...emptyUserData, ...entered, ...consents(true) };
  expect(await save(all)).toEqual({ came: 'unverified' });

  await requestCode(document, app.hooks);
  const { code } = (await shop.control('GET', 'mails')).at(-1);
  await checkCode(document, code, app.hooks);
  expect(await load()).toMatchObject({ mustVerify: false, data: document });
  expect(await save(all)).toEqual({ came: 'saved' });
});

test('a sign-in that has run out refuses nothing that a sign-up said', async () => {
  await signIn();
  app.send('authentication', 'SET_USER_DATA', {
    user: { register: true, firstName: 'Luz Marina' },
  });
  await fail('updateProfile', 'refuse', 1);
  await fail('credential/validate', 'refuse', 1);
  await expect(load()).rejects.toThrow('There came nothing');
  expect(await load()).toMatchObject({ data: { firstName: 'Luz Marina' } });
  expect(customer()).not.toHaveProperty('register');
});

test('the answer to each step can get lost once', async () => {
  await signIn();
  const { data } = await load();
  for (const match of ['clientProfileData', 'PUT /v1/api/userservice/personal-data']) {
    await fail(match, 'lose-answer', 1);
  }
  await fail('PUT /v1/api/userservice/billing-address', 'lose-answer', 1);
  expect(await save({ ...data, ...entered, ...consents(true) })).toEqual({ came: 'saved' });
});

test('a save that breaks off says where, and leaves what it had saved', async () => {
  await signIn();
  const { data } = await load();
  const all = { ...data, ...entered, ...consents(true) };
  await fail('PUT /v1/api/userservice/billing-address', 'error');
  expect(await save(all)).toMatchObject({ came: 'failure', step: 'useSetBillingAddress' });
  expect(customer()).toMatchObject({ document: ' ', isAmbrel: false });
  await shop.control('DELETE', 'faults');
  expect(await load()).toMatchObject({ data: { documentNumber: '104567', address: '' } });
  expect(await save(all)).toEqual({ came: 'saved' });

  expect(await save({ ...all, privacityCheck: false })).toMatchObject({
    came: 'failure',
    step: 'useSetPersonalData',
  });
});

test('nothing of a customer who signs out during a save is saved for the next one', async () => {
  await signIn();
  const { data } = await load();
  const { useSetClientProfileData } = app.hooks;
  const hooks: typeof app.hooks = {
    ...app.hooks,
    async useSetClientProfileData(input) {
      const results = await useSetClientProfileData!(input);
      await app.run('useLogout');
      app.seen.length = 0;
      return results;
    },
  };
  const all = { ...data, ...entered, ...consents(true) };
  expect(await saveMyData(all, 'unregistered', hooks)).toEqual({ came: 'signed out' });
  expect(app.seen).toEqual([]);
});

test('saving one field leaves what another phone has changed of the others', async () => {
  const address = { billingStreet: 'Calle 1 # 2-3', billingCity: '05001' };
  await signIn({ document: '104567', lastName: 'Ríos', isMember: true, ...address });
  await load();
  const elsewhere = { phone: '3114445566', address: 'Calle 8 # 9-10' };
  expect(await save(elsewhere)).toEqual({ came: 'saved' });
  expect(await save({ gender: 'F' })).toEqual({ came: 'saved' });
  expect((await load()).data).toMatchObject({ ...elsewhere, gender: 'F', city: 'Medellín' });
});

test('without knowing what stands there nothing is saved', async () => {
  await signIn({ document: '104567' });
  await fail('POST /v1/api/userservice/billing-address', 'drop');
  app.seen.length = 0;
  expect(await save(entered)).toEqual({ came: 'failure', step: 'useGetPersonalData' });
  expect(app.seen.map(([what]) => what)).not.toContainEqual(
    expect.stringMatching(/clientProfileData|^PUT/),
  );
});

test('a cart that the platform has lost keeps nobody from saving', async () => {
  await signIn();
  const { data } = await load();
  useCartStore.getState().saveOrderFormId('0123456789abcdef0123456789abcdef');
  expect(await save({ ...data, ...entered, ...consents(true) })).toEqual({ came: 'saved' });
});

describe('a document that was just typed', () => {
  const { documentNumber, documentType } = entered;
  const holder = { document: documentNumber, documentType, email: 'other@example.co' };
  const all = { ...emptyUserData, ...entered, ...consents(true) };

  test('is saved once it is proved or corrected, where the programme knows it', async () => {
    await shop.control('POST', 'holders', holder);
    await signIn();
    expect(await save(all)).toEqual({ came: 'unverified' });
    expect(await load()).toMatchObject({ mustVerify: false, data: { documentNumber: '' } });
    expect(await save({ ...all, documentNumber: '104568' })).toEqual({ came: 'saved' });
  });

  test('is not saved without an answer about it', async () => {
    await signIn();
    await fail('identity/document', 'drop');
    expect(await save(all)).toMatchObject({ came: 'failure', step: 'useGetHaveData' });
    expect((await load()).data.documentNumber).toBe('');
  });

  test('needs no proof when the programme knows it from the save that broke off', async () => {
    await signIn();
    await fail('PUT /v1/api/userservice/billing-address', 'error');
    expect(await save(all)).toMatchObject({ step: 'useSetBillingAddress' });
    await shop.control('DELETE', 'faults');
    app.hooks.useGetHaveData = async () => ({ useGetHaveData: { status: 'success' } });
    expect(await save(all)).toEqual({ came: 'saved' });
  });
});
