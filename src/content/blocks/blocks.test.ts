/*
 * Checks the content blocks as a whole, not screen by screen: the first and last tests turn them
 * into JSON and search the text for pictures and links, so new content is covered without touching
 * the tests.
 */
import { findFocusedRoute } from '@react-navigation/native';

import { listLink } from '@/framework/links/listLink';
import { createLinking } from '@/framework/navigation/createLinking';
import { hasContent } from '@/framework/screens/hasContent';

import { drawPicture } from '../../../store-server/catalog/drawPicture';
import { routes } from '../routes';
import { sharedComponents } from '../sharedComponents';
import blocks from '.';

test('the local store has every picture that the screens show', () => {
  const links = JSON.stringify(blocks).matchAll(/\/_pictures\/([^"]+)\.svg"/g);
  const names = [...links].map(([, name]) => name!);
  // Without one name that must be there, a pattern that finds nothing would pass the next check.
  expect(names).toContain('campana-despensa');
  expect(names.filter((name) => !drawPicture(name))).toEqual([]);
});

test('each screen has more than what stands around its content', () => {
  const screens = Object.entries(blocks);
  const empty = screens.filter(([, { children }]) => !hasContent(children, sharedComponents));
  expect(empty.map(([name]) => name)).toEqual([]);
});

test('each form of link that the screens hold opens what it names, in both stores', () => {
  const { getStateFromPath } = createLinking(routes);
  const opens = (link: string, isExpress: boolean) => {
    const state = getStateFromPath(listLink(link, 'Título', isExpress))!;
    const { name, params = {} } = findFocusedRoute(state)!;
    // Parameters left undefined are dropped, so the result names just those that the link filled.
    const given = Object.entries(params).filter(([, value]) => value !== undefined);
    return [name, ...given.map(([param]) => param)].join(' ');
  };
  // A link has to open its JSON string, and one with a '{' placeholder is left out.
  const links = JSON.stringify(blocks).match(/(?<=")(plp-search|product)\/[^"{]*(?=")/g)!;
  const opened = links.map((link) => {
    // Parts of two or more characters become '…', so 'product/arroz/p' turns into 'product/…/p'.
    const form = link.replace(/(?<=[/=])[^/?=]{2,}/g, '…');
    return [form, [opens(link, false), opens(link, true)]];
  });
  expect(Object.fromEntries(opened)).toEqual({
    'plp-search/…': ['plp-search department', 'plp-search-vrumo department'],
    'plp-search/…/…': ['plp-search department category', 'plp-search-vrumo department category'],
    'plp-search/…/…/…': [
      'plp-search department category subCategory',
      'plp-search-vrumo department category subCategory',
    ],
    'plp-search/?collection=…': ['plp-search collection name', 'plp-search-vrumo collection name'],
    'product/…/p': ['product slug', 'product slug'],
  });
});
