import assert from 'node:assert/strict';
import { test } from 'node:test';

import { publish } from '../journeys/shopper';

import { openPhones, type Phones } from './openPhones';
import type { Phone } from './Phone';
import { says } from './screen';
import { see, turn } from './shopper';

const android = openPhones('android');
const ios = openPhones('ios');

/** Has the platform's screens welcome customers with this. */
const welcomeWith = (phones: Phones, text: string) =>
  publish(phones, {
    content: {
      'store.splash': { children: [{ componentName: 'splash-view', props: { alt: text } }] },
      'store.walkthrough': {
        children: [{ componentName: 'link', props: { href: '/home', text } }],
      },
    },
  });

/** The app, which has run on the screens with this welcome for so long. */
async function runOn(phones: Phones, text: string, ms: number): Promise<Phone> {
  await welcomeWith(phones, text);
  const phone = phones.open();
  await see(phone, text);
  await phone.pass(ms);
  return phone;
}

/** Opens the app where it was closed. The platform's screens come after so many milliseconds, or never. */
function openAgain(phones: Phones, closed: Phone, way: number | 'silent'): Phone {
  closed.close();
  const phone = phones.open(closed);
  const { wayOf } = phone;
  phone.wayOf = (call) => (call.url.includes('/app/v1/framework') ? way : wayOf(call));
  return phone;
}

const isShown = (phone: Phone, text: string) => phone.shown.some((view) => says(view, text));

test('who knows the app needn’t wait for its newest screens, and has them when they come', async () => {
  const known = await runOn(android, 'Entra', 12_000);
  await welcomeWith(android, 'Bienvenido');
  const silent = openAgain(android, known, 'silent');
  await silent.pass(2000);
  assert.ok(isShown(silent, 'Entra'));
  await silent.pass(12_000);

  const late = openAgain(android, silent, 3000);
  await late.pass(2000);
  assert.ok(isShown(late, 'Entra'));
  await late.pass(2000);
  assert.ok(isShown(late, 'Bienvenido'));
});

test('a start that gets its connection late begins with the screens that are known too', async () => {
  const known = await runOn(android, 'Entra', 12_000);
  const phone = openAgain(android, known, 'silent');
  const connect = async (isConnected: boolean, ms: number) => {
    const state = { type: isConnected ? 'cellular' : 'none', isConnected, details: null };
    phone.system.announce('netInfo.networkStatusDidChange', JSON.stringify(state));
    await phone.pass(ms);
  };
  await phone.pass(100);
  await connect(false, 10_000);
  await connect(true, 2000);
  assert.ok(isShown(phone, 'Entra'));
});

test('screens on which the app ended soon don’t come back by themselves', async () => {
  const openForMoment = async (closed: Phone) => {
    const phone = openAgain(android, closed, 'silent');
    await phone.pass(2000);
    return phone;
  };
  const ended = await runOn(android, 'Entra', 3000);
  assert.ok(!isShown(await openForMoment(ended), 'Entra'));

  const known = await runOn(android, 'Entra', 12_000);
  const endedLater = await openForMoment(known);
  assert.ok(isShown(endedLater, 'Entra'));
  assert.ok(!isShown(await openForMoment(endedLater), 'Entra'));

  // A customer who leaves the app after a short look has still seen it work, so the known screens are used again.
  const left = await openForMoment(await runOn(android, 'Entra', 12_000));
  await turn(left, 'background');
  assert.ok(isShown(await openForMoment(left), 'Entra'));
});

test('an app that the phone has drawn anew while it ran takes newer screens too', async () => {
  const phone = await runOn(android, 'Entra', 12_000);
  phone.drawAnew();
  await see(phone, 'Entra');
  await phone.pass(1000);
  await welcomeWith(android, 'Bienvenido');
  await turn(phone, 'background');
  await phone.pass(3 * 60_000);
  await turn(phone, 'active');
  await see(phone, 'Bienvenido');
});

test('newer screens that come while an iPhone’s splash stands don’t begin it again', async () => {
  const known = await runOn(ios, 'Entra', 12_000);
  await welcomeWith(ios, 'Bienvenido');
  const phone = openAgain(ios, known, 3000);
  await phone.pass(4200);
  assert.ok(isShown(phone, 'Bienvenido'));
});
