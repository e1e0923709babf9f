import { type Browser, chromium } from 'playwright-core';

import { createStoreServer } from '../../store-server/createStoreServer';
import { middle, openPhone } from './phone';

/** How long a page takes to its first product on a phone with a slow processor, what it draws and what it asks for until then. */

const [rounds, ...folders] = process.argv.slice(2);
const price = '$\u00a0';

interface Opening {
  ms: number;
  components: number;
  requests: string[];
}

async function open(browser: Browser, url: string): Promise<Opening> {
  const page = await openPhone(browser);
  const requests: string[] = [];
  let isOpen = false;
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    // What is reported to outside services goes to the local store here.
    if (isOpen || pathname.startsWith('/_store/')) return;
    if (['fetch', 'xhr'].includes(request.resourceType())) {
      const field = /\b(\w+)\s*(?:\([^{}]*\))?\s*@context/.exec(request.postData() ?? '')?.[1];
      requests.push(field ? `${pathname} ${field}` : pathname);
    }
  });
  await page.addInitScript((sign) => {
    const firstProduct = new Promise((resolve) =>
      new MutationObserver((changes, observer) => {
        const hasPrice = changes.some(({ addedNodes }) =>
          [...addedNodes].some((node) => node.textContent?.includes(sign)),
        );
        if (!hasPrice) return;
        observer.disconnect();
        const { first, again } = (window as any).drawn;
        requestAnimationFrame(() => resolve({ ms: performance.now(), components: first + again }));
      }).observe(document, { childList: true, subtree: true }),
    );
    Object.assign(window, { firstProduct });
  }, price);

  await page.goto(url, { waitUntil: 'commit' });
  // A promise: looking at each frame whether it has come makes the page draw them all.
  const first = await page.waitForFunction(() => (window as any).firstProduct, undefined, {
    timeout: 30_000,
  });
  isOpen = true;
  const { ms, components } = await first.jsonValue();
  await page.context().close();
  return { ms, components, requests };
}

async function main() {
  const servers = await Promise.all(
    folders.map((appFolder) => createStoreServer({ port: 0, appFolder })),
  );
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const openings = servers.map((): Opening[] => []);
  for (let round = 0; round < Number(rounds); round++) {
    for (const [index, { url }] of servers.entries()) {
      openings[index]!.push(await open(browser, `${url}/home`));
    }
  }
  await browser.close();
  await Promise.all(servers.map((server) => server.close()));
  const results = openings.map((each) => ({
    ms: middle(each.map(({ ms }) => ms)),
    components: middle(each.map(({ components }) => components)),
    requests: each[0]!.requests,
  }));
  console.log(JSON.stringify(results));
}

main().catch((error) => {
  console.error(error);
  // The browser and the servers are still open.
  process.exit(1);
});
