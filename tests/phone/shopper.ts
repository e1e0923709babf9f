import assert from 'node:assert/strict';

import { eventually as eventuallyForAll } from '../journeys/eventually';
import { home, member } from '../journeys/shopper';

import type { Phones } from './openPhones';
import type { Phone } from './Phone';
import { bringIntoView, expect, find, isAcross, reach, says, viewAt, type Words } from './screen';
import type { View } from './system/types';
import { isField, isScroll, isWebPage, isWindow, pile } from './views';

/** What a customer does with a phone. */

/** A member who has bought before. */
export const customer = {
  ...member,
  orders: 4,
  lists: { 'Mercado semanal': ['600569517'] },
  addresses: [
    { addressName: home.name, street: home.street, city: home.city, state: home.department },
  ],
};

/** How long a customer waits at most, in milliseconds of the phone's own time. */
const patience = 30_000;
const glance = 100;

/** Repeats an attempt until its assertions hold. */
export async function eventually<Result>(phone: Phone, attempt: () => Result): Promise<Result> {
  const end = phone.clock.now + patience;
  const reasons = new Set<string>();
  for (;;) {
    try {
      return attempt();
    } catch (error) {
      if (!(error instanceof assert.AssertionError)) throw error;
      reasons.add(error.message);
      // The first one tells the most: a notice, for one, may have gone before it could be reached.
      if (phone.clock.now > end) throw new Error([...reasons].slice(0, 3).join('\nThen: '));
    }
    await phone.pass(glance);
  }
}

export const see = (phone: Phone, words: Words): Promise<View> =>
  eventually(phone, () => expect(phone, words));

/** The page of the web store, such as the one to pay on. */
export const seeWebPage = (phone: Phone) =>
  eventually(phone, () => phone.shown.find(isWebPage) ?? assert.fail('There is no web page'));

/** Waits for words that come over a socket, which takes real time and not the phone's own. */
export const hear = (phone: Phone, words: Words): Promise<View> =>
  eventuallyForAll(async () => {
    await phone.pass(glance);
    return expect(phone, words);
  });

/** Scrolls down until it is there. */
export const lookFor = (phone: Phone, words: Words): Promise<View> =>
  eventually(phone, () => {
    const page = phone.shown.find((view) => isScroll(view) && !isAcross(view));
    const [, down] = phone.scrolledBy.get(page?.tag ?? 0) ?? [0, 0];
    if (page && !find(phone, words)) phone.scroll(page, 0, down + 300);
    return expect(phone, words);
  });

type Happening = () => void;

/** Presses what has these words or this name, once it can be reached. Something may happen before the finger leaves. */
export async function press(phone: Phone, words: Words, meanwhile?: Happening): Promise<void> {
  await pressSomewhere(phone, words, meanwhile);
}

/** Presses twice. The second tap meets whatever is in that place by then. */
export async function pressTwice(phone: Phone, words: Words): Promise<void> {
  const [x, y] = await pressSomewhere(phone, words);
  await phone.pass(60);
  const target = viewAt(phone, x, y);
  if (target) await tap(phone, target, x, y);
}

async function pressSomewhere(
  phone: Phone,
  words: Words,
  meanwhile?: Happening,
): Promise<[x: number, y: number]> {
  const view = await see(phone, words);
  bringIntoView(phone, view);
  await phone.pass(glance);
  const [target, x, y] = await eventually(phone, () => reach(phone, words));
  await phone.onLook(`before ${words}`);
  await tap(phone, target, x, y, meanwhile);
  return [x, y];
}

async function tap(phone: Phone, target: View, x: number, y: number, meanwhile?: Happening) {
  const [, , , , left, top] = phone.boxOf(target);
  const place = { pageX: x, pageY: y, locationX: x - left, locationY: y - top };
  const touch = (event: 'topTouchStart' | 'topTouchEnd') =>
    phone.system.touch(
      target,
      event,
      JSON.stringify({ ...place, identifier: 0, force: 1, timestamp: phone.clock.now }),
    );
  touch('topTouchStart');
  meanwhile?.();
  await phone.pass(30);
  touch('topTouchEnd');
  phone.system.tell(target, 'topClick', JSON.stringify({ detail: 1, pointerType: 'touch' }));
  await phone.pass(60);
}

