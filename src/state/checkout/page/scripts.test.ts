import { JSDOM } from 'jsdom';

import { settings } from '@/device/settings';

import { generateScript } from './accountPageScript';
import { generateCookiesScript, generateDOMScript, generateStylesScript } from './checkoutScripts';
import type { PageCookies } from './handOverSession';

const store = settings.NORVANTA_WEB_STORE;
const bank = 'https://bank.example';

const cookie = (name: string, value: string) => ({ name, value, path: '/' });
const cookies: PageCookies = {
  'checkout.vtex.com': cookie('checkout.vtex.com', '__ofid=7'),
  VtexIdclientAutCookie_norvanta: cookie('VtexIdclientAutCookie_norvanta', ''),
  vtex_session: cookie('vtex_session', 'a"b'),
  vtex_segment: cookie('vtex_segment', 'c'),
};

/** A page with scripts running, and what these posted. */
function open(url: string, html: string, ...scripts: string[]) {
  const page = new JSDOM(html, { url, runScripts: 'outside-only' }).window;
  const posted: string[] = [];
  page.ReactNativeWebView = { postMessage: (text: string) => posted.push(text) };
  for (const script of scripts) expect(page.eval(script)).toBe(true);
  const { document } = page;
  return {
    posted,
    document,
    all: (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)],
    pass: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms)),
    close: () => page.close(),
  };
}

const checkoutPage = `
  <header class="header_checkout"></header><header class="header_checkout"></header>
  <p class="footer-container" style="color: red"></p>
  <p class="vtex-omnishipping-1-x-datePopper" style="top: 9px"></p>
  <p id="volverVrumo"></p><p id="old"></p><p class="old"></p><p class="old"></p>
  <button id="edit-profile-data"></button>`;
const parts = { elements: ['old', "'); alert(1); ('"], classes: ['old', '</script>'] };
const checkoutScripts = [
  generateCookiesScript(cookies),
  `${generateStylesScript()}\n${generateDOMScript(parts)}`,
];

test('the checkout knows the customer, and looks like a part of the app', async () => {
  const page = open(`${store}/checkout/#/shipping`, checkoutPage, ...checkoutScripts);
  await page.pass(20);
  expect(page.document.cookie).toBe(
    'checkout.vtex.com=__ofid=7; VtexIdclientAutCookie_norvanta=; vtex_session=a"b; vtex_segment=c',
  );
  const looks = (selector: string) => page.all(selector).map(({ style }) => style.cssText);
  expect(looks('.header_checkout, .footer-container, #volverVrumo, #edit-profile-data')).toEqual([
    'display: none;',
    '',
    'display: none;',
    'display: none;',
    'display: none;',
  ]);
  expect(looks('.vtex-omnishipping-1-x-datePopper')).toEqual(['--yClickPosition: 50%;']);
  expect(page.all('#old, .old')).toHaveLength(1);

  const buttons = page.all('#edit-profile-data + #app-go-profile-nrv.link-box-edit > i.icon-edit');
  expect(buttons).toHaveLength(1);
  buttons[0]!.click();
  expect(page.posted).toEqual(['/my-account/customer']);
  page.close();
});

test('saved cards stand alone, whenever the page draws something around them', async () => {
  const link = '<a class="vtex-pageHeader-link__container mb3"></a>';
  const script = generateScript(cookies, parts);
  const page = open(`${store}/account#/cards`, `<p id="old"></p>${link}`, script, script);
  expect(page.document.cookie).toContain('vtex_session=a"b');
  await page.pass(150);
  page.document.body.innerHTML += `${link}<p class="norvanta-kovrin-0-x-helpButton"></p>`;
  await page.pass(250);
  expect(page.document.body.children).toHaveLength(0);
  expect(page.document.head.textContent).toContain(
    '.vtex-account:first-child { margin-top: 0 !important }',
  );
  page.close();
});

test.each([
  '<vtex-fidelizacion-container>',
  '<p class="vtex-fidelizacion-container">',
  '<p id="vtex-fidelizacion-container">',
])('there is room below what members use their points on: %s', (html) => {
  const page = open(`${store}/beneficios`, html, generateScript(cookies));
  expect(page.all('body > *')[0]!.style.paddingBottom).toBe('40px');
  page.close();
});

test.each([
  ['of a bank', bank],
  ['on the same machine as the store', `${new URL(store).protocol}//localhost:81`],
  ['of the same host over another protocol', store.replace('http:', 'https:')],
])("a page %s stays as it is, and isn't told anything", async (_, url) => {
  const page = open(`${url}/checkout/`, checkoutPage, ...checkoutScripts, generateScript(cookies));
  await page.pass(150);
  expect(page.document.cookie).toBe('');
  expect(page.document.head.innerHTML + page.document.body.innerHTML).toBe(
    new JSDOM(checkoutPage).window.document.body.innerHTML,
  );
  page.close();
});
