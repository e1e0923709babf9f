import { JSDOM } from 'jsdom';

import { pageScript, type PageScriptOptions } from './pageScript';

/** A page of its own for each test, with the script running and what it posted. */
function open(html: string, options: PageScriptOptions) {
  const page = new JSDOM(html, { runScripts: 'outside-only' }).window;
  const posted: string[] = [];
  page.ReactNativeWebView = { postMessage: (text: string) => posted.push(text) };
  const alert = (page.alert = jest.fn());
  page.eval(pageScript(options));

  const find = (selector: string) => page.document.querySelector(selector)!;
  return {
    posted,
    alert,
    find,
    isShown: (selector: string) => page.getComputedStyle(find(selector)).display !== 'none',
    /** The script has seen the change when this resolves. */
    add: async (more: string) => {
      page.document.body.insertAdjacentHTML('beforeend', more);
      await new Promise((resolve) => setTimeout(resolve));
    },
  };
}

test('what surrounds the text is hidden at once and whenever the page adds it, and told after a change', async () => {
  const page = open('<header>Norvanta</header><main>Texto</main>', {
    selectors: ['header', '.footer'],
  });
  expect(page.isShown('header')).toBe(false);
  expect(page.posted).toEqual([]);

  await page.add('<p class="footer" style="display: block !important">Pie</p>');
  expect(page.isShown('.footer')).toBe(false);
  expect(page.isShown('main')).toBe(true);
  expect(page.posted).toEqual(['done']);
});

test('selectors that are no selectors, or code, cost no more than themselves', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const selectors = [
    "');alert(1);('",
    '</script><script>alert(1)</script>',
    "[title='a']",
    'header',
  ];
  const page = open('<header>Norvanta</header><p title="a">Aviso</p>', { selectors });
  await page.add('<p>Más</p>');
  expect([page.isShown('header'), page.isShown('[title]')]).toEqual([false, false]);
  expect(page.posted).toEqual(['done']);
  expect(page.alert).not.toHaveBeenCalled();
  error.mockRestore();
});

test.each([
  ['the second of two', '<p class="a" id="first"></p><p class="a" id="second"></p>', false],
  ['none when there is one', '<p class="a" id="first"></p><p id="second"></p>', true],
])('of some elements it hides %s, and goes on working', async (_, html, isSecondShown) => {
  const page = open(`${html}<a href="/inicio">Inicio</a>`, { selectors: [], secondOf: '.a' });
  expect([page.isShown('#first'), page.isShown('#second')]).toEqual([true, isSecondShown]);
  expect(page.find('a').hasAttribute('href')).toBe(false);
  await page.add('<p>Más</p>');
  expect(page.posted).toEqual(['done']);
});

test.each([
  ['can be followed', false],
  ['go nowhere when it is asked to stop them too', true],
])('links go nowhere; later ones %s', async (_, stopsLaterLinks) => {
  const page = open('<a id="old" href="/inicio" target="_blank">Inicio</a>', {
    selectors: [],
    stopsLaterLinks,
  });
  await page.add('<a id="new" href="/ofertas">Ofertas</a>');
  expect(page.find('#old').hasAttribute('href')).toBe(false);
  expect(page.find('#new').hasAttribute('href')).toBe(!stopsLaterLinks);
});
