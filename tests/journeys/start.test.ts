/*
 * Checks how the app starts and what it draws its screens from: the content it ships with, or a
 * document published on the platform. The tests open pages at different paths, then cut the
 * connection, break an endpoint or publish content, and look at what the customer still gets. The
 * last one compares pictures of the same screens drawn from both sources. They share one shop,
 * whose request log shows what the app asked for.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { eventually } from './eventually';
import { importContent } from './importContent';
import { openShop } from './shop';
import {
  awaitInvitation,
  confirm,
  enterAddress,
  enterExpress,
  publish,
  restartAtHome,
} from './shopper';
import { hear, settle } from './watchPage';

const shop = openShop();

/**
 * Builds the smallest valid block of content, whose text tells on the screen which document it
 * came from.
 */
const link = (text: string) => ({ componentName: 'link', props: { href: '/home', text } });

test('a guest comes by the welcome to the home; a product opens, and a reload stays there', async () => {
  const page = await shop.open();
  await page.getByRole('heading', { name: 'Norvanta' }).waitFor();
  await page.getByRole('link', { name: 'Iniciar sesión más tarde' }).click();
  const products = page.getByRole('button').filter({ hasText: '$' });
  // Counting starts at zero, so this waits until at least three products with a price are there.
  await products.nth(2).waitFor();
  await awaitInvitation(page);

  await page.getByRole('tab', { name: 'Mis pedidos' }).click();
  await page.getByText('Inicia sesión para ver tus pedidos').waitFor();
  await page.getByRole('tab', { name: 'Tienda' }).click();

  await products.first().click();
  await page.getByText('Vendido por').waitFor();
  assert.match(page.url(), /\/product\/[a-z0-9-]+\/p\b/);
  await page.reload();
  await page.getByText('Vendido por').waitFor();

  // The product must have been asked for by its identifier. The log is read repeatedly, since the
  // text can be seen before the request is found there.
  await eventually(async () => {
    const requests = await shop.control('GET', 'log');
    assert.ok(requests.some((request: any) => request.field === 'productsByIdentifier'));
  });
});

test('without a connection the app says so; with one the customer goes on where they were', async () => {
  const page = await shop.open('/geo/address');
  await page.getByRole('button', { name: 'Agregar dirección' }).click();
  const name = page.getByRole('textbox', { name: 'Identificador' });
  await name.fill('Casa de mamá');
  await shop.offline(true);
  await page
    .getByRole('dialog')
    .getByText('No tienes acceso a internet, Por favor, comprueba tu conexion.')
    .waitFor();
  // With no button in reach, the dialog offers nothing to press while the connection is gone.
  // Escape is tried next, and the name typed before must still be there in the end.
  assert.equal(await page.getByRole('button').count(), 0);
  await page.keyboard.press('Escape');
  await shop.offline(false);
  await page.getByRole('button', { name: 'Guardar cambios' }).waitFor();
  assert.equal(await name.inputValue(), 'Casa de mamá');
});

test('with the framework endpoint down the app runs on its shipped content after its retries', async () => {
  await shop.control('POST', 'faults', { match: '/app/v1/framework', kind: 'error' });
  // Taken before the page opens, so the seconds include its loading and all waits between the
  // retries.
  const start = Date.now();
  const page = await shop.open();
  await hear(page, 'Cargando la tienda');
  await page.getByRole('link', { name: 'Iniciar sesión más tarde' }).waitFor();
  const seconds = (Date.now() - start) / 1000;
  assert.ok(seconds >= 7, `the welcome came after ${seconds} s`);
  const attempts = (await shop.control('GET', 'log')).filter((request: any) =>
    request.path.startsWith('/app/v1/framework'),
  );
  // A lost answer is asked for once more, unless the platform answers nothing else either.
  assert.ok(attempts.length >= 4 && attempts.length <= 8, `${attempts.length} requests`);
});

test('a remote document draws the home, and what it gets wrong costs no more than itself', async () => {
  // Each fault stands beside something that must survive it: an unknown hook, an unknown
  // component, a number in place of a block and a link without props surround one good link. The
  // machine's initial state doesn't exist either, and the home must open all the same.
  await publish(shop, {
    content: {
      'store.home': {
        importContext: ['useNoSuchHook'],
        children: [
          { componentName: 'no-such-thing' },
          7,
          link('Desde el documento'),
          { componentName: 'link' },
        ],
      },
      'store.my-profile.customer': 'rubbish',
    },
    machine: { cmsManager: { config: { initial: 'nowhere' } } },
  });
  const page = await shop.open('/home');
  await page.getByText('Desde el documento').waitFor();
  // The document's block for this screen can't be read, so the shipped one is shown.
  await page.getByRole('tab', { name: 'Mi cuenta' }).click();
  await page.getByRole('heading', { name: 'Mi cuenta' }).waitFor();
});

test('served by the platform, the shipped screens look as they do from the app', async () => {
  const paths = ['/home', '/vrumo', '/home/lists', '/info_legal', '/order-placed/1'];
  const look = async () => {
    const pictures: Record<string, Buffer> = {};
    await shop.visitEach(paths, async (path, open) => {
      // The express home can't be opened directly here: it is reached from the address screen,
      // through the main home. Its picture is still kept under '/vrumo', so both rounds compare
      // like with like.
      const page = await open(path === '/vrumo' ? '/geo/address' : path);
      if (path === '/vrumo') {
        await enterAddress(page);
        await confirm(page);
        await restartAtHome(page);
        await enterExpress(page);
      }
      // A picture of a page that still loads or moves would differ from the next one by chance.
      await settle(page);
      // The browser smooths its round edge differently now and then.
      const avatar = page.getByRole('button', { name: 'Hablar con Nua' });
      pictures[path] = await page.screenshot({ animations: 'disabled', mask: [avatar] });
    });
    return pictures;
  };
  // Must come before the publishing, as afterwards the shipped content is no longer what is drawn.
  const shipped = await look();

  await publish(shop, {
    content: {
      ...(await importContent('blocks', shop.url())).default,
      'store.tyc': { children: [link('Desde la plataforma')] },
    },
  });
  const served = await look();
  for (const path of paths) {
    // Compares the image files byte for byte, so even one pixel of another colour fails; there is
    // no tolerance.
    assert.ok(served[path]!.equals(shipped[path]!), `${path} looks different`);
  }
  // Makes sure that the second pictures were taken with the platform's document.
  const page = await shop.open('/tyc');
  await page.getByText('Desde la plataforma').waitFor();
});
