import { findTarget } from './target';

const collection = 'plp-search/?collection=28831';

test.each<[link: string, typeLink: string | undefined, main: string, express?: string]>([
  [collection, undefined, `/${collection}`, `/vrumo/${collection}`],
  ['?collection=28831', 'plp-search/', collection, `/vrumo/${collection}`],
  ['arroz-500-g', 'product', '/product/arroz-500-g/p'],
  ['arroz-500-g/p', 'product', '/product/arroz-500-g/p'],
  // The express store has no pages of products of its own.
  ['product/arroz-500-g/p', undefined, '/product/arroz-500-g/p'],
  ['https://example.co/app', undefined, 'https://example.co/app'],
  ['market://details?id=co.example', undefined, 'market://details?id=co.example'],
  ['my-promotions', 'page', '/my-promotions', '/vrumo/my-promotions'],
])('%s of the type %s leads to %s', (link, typeLink, main, express = main) => {
  expect(findTarget(link, typeLink)?.address).toBe(main);
  expect(findTarget(link, typeLink, true)?.address).toBe(express);
});
