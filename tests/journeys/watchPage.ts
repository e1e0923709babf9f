import assert from 'node:assert/strict';

import type { BrowserContext, Locator, Page, Request } from 'playwright-core';

import { changedCart, longestTurn } from '../../src/device/http/cartTurns';
import { eventually } from './eventually';

/** What a page notes down of itself. */
interface Notes {
  /** What it told its customer, in the words that a screen reader gets. */
  told: string[];
  /** When it last looked different. */
  changed: number;
}

/** The requests whose answers each page still waits for, and when they left. */
const underWay = new WeakMap<Page, Map<Request, number>>();

const cartChangedBy = (request: Request) =>
  changedCart(request.url(), { method: request.method(), body: request.postData() ?? '' });

/** What is wrong when a request changes a cart that another one is changing: on the real platform one undoes the other. */
function overlap(request: Request, others: Map<Request, number>): Error | undefined {
  const orderFormId = cartChangedBy(request);
  if (!orderFormId) return undefined;
  // Half of its time, as a busy machine may tell of a request seconds after it left.
  const isUnderWay = ([other, leftAt]: [Request, number]) =>
    !other.existingResponse() && Date.now() < leftAt + longestTurn / 2;
  const last = [...others]
    .filter(isUnderWay)
    .find(([other]) => cartChangedBy(other) === orderFormId);
  if (!last) return undefined;
  const names = [last[0], request].map((each) => `${each.url()} ${each.postData() ?? ''}`);
  return new Error(`Two changes of one cart at the same time:\n${names.join('\n')}`);
}

/** The invitation that opens on the home of the main store for every guest. */
const invitationOn = (page: Page) =>
  page.getByRole('dialog', { name: '¿Quieres recomendaciones a tu medida?' });

/** The tip that opens on the first home of every customer who is signed in. */
const tipOn = (page: Page) => page.getByRole('dialog', { name: /^La tienda (Vrumo|Norvanta)$/ });

/** For a journey that looks at the invitation itself. On all others it is closed wherever it stands in the way. */
export async function leaveInvitation(page: Page): Promise<Locator> {
  const invitation = invitationOn(page);
  await page.removeLocatorHandler(invitation);
  return invitation;
}

/**
 * Has all pages of a phone note down what `hear` and `settle` need to know. `fail` is told what no page may do, whatever
 * it shows.
 */
export async function watchPages(
  context: BrowserContext,
  fail: (error: Error) => void,
): Promise<void> {
  context.on('weberror', (event) => fail(event.error()));
  context.on('page', (page) => {
    const requests = new Map<Request, number>();
    underWay.set(page, requests);
    page.on('request', (request) => {
      const fault = overlap(request, requests);
      if (fault) fail(fault);
      requests.set(request, Date.now());
    });
    page.on('requestfinished', (request) => requests.delete(request));
    page.on('requestfailed', (request) => requests.delete(request));
    for (const dialog of [invitationOn(page), tipOn(page)]) {
      // Presses a corner of the background, because the tip lies over its middle.
      const position = { x: 4, y: 4 };
      const close = () => dialog.getByRole('button', { name: 'Cerrar' }).last().click({ position });
      page.addLocatorHandler(dialog, close).catch(() => {});
    }
  });
  await context.addInitScript(() => {
    const notes: Notes = { told: [], changed: performance.now() };
    const lastWords = new WeakMap<Element, string>();
    const notices = '[aria-live], [role=alert], [role=dialog], [role=progressbar]';
    new MutationObserver(() => {
      notes.changed = performance.now();
      for (const notice of document.querySelectorAll(notices)) {
        const words = `${notice.ariaLabel ?? ''} ${notice.textContent}`;
        // A dialog speaks when it opens; what changes in it later is no second one.
        const isKnown = notice.role === 'dialog' && lastWords.has(notice);
        if (!isKnown && lastWords.get(notice) !== words) notes.told.push(words);
        lastWords.set(notice, words);
      }
    }).observe(document, { subtree: true, childList: true, characterData: true, attributes: true });
    Object.assign(window, { notes });
  });
}

/**
 * Waits until the page has told its customer this, once for each time that it does. Pages note all notices down, so
 * even one that is shown for less than a second isn't missed.
 */
export async function hear(page: Page, words: string): Promise<void> {
  await page.waitForFunction(
    (expected) => {
      const { told } = (window as unknown as { notes: Notes }).notes;
      const at = told.findIndex((each) => each.includes(expected));
      told.splice(0, at + 1);
      return at >= 0;
    },
    words,
    { polling: 100 },
  );
}

/** Waits until the app has started, has what it asked for, and changes no more. */
export async function settle(page: Page): Promise<void> {
  const splash = page.getByRole('progressbar', { name: 'Cargando la tienda' });
  await eventually(async () => {
    // Has an invitation closed if there is one: only waiting for an element does that, and no mere look.
    await page.locator('body').waitFor();
    const requests = [...underWay.get(page)!.keys()].map((request) => request.url());
    assert.deepEqual(requests, [], `${page.url()} waits for answers`);
    assert.ok(!(await splash.isVisible()), `${page.url()} still starts`);
    // The last question: it may have started only while the others were answered.
    assert.ok(await page.evaluate(isStill), `${page.url()} still changes`);
  });
}

export async function settledPicture(page: Page): Promise<Buffer> {
  await settle(page);
  return page.screenshot({ animations: 'disabled' });
}

/** Whether a page and those in its frames have had time to change, and didn't. */
async function isStill(): Promise<boolean> {
  // A busy page may have an answer and not have drawn it yet. It only knows that it is idle after a frame. Now and then
  // a browser tells a page at rest of neither, so timers go on.
  const late = 10_000;
  await new Promise((drawn) => {
    requestAnimationFrame(drawn);
    setTimeout(drawn, late);
  });
  await new Promise((idle) => requestIdleCallback(idle, { timeout: late }));
  return [window, ...Array.from(window.frames as unknown as ArrayLike<Window>)].every((each) => {
    const { changed } = (each as unknown as { notes: Notes }).notes;
    return (
      each.document.readyState === 'complete' &&
      // A long page draws its lower part a second after its beginning.
      each.performance.now() - changed > 2000 &&
      each.document.fonts.status === 'loaded' &&
      // Browsers don't load pictures that are out of sight.
      Array.from(each.document.images).every((image) => {
        const { left, top, right, bottom } = image.getBoundingClientRect();
        const isSeen = right > 0 && bottom > 0 && left < innerWidth && top < innerHeight;
        return image.complete || !isSeen;
      })
    );
  });
}