/** Writes into a field. */
export async function fill(phone: Phone, name: string | RegExp, text: string): Promise<void> {
  await press(phone, name);
  const field = await eventually(phone, () => {
    const found = phone.shown.filter(isField);
    const view = found.find((each) => says(each, name)) ?? found[0];
    assert.ok(view, `No field is open for ${name}`);
    return view;
  });
  const eventCount = Math.ceil(phone.clock.now);
  phone.written.set(field.tag, text);
  phone.system.tell(field, 'topChange', JSON.stringify({ text, eventCount, target: field.tag }));
  await phone.pass(60);
}

/** Goes to another app, or comes back. */
export async function turn(phone: Phone, state: 'active' | 'inactive' | 'background') {
  phone.system.announce('appStateDidChange', JSON.stringify({ app_state: state }));
  await phone.pass(100);
}

/** Begins to type on a web page, and gives the height at which the keyboard begins. */
export async function typeOnPage(phone: Phone): Promise<number> {
  phone.keyboard.openFor(await seeWebPage(phone));
  await phone.pass(400);
  return phone.keyboard.top;
}

/** The phone's way back: its button, or an iPhone's swipe from the left edge. */
export async function goBack(phone: Phone): Promise<void> {
  const window = phone.shown[0]?.parent;
  if (window && isWindow(window)) phone.system.tell(window, 'topRequestClose');
  else if (phone.model.name === 'android') phone.system.announce('hardwareBackPress');
  else {
    const stacks = phone.shown.filter(({ viewName }) => viewName === 'RNSScreenStack');
    const top = stacks
      .map(pile)
      .findLast(({ length }) => length > 1)
      ?.at(-1);
    assert.ok(top && top.props.gestureEnabled !== false, 'No swipe leads back from here');
    phone.system.tell(top, 'topDismissed', JSON.stringify({ dismissCount: 1 }));
  }
  await phone.pass(400);
}

/** Opens a link to the app that stands somewhere outside of it. */
export async function openLink(phone: Phone, path: string): Promise<void> {
  phone.follow(path);
  await phone.pass(700);
}

/** Goes from the walkthrough to the home, as a guest. */
export async function openHome(phone: Phone) {
  await press(phone, 'Iniciar sesión más tarde');
  await see(phone, /^¿Quieres recomendaciones/);
  await press(phone, /^Cerrar/);
  await see(phone, /^Categorías destacadas/);
}

/** Adds an address to an empty address book. */
export async function enterAddress(phone: Phone) {
  await press(phone, 'Agregar dirección');
  await fill(phone, 'Identificador', home.name);
  await press(phone, /^Departamento/);
  await press(phone, home.department);
  await press(phone, /^Ciudad/);
  await fill(phone, 'Ciudad', home.city);
  await press(phone, home.city);
  await fill(phone, 'Dirección', home.street);
  await press(phone, 'Guardar cambios');
  await see(phone, /^Método de entrega confirmado/);
  await press(phone, '¡Entendido!');
}

/** Signs in from the walkthrough, and waits for the home. */
export async function signIn(phone: Phone) {
  await press(phone, 'Iniciar sesión');
  await fill(phone, 'Correo electrónico', member.email);
  await fill(phone, 'Contraseña', member.password);
  await press(phone, 'Entrar');
  await press(phone, 'Siguiente');
  await press(phone, 'Cerrar ventana');
}

/** Opens the home on a new phone, as somebody whom the store knows. */
export async function openSignedIn(phones: Phones, who: object = customer): Promise<Phone> {
  await phones.control('POST', 'customers', who);
  const phone = phones.open();
  await signIn(phone);
  return phone;
}
