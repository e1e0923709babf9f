import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../tests/content/hooks/openShop';
import { passDay } from '../../../tests/content/hooks/passDay';
import { master, postGraphql } from '@/framework/requests/postGraphql';
import { stateMachines } from '@/framework/machines/stateMachines';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { chosenAddress } from '../address/chosenAddress';
import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { addToProfile, readProfile, updateInProfile } from '../address/profileAddresses';
import { rememberDelivery } from '../address/rememberDelivery';
import { updateAddressFetch } from '../address/requests/updateAddressFetch';
import type { SelectedAddress } from '../address/types';
import { loadMyData } from '../myData/loadMyData';
import { renewProfile } from './renewProfile';

const shop = openShop();
let app: TestedApp;

const signIn = async () => {
  await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
  await app.run('useCustomer');
};
beforeEach(async () => {
  app = await openApp(shop.url);
  toastHost.hide();
  await signIn();
});

const notice = () => useToastState.getState().shown?.text1;
const known = () => app.state('authentication').context.user;
const saved = async (): Promise<SelectedAddress> => {
  const reply = await readProfile();
  if (reply.came !== 'answer') throw new Error('The profile could not be read');
  return { ...reply.answer.at(-1)!, isDisposable: false };
};
/** Changes the address on another device. */
const correct = async (street: string) => updateAddressFetch((await saved()).id!, { street });
const renewNextDay = () => {
  passDay();
  return renewProfile(app.hooks);
};
const changeProfile =
  'mutation ($fields: ProfileInput) { updateProfile(fields: $fields) { email } }';
/** How many readings of the profile have begun. */
const readings = () => app.seen.filter(([, name]) => name === 'getCustomerQuery').length;

test('what was changed on another device is taken over, but for where the orders go: that is told once', async () => {
  await makeDeliveryAddress(await saved());
  await renewProfile(app.hooks);
  await correct('Calle 9 # 10-11');
  const fields = { lastName: 'Ruiz', homePhone: '3114445566' };
  await postGraphql(changeProfile, { fields }, master);
  await renewProfile(app.hooks);
  expect(known()).not.toMatchObject(fields);

  await renewNextDay();
  expect(known()).toMatchObject(fields);
  expect(chosenAddress()?.street).toBe('Calle 8 # 9-10');
  expect(notice()).toMatch(/^Tu dirección guardada cambió/);
  toastHost.hide();
  await renewNextDay();
  expect(notice()).toBeUndefined();
});

test('what they save on this phone is known from then on', async () => {
  await renewProfile(app.hooks);
  const farm = { addressName: 'Finca', addressId: 'Finca', street: 'Calle 1 # 2-3' };
  const place = { city: 'Cali', state: 'Valle Del Cauca', isDisposable: false };
  await makeDeliveryAddress({ ...farm, ...place }, addToProfile());
  await correct('Calle 1 # 2-4');
  await renewNextDay();
  expect(notice()).toMatch(/^Tu dirección guardada cambió/);
  toastHost.hide();

  await makeDeliveryAddress({ ...(await saved()), street: 'Calle 1 # 2-5' }, updateInProfile);
  // Corrected in the checkout, which leaves the profile as it is.
  rememberDelivery({ ...chosenAddress(), isDisposable: false, street: 'Calle 1 # 2-6' });
  await renewNextDay();
  expect(notice()).toBeUndefined();
});

test('a late answer knows nothing of what they have changed on this phone meanwhile', async () => {
  await makeDeliveryAddress(await saved());
  await renewProfile(app.hooks);
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const answer = await send(url, init);
    if (String(init?.body).includes('query profile(')) {
      await makeDeliveryAddress({ ...(await saved()), street: 'Calle 1 # 2-5' }, updateInProfile);
    }
    return answer;
  };
  await renewNextDay();
  expect(chosenAddress()?.street).toBe('Calle 1 # 2-5');
  expect(notice()).toBeUndefined();
});

test('a telephone from "Mis datos" counts until the profile says something new', async () => {
  const change = { homePhone: '3009998877', birthDate: '1990-05-12' };
  stateMachines.send('authentication', 'SET_USER_DATA', { user: change });
  await renewNextDay();
  expect(known()).toMatchObject(change);
  await postGraphql(changeProfile, { fields: { homePhone: '3114445566' } }, master);
  await renewNextDay();
  expect(known()).toMatchObject({ ...change, homePhone: '3114445566' });
});

test('what the loyalty programme alone has told stays known', async () => {
  const result = {
    firstName: 'Ana María',
    lastName: 'Ruiz',
    documentType: 'CE',
    documentNumber: '1020456789',
    phone: '3001112233',
  };
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const answer = await send(url, init);
    const isAsked = String(url).endsWith('/personal-data');
    const text = async () => JSON.stringify({ status: 'success', isQP: true, result });
    return isAsked ? ({ ...answer, text } as Response) : answer;
  };
  await postGraphql(changeProfile, { fields: { firstName: '' } }, master);
  await app.run('useCustomer');
  await loadMyData(app.hooks);
  await renewNextDay();
  expect(known()).toMatchObject({
    firstName: 'Ana María',
    lastName: 'Ruiz',
    typeDocument: 'CE',
    document: '1020456789',
    homePhone: '3001112233',
  });
});

test('a profile that is answered in part takes nothing from the phone, nor does the whole one after it', async () => {
  const fields = { document: '1020456789', homePhone: '3001112233' };
  await postGraphql(changeProfile, { fields }, master);
  await app.run('useCustomer');
  await renewProfile(app.hooks);
  const change = { lastName: 'Ruiz Gil', birthDate: '1990-05-12', typeDocument: 'CE' };
  stateMachines.send('authentication', 'SET_USER_DATA', { user: change });
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const answer = await send(url, init);
    if (!String(init?.body).includes('query profile(')) return answer;
    const { data } = JSON.parse(await answer.text());
    const { id, email } = data.profile;
    const text = async () => JSON.stringify({ data: { profile: { id, email } } });
    return { ...answer, text } as Response;
  };
  await renewNextDay();
  expect(known()).toMatchObject({ firstName: 'Ana', ...fields, ...change });
  globalThis.fetch = send;
  await renewNextDay();
  expect(known()).toMatchObject({ firstName: 'Ana', ...fields, ...change });
});

test('a failure costs nothing that is known, and waits like an answer', async () => {
  const before = known();
  app.seen.length = 0;
  await shop.control('POST', 'faults', { match: 'profile', kind: 'refuse' });
  await renewProfile(app.hooks);
  const tries = readings();
  expect(tries).toBeGreaterThan(0);
  await renewProfile(app.hooks);
  expect(readings()).toBe(tries);
  expect(known()).toEqual(before);
});

test('an answer that comes after the sign-out reaches nobody', async () => {
  await shop.control('POST', 'faults', { match: 'profile', kind: 'delay', ms: 5000 });
  const reading = renewProfile(app.hooks);
  await new Promise((resolve) => setTimeout(resolve, 100));
  await app.run('useLogout');
  await shop.control('DELETE', 'faults');
  await reading;
  expect(known()).toBeNull();
  expect(app.state('geoManager').context.addressList).toEqual([]);
});
