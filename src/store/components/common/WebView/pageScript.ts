import { settings } from '@/device/settings';
import { codeOf } from '@/framework/utilities/codeOf';

export interface PageScriptOptions {
  /** The address of the page. */
  uri: string;
  /** Selectors of what is hidden, now and whenever the page adds it. One that can't be read is left out. */
  selector: string[];
  /** Whether links that the page adds later can't be followed either. */
  stopsLaterLinks?: boolean;
  /** Whether the page is as wide as its place and stays so: some phones enlarge it when one types in it. */
  keepsWidth?: boolean;
}

const suppliersPage = `${settings.NORVANTA_WEB_STORE}/comunicacion-a-proveedores`;
/** On the suppliers' page the first of these columns holds the text, and the second is hidden. */
const legalColumn = '.vtex-flex-layout-0-x-flexCol--conoce-mas-informacion-legal';

/** The script that leaves a page only its text, with links that lead nowhere. It posts "done" after each change. */
export function pageScript({ uri, ...options }: PageScriptOptions): string {
  const secondOf = uri === suppliersPage ? legalColumn : undefined;
  return `(${tidyPage})(${codeOf({ ...options, secondOf })});true;`;
}

// A text, since the app's own functions are bytecode in a release.
const tidyPage = `({ selector, secondOf, stopsLaterLinks, keepsWidth }) => {
  const readable = selector.filter((one) => {
    try {
      document.querySelector(one);
      return true;
    } catch (error) {
      console.error('Error in injected script:', error);
      return false;
    }
  });
  const all = (one) => Array.from(document.querySelectorAll(one));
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
  if (keepsWidth) {
    const viewport = document.createElement('meta');
    viewport.name = 'viewport';
    viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no';
    document.head.append(viewport);
  }
}`;
