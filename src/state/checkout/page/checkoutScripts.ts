import { codeOf } from '@/framework/utilities/codeOf';

import { setCookies, type PageCookies } from './handOverSession';
import type { PageParts } from './PageParts';
import { onStorePages } from './webStore';

/** Sets the customer's cookies anew on every page of the web store, before its content. */
export const generateCookiesScript = (cookies: PageCookies): string =>
  onStorePages(setCookies(...Object.values(cookies)));

/** Keeps what the web store draws around the checkout hidden, however often the page draws it. */
export const generateStylesScript = (): string => onStorePages(`(${hideSurroundings})();`);

/** Takes parts out of the page, and has the customer change their data in the app. */
export const generateDOMScript = ({ elements = [], classes = [] }: PageParts = {}): string =>
  onStorePages(`(${adapt})(${codeOf({ elements, classes })});`);

// Texts, since the app's own functions are bytecode in a release.
const hideSurroundings = `() => {
  const named = (name) => document.getElementsByClassName(name);
  const hide = (element) => {
    if (element && element.style.display !== 'none') element.style.display = 'none';
  };
  /** Replaces all inline styles of an element. */
  const restyle = (element, style) => {
    if (element && element.style.cssText !== style) element.style.cssText = style;
  };

  setInterval(() => {
    hide(named('header_checkout')[0]);
    hide(named('header_checkout-image')[0]);
    restyle(named('footer-container')[0], 'display: none;');
    hide(named('header_checkout-vrumo')[0]);
    for (const picker of named('vtex-omnishipping-1-x-datePopper')) {
      restyle(picker, '--yClickPosition: 50%;');
    }
    restyle(named('signup-step-container')[0], 'display: none;');
    restyle(document.getElementById('container_logout'), 'display: none;');
    hide(document.getElementById('volverVrumo'));
  }, 1);
}`;

const adapt = `({ elements, classes }) => {
  const remove = (element) => element && element.remove();
  for (const name of classes) remove(document.getElementsByClassName(name)[0]);
  for (const id of elements) remove(document.getElementById(id));

  setInterval(() => {
    const edit = document.getElementById('edit-profile-data');
    if (!edit) return;
    if (edit.style.display !== 'none') edit.style.display = 'none';
    if (document.getElementById('app-go-profile-nrv')) return;
    const button = document.createElement('div');
    button.id = 'app-go-profile-nrv';
    button.className = 'link-box-edit btn btn-small';
    button.setAttribute('role', 'button');
    button.setAttribute('aria-label', 'Editar mis datos');
    button.appendChild(document.createElement('i')).className = 'icon-edit';
    button.onclick = () => window.ReactNativeWebView.postMessage('/my-account/customer');
    edit.after(button);
  }, 1);
}`;
