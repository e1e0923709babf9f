import { codeOf } from '@/framework/utilities/codeOf';

import { setCookies, type PageCookies } from './handOverSession';
import type { PageParts } from './PageParts';
import { onStorePages } from './webStore';

/**
 * Removes from an account page of the web store all but what the customer came for, such as their cards. It runs before
 * each page's content and after it.
 */
export function generateScript(
  cookies: PageCookies,
  { elements = [], classes = [] }: PageParts = {},
): string {
  return onStorePages(
    `${setCookies(...Object.values(cookies))}\n(${clearSurroundings})(${codeOf({ elements, classes })});`,
  );
}

// A text, since the app's own functions are bytecode in a release.
const clearSurroundings = `({ elements, classes }) => {
  const first = (name) => document.getElementsByClassName(name)[0];
  const remove = (element) => element && element.remove();
  for (const id of elements) remove(document.getElementById(id));
  for (const name of classes) remove(first(name));

  const surroundings = [
    'vtex-sticky-layout-0-x-container',
    'vtex-pageHeader-link__container',
    'norvanta-kovrin-0-x-helpButton',
    'vtex-store-footer-2-x-footerLayout',
  ];
  for (const name of surroundings) {
    const timer = setInterval(() => {
      const element = first(name);
      if (!element) return;
      element.remove();
      clearInterval(timer);
    }, 100);
  }

  const body = '.vtex-account__page-body';
  const rules = [
    [body + '::before, ' + body + '::after', 'display: none', 'content: none', 'position: static', 'padding-top: 0'],
    ['.vtex-account__cards-list', 'position: static', 'padding-top: 0'],
    ['.vtex-my-cards-1-x-paymentsList', 'border-top: 0'],
    ['.vtex-account:first-child', 'margin-top: 0'],
  ];
  const restyle = () => {
    for (const [selector, ...declarations] of rules) {
      const text = declarations.map((declaration) => declaration + ' !important').join('; ');
      const style = document.createElement('style');
      style.textContent = selector + ' { ' + text + ' }';
      document.head.append(style);
    }
  };
  // The script also runs before the page's content, when there is no head yet.
  if (document.head) restyle();
  else setTimeout(restyle, 100);

  const benefits = 'vtex-fidelizacion-container';
  const container = document.querySelector([benefits, '.' + benefits, '#' + benefits].join());
  if (container) container.style.paddingBottom = '40px';

  // The page draws this link again and again.
  setInterval(() => remove(document.querySelector('.vtex-pageHeader-link__container.mb3')), 50);
}`;
