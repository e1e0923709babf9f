import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { findBarriers } from './audit';
import { eventually } from './eventually';
import { openShop } from './shop';
import {
  button,
  confirm,
  enterAddress,
  field,
  press,
  restartAtHome,
  see,
  storeHas,
} from './shopper';
import { hear } from './watchPage';

const shop = openShop();
const avatar = /^Hablar con Nua/;
const greeting = /^¡Hola! Soy Nua/;
const input = 'Escribe aquí';

/** The home of a guest who has told where they live. */
async function openWithAddress(): Promise<Page> {
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await restartAtHome(page);
  return page;
}

async function say(page: Page, words: string) {
  await field(page, input).fill(words);
  await press(page, 'Enviar');
  await page.getByText(words, { exact: true }).waitFor();
}

/** Waits until the words are between the conversation's header and the field below it. */
const isInSight = (words: Locator) =>
  eventually(async () => {
    const [above, box, below] = await Promise.all(
      [words.page().getByText(/^Aqui estoy/), words, field(words.page(), input)].map((each) =>
        each.boundingBox(),
      ),
    );
    assert.ok(box && above && below);
    assert.ok(box.y >= above.y + above.height && box.y + box.height <= below.y);
    assert.ok(box.x >= 0);
  });

const closeChat = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Cerrar' }).last().click();

test('a guest finds their breakfast with the assistant, buys of it, and tells how she was', async () => {
  const page = await openWithAddress();
  await press(page, avatar);
  await see(page, greeting);
  // The button is disabled for a moment after each answer.
  await button(page, 'Enviar').and(page.locator(':enabled')).waitFor();
  await field(page, input).fill('algo para el desayuno');
  await page.keyboard.press('Enter');
  assert.ok(await field(page, input).evaluate((own) => own === document.activeElement));
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await field(page, input).and(page.locator(':focus')).waitFor();
  await press(page, /^Más info/);
  await button(page, 'Volver al chat').waitFor();
  const name = await page.getByRole('heading', { level: 1 }).last().innerText();
  const detail = page.getByRole('group', { name, exact: true });
  await detail.getByRole('button', { name: `Agregar ${name}`, exact: true }).click();
  await storeHas(page, { [name]: 1 });
  await press(page, 'Volver al chat');
  assert.deepEqual(await findBarriers(page), []);

  await closeChat(page);
  await restartAtHome(page);
  await press(page, avatar);
  await page.getByText('Cargar más').hover();
  await page.mouse.wheel(0, -5000);
  await see(page, 'algo para el desayuno');
  assert.equal(await page.getByText('algo para el desayuno').count(), 1);
  await say(page, 'gracias');
  await page.getByRole('radio', { name: 'Muy buena' }).click();
  await press(page, 'Deja tu comentario');
  await field(page, 'Tu comentario').fill('Me ayudó mucho');
  await press(page, 'Enviar comentario');
  await hear(page, 'Gracias por tu comentario');
  await field(page, input).waitFor({ state: 'hidden' });
  await press(page, avatar);
  await see(page, greeting);
  assert.equal(await page.getByText('gracias', { exact: true }).count(), 0);
});

test('what is new comes into sight, and whoever reads further up is told of it', async () => {
  const page = await openWithAddress();
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  // Holds her answers back until the test lets them go, however slow the machine is.
  let held: Promise<void> | undefined;
  let answer = () => {};
  const hold = () => {
    held = new Promise((resolve) => (answer = resolve));
  };
  await page.routeWebSocket(/\/prod\/$/, (line) => {
    line.connectToServer().onMessage(async (words) => {
      await held;
      line.send(words);
    });
  });
  await restartAtHome(page);
  await press(page, avatar);
  await see(page, greeting);
  const last = (words: string) => page.getByText(words).last();
  const news = button(page, 'Ver mensaje nuevo');
  await say(page, 'algo para el desayuno');
  await isInSight(last('¡Qué rico!'));
  const link = `https://${'a'.repeat(80)}`;
  hold();
  await say(page, link);
  await isInSight(last(link));
  answer();
  await say(page, 'Busco una chaqueta');
  await isInSight(last('Esto fue lo que encontré'));
  assert.equal(await news.count(), 0);

  // The button is disabled for a moment after each answer.
  await button(page, 'Enviar').and(page.locator(':enabled')).waitFor();
  hold();
  const question = last('Busco arroz');
  await say(page, 'Busco arroz');
  await isInSight(question);
  await question.hover();
  await page.mouse.wheel(0, -600);
  await eventually(async () => {
    const isBelow = await question.evaluateAll((rows) =>
      rows.every((row) => row.getBoundingClientRect().top > innerHeight),
    );
    assert.ok(isBelow);
  });
  answer();
  await news.click();
  await isInSight(last('¿Cuál prefieres?'));
});

test('what a lost connection takes is told, and nothing of it is lost or said twice', async () => {
  const page = await openWithAddress();
  await press(page, avatar);
  await see(page, greeting);

  const fail = (match: string, kind: string) =>
    shop.control('POST', 'faults', { match, kind, times: 1 });
  await fail('sendMessage', 'drop');
  await say(page, 'Busco una chaqueta');
  await see(page, /^Se perdió la conexión/);
  await fail('sendMessage', 'lose-answer');
  await say(page, '¿Qué trae el kit escolar?');
  await page
    .getByText(/kit escolar/i)
    .nth(1)
    .waitFor();
  assert.equal(await page.getByText('¿Qué trae el kit escolar?').count(), 1);

  await shop.control('POST', 'faults', { match: 'openAssistant', kind: 'error' });
  await restartAtHome(page);
  await press(page, avatar);
  await field(page, input).fill('Busco arroz');
  await press(page, 'Enviar');
  await see(page, /^No pudimos enviarle tu mensaje/);
  assert.equal(await field(page, input).inputValue(), 'Busco arroz');
  await shop.control('DELETE', 'faults');
  await press(page, 'Enviar');
  await page.getByText('Busco arroz', { exact: true }).waitFor();
  assert.equal(await field(page, input).inputValue(), '');
});
