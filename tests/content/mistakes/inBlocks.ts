/*
 * Walks through every block and checks that the names in it exist: components, sheets, icons,
 * hooks and links. What a text has to name is decided by the key it stands under, wherever that is
 * in the block. Mistakes go to `report` with their full place, and none stops the walk.
 */
import { createLinking } from '@/framework/navigation/createLinking';

import type { Content, Report } from './types';
import { walk } from './walk';

/** Keys whose texts name something, wherever in a block they stand. */
const sheetKeys = ['style', 'styles', 'stylesProductList'];
const iconKeys = ['iconNameLeft', 'iconNameRight', 'iconName'];
/** The names that text fields have for icons of their own. */
const fieldIcons = ['email', 'lock'];
/** Values of `route` that are no links: they say what an e-mail address is asked for. */
const emailRoutes = ['register', 'cartSummary'];
const hookKeys = ['context', 'contextDetail', 'contextSendOTP', 'contextCancel'];
const linkKeys = [
  'href',
  'link',
  'redirecTo',
  'redirectionUrl',
  'continueUrl',
  'signupUrl',
  'guestUrl',
  'route',
];

export function findInBlocks(content: Content, report: Report) {
  const { blocks, rawHooks, sharedComponents, styles, routes } = content;
  const hooks = rawHooks.hooks.map(({ name }) => name);
  const linking = createLinking(routes);

  for (const [key, block] of Object.entries(blocks)) {
    // Hooks listed in `everywhere` count as imported by each block, but only the block's own list
    // is checked for names that don't exist.
    const imported = [...(block.importContext ?? []), ...(rawHooks.everywhere ?? [])];
    for (const [index, name] of (block.importContext ?? []).entries()) {
      if (!hooks.includes(name)) {
        report(['blocks', key, 'importContext', index], `there is no hook "${name}"`);
      }
    }

    walk(block, (value, keys) => {
      const place = ['blocks', key, ...keys];
      if (!isJson(value)) report(place, `JSON can't hold it: ${String(value)}`);
      if (typeof value !== 'string' || !value) return;
      // In an array the last key is an index, so texts there match none of the lists below.
      const name = String(keys.at(-1));
      if (name === 'componentName' && !(value in sharedComponents.ui)) {
        report(place, `there is no component "${value}"`);
      }
      // A block says 'card' where the sheets have the key 'styles.card'.
      if (sheetKeys.includes(name) && !(`styles.${value}` in styles)) {
        report(place, `there is no sheet "${value}"`);
      }
      if (
        iconKeys.includes(name) &&
        !(value in sharedComponents.icons) &&
        !fieldIcons.includes(value)
      ) {
        report(place, `there is no icon "${value}"`);
      }
      if (hookKeys.includes(name) && !imported.includes(value)) {
        report(place, `the block doesn't import "${value}"`);
      }
      if (
        linkKeys.includes(name) &&
        !emailRoutes.includes(value) &&
        !linking.getStateFromPath(`/${value.replace(/^\//, '')}`)
      ) {
        report(place, `no route takes the link "${value}"`);
      }
    });
  }
}

/**
 * `NaN`, `Infinity`, `undefined`, functions and objects of a class, such as a `Date`, are turned
 * down. Arrays and plain objects pass here whatever they hold.
 */
const isJson = (value: unknown) =>
  value === null ||
  ['string', 'boolean'].includes(typeof value) ||
  Number.isFinite(value) ||
  Array.isArray(value) ||
  (typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype);
