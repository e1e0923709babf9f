import { handleRouteRedirect } from './handleRouteRedirect';
import { parseDeepLink } from './parseDeepLink';

jest.mock('@/device/settings', () => ({
  settings: { NORVANTA_SHORT_LINK_HOST: 'go.norvanta.example' },
}));

const app = 'movil.norvanta.domicilios://';

test.each([
  [`${app}product/leche-entera/p`, ['slug=leche-entera'], '/product/leche-entera/p'],
  [`${app}product/x/p?collection=9`, ['slug=x'], '/product/x/p'],
  [`${app}plp-search/lacteos/leches`, ['category=lacteos/leches'], '/plp-search/lacteos/leches'],
  [`${app}plp-search/lacteos?collection=123`, ['collection=123'], '/plp-search?collection=123'],
  [`${app}?collectionId=7`, ['collectionId=7'], '/plp-search?collection=7'],
  [`${app}?slug=a=b`, ['slug=a=b'], '/product/a/p'],
  // Only the first part counts, and this one leads nowhere.
  [`${app}home?categoryId=5&slug=y`, ['categoryId=5', 'slug=y'], undefined],
  // The host of a web address stays before its path.
  ['https://tienda.example/product/x/p', [], undefined],
  ['https://go.norvanta.example/a?slug=x', [], undefined],
  [`${app}?toString=1`, [], undefined],
  [undefined, [], undefined],
])('%s', (url, params, path) => {
  const linkTo = jest.fn();
  expect(parseDeepLink(url)).toEqual(params);
  handleRouteRedirect(params, linkTo);
  expect(linkTo.mock.calls).toEqual(path ? [[path]] : []);
});
