import { type Browser, chromium, type Page } from 'playwright-core';

import { createStoreServer, type StoreServer } from '../../store-server/createStoreServer';
import { button, enterAddress, onCard, press } from '../journeys/shopper';
import { middle, openPhone } from './phone';

/**
 * How long it takes from the tap on a product's card until its page shows the name and the price. To compare, the same
 * card also opens a screen with these two texts alone, which the platform's document puts in the page's place.
 */

const [rounds, appFolder] = process.argv.slice(2);
const list = '/plp-search/supermercado/despensa/arroces-empacados-y-granel';
const texts = ['Arroz blanco premium Granavera x 500 g', '$ 2.850'];

const bareScreen = {
  importContext: [],
  children: texts.map((text) => ({ componentName: 'rich-text', props: { text } })),
};

interface Tap {
  ms: number;
  components: number;
}

const publish = ({ url }: StoreServer, content: object) =>
  fetch(`${url}/_store/framework`, {
    method: 'PUT',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ content }),
  });

/** Taps a card several times in one visit. The first tap also runs the page's modules. */
async function visit(browser: Browser, url: string): Promise<Tap[]> {
  const page = await openPhone(browser);
  await page.goto(url + list);
  const taps = [];
  for (let count = 0; count < 4; count++) {
    await page.getByText(/Mostrando \d+ productos/).waitFor();
    // Lets the last screen finish its work first.
    await page.waitForTimeout(1000);
    taps.push(await tapCard(page));
    await page.goBack();
  }
  await page.context().close();
  return taps;
}

async function tapCard(page: Page): Promise<Tap> {
  await page.evaluate((texts) => {
    const { drawn } = window as any;
    const added: Node[] = [];
    let start: number | undefined;
    window.addEventListener(
      'click',
      (event) => {
        start = event.timeStamp;
        drawn.first = drawn.again = 0;
      },
      { capture: true, once: true },
    );
    const shown = new Promise((resolve) =>
      new MutationObserver((changes, observer) => {
        if (start === undefined) return;
        const since = start;
        added.push(...changes.flatMap(({ addedNodes }) => [...addedNodes]));
        const written = added.map((node) => node.textContent!.replaceAll('\u00a0', ' '));
        if (!written.some((text) => texts.every((each) => text.includes(each)))) return;
        observer.disconnect();
        const components = drawn.first + drawn.again;
        // Runs after the frame, so that its layout counts too.
        requestAnimationFrame(() =>
          setTimeout(() => resolve({ ms: performance.now() - since, components })),
        );
      }).observe(document, { childList: true, subtree: true }),
    );
    Object.assign(window, { shown });
  }, texts);
  await page.getByRole('button').filter({ hasText: texts[0] }).first().click();
  return page.evaluate(() => (window as any).shown);
}

/** How many components of the page's scrolling part draw again when the page's button changes the cart. */
async function countRedraws(browser: Browser, url: string): Promise<number> {
  const page = await openPhone(browser);
  await page.goto(`${url}/geo/address`);
  await enterAddress(page);
  await press(page, '¡Entendido!');
  await page.goto(`${url}/product/arroz-blanco-premium-granavera-x-500-g/p`);
  await page.getByText(/^Sku:/).hover();
  // Scrolls to the last shelf: each shelf loads only when it is near.
  for (const title of ['Otros también vieron', 'Complementa tu elección']) {
    await page.mouse.wheel(0, 3000);
    await page.getByText(title).waitFor();
  }
  await page.waitForTimeout(1000);
  await page.evaluate(() => ((window as any).drawn.places = []));
  await onCard(page, 'add', texts[0]!).click();
  await button(page, 'Carrito, 1 unidad').waitFor();
  await page.waitForTimeout(4000);
  const count = await page.getByText(/^Sku:/).evaluate((text) => {
    let body = text;
    while (getComputedStyle(body).overflowY !== 'auto') body = body.parentElement!;
    return (window as any).drawn.places.filter((place: Element) => body.contains(place)).length;
  });
  await page.context().close();
  return count;
}

async function main() {
  const server = await createStoreServer({ port: 0, appFolder });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const visits: Record<'page' | 'bare', Tap[][]> = { page: [], bare: [] };
  for (let round = 0; round < Number(rounds); round++) {
    await publish(server, {});
    visits.page.push(await visit(browser, server.url));
    await publish(server, { 'store.product': bareScreen });
    visits.bare.push(await visit(browser, server.url));
  }
  await publish(server, {});
  const redrawn = await countRedraws(browser, server.url);
  await browser.close();
  await server.close();

  const sum = (taps: Tap[]) => ({
    ms: middle(taps.map(({ ms }) => ms)),
    components: middle(taps.map(({ components }) => components)),
  });
  const summary = (kind: keyof typeof visits) => ({
    first: sum(visits[kind].map(([first]) => first!)),
    later: sum(visits[kind].flatMap(([, ...later]) => later)),
  });
  console.log(JSON.stringify({ page: summary('page'), bare: summary('bare'), redrawn }));
}

main().catch((error) => {
  console.error(error);
  // The browser and the server are still open, and would keep this program running.
  process.exit(1);
});
