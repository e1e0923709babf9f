export interface PageScriptOptions {
  /** What is hidden, now and whenever the page adds it. One that can't be read costs no more than itself. */
  selectors: string[];
  /** Of what this one finds, the second is hidden as well. */
  secondOf?: string;
  /** Whether links that the page adds later can't be followed either. */
  stopsLaterLinks?: boolean;
}

/** The script that leaves a page its text alone. It posts "done" after each change of the page. */
export const pageScript = (options: PageScriptOptions) =>
  `(${tidyPage})(${literal(options)});true;`;

/** A value as code, whatever its texts hold. */
const literal = (value: unknown) =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

// A text, since the app's own functions are bytecode in a release.
const tidyPage = `({ selectors, secondOf, stopsLaterLinks }) => {
  const readable = selectors.filter((selector) => {
    try {
      document.querySelector(selector);
      return true;
    } catch (error) {
      console.error('Error in injected script:', error);
      return false;
    }
  });
  const all = (selector) => Array.from(document.querySelectorAll(selector));
  const hide = (element) => element.style.setProperty('display', 'none', 'important');

  const hideSurroundings = () => {
    readable.flatMap(all).forEach(hide);
    if (secondOf) all(secondOf).slice(1, 2).forEach(hide);
  };
  const stopLinks = () =>
    all('a').forEach((link) => {
      link.removeAttribute('href');
      link.removeAttribute('target');
    });

  new MutationObserver(() => {
    hideSurroundings();
    if (stopsLaterLinks) stopLinks();
    window.ReactNativeWebView.postMessage('done');
  }).observe(document, { childList: true, subtree: true });
  hideSurroundings();
  stopLinks();
}`;
