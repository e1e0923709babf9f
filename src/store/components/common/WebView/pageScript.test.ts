/*
 * Runs the text that pageScript returns inside a jsdom window and checks what it does to the
 * document. Each test opens a page, which evaluates the script at once, then adds markup and reads
 * styles, links and posted messages. The script's observer answers a change asynchronously, so the
 * addition has to be awaited before its effect is read.
 */
import { JSDOM } from 'jsdom';

import { settings } from '@/device/settings';

import { pageScript, type PageScriptOptions } from './pageScript';

const suppliersPage = `${settings.NORVANTA_WEB_STORE}/comunicacion-a-proveedores`;

/** A page with the script running, and what that posted. */
function open(html: string, options: Partial<PageScriptOptions>) {
  // With this setting eval works from outside, while script tags in the markup stay inert.
  const page = new JSDOM(html, { runScripts: 'outside-only' }).window;
  const posted: string[] = [];
  // The observer posts through this object on each change and would throw without it.
  page.ReactNativeWebView = { postMessage: (text: string) => posted.push(text) };
  const alert = (page.alert = jest.fn());
  page.eval(pageScript({ uri: 'https://shop.example/terminos', selector: [], ...options }));

  const find = (selector: string) => page.document.querySelector(selector)!;
  return {
    posted,
    alert,
    canFollow: (selector: string) => find(selector).hasAttribute('href'),
    isShown: (selector: string) => page.getComputedStyle(find(selector)).display !== 'none',
    /** The script has seen the change when this resolves. */
    add: async (more: string) => {
      page.document.body.insertAdjacentHTML('beforeend', more);
      // Observers are called in a microtask, so a timer fires only after they have run.
      await new Promise((resolve) => setTimeout(resolve));
    },
  };
}

test('what surrounds the text is hidden at once and whenever the page adds it; a change is told', async () => {
  const page = open('<header></header><main></main>', { selector: ['header', '.footer'] });
  expect(page.isShown('header')).toBe(false);
  // The first tidying runs outside the observer and therefore posts nothing.
  expect(page.posted).toEqual([]);

  // An inline important style would beat a stylesheet rule; the script overwrites the element's
  // own property instead.
  await page.add('<p class="footer" style="display: block !important"></p>');
  expect(page.isShown('.footer')).toBe(false);
  expect(page.isShown('main')).toBe(true);
  // One message only: hiding changes an attribute, and the observer watches child nodes, so it
  // doesn't set itself off.
  expect(page.posted).toEqual(['done']);
});

test('selectors that are none, or code, cost no more than themselves', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  // The first two can't be parsed as selectors and are dropped; the third is valid, and its quotes
  // must survive being written into the script.
  const selector = ["');alert(1);('", '</script><script>alert(1)</script>', "[title='a']"];
  const page = open('<p title="a"></p>', { selector });
  await page.add('<p></p>');
  expect(page.isShown('[title]')).toBe(false);
  expect(page.posted).toEqual(['done']);
  expect(page.alert).not.toHaveBeenCalled();
  error.mockRestore();
});

test.each([
  ['hides the second column of legal links', 2, false],
  ['goes on working when there is only one', 1, true],
])('on the page for suppliers it %s', async (_, columns, isLastShown) => {
  const column = '<p class="vtex-flex-layout-0-x-flexCol--conoce-mas-informacion-legal"></p>';
  const page = open(`<a href="/inicio"></a>${column.repeat(columns)}`, { uri: suppliersPage });
  // With one column both selectors find the same element, which stays shown because slice(1, 2) of
  // one item is empty.
  expect([page.isShown('p'), page.isShown('p:last-child')]).toEqual([true, isLastShown]);
  expect(page.canFollow('a')).toBe(false);
  await page.add('<p></p>');
  expect(page.posted).toEqual(['done']);
});

test.each([
  ['can be followed', false],
  ["can't either when that is asked for", true],
])("links of the page can't be followed; later ones %s", async (_, stopsLaterLinks) => {
  const page = open('<a id="old" href="/inicio"></a>', { stopsLaterLinks });
  await page.add('<a id="new" href="/ofertas"></a>');
  expect([page.canFollow('#old'), page.canFollow('#new')]).toEqual([false, !stopsLaterLinks]);
});
