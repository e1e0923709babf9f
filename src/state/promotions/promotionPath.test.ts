import { settings } from '@/device/settings';

import { promotionPath } from './promotionPath';

const store = settings.NORVANTA_WEB_STORE;
const lead = (categoria?: string) =>
  promotionPath([
    { id: 1, nombre_categoria: 'Café', copy: '', categoria },
    { id: 2, nombre_categoria: 'Pan', copy: '', categoria: `${store}/pan/p` },
  ]);

test.each([
  [`${store}/13361?map=productClusterIds`, '/plp-search?collection=13361'],
  [`${store}/busca?fq=productClusterIds:15678&O=2`, '/plp-search?collection=15678'],
  ['productClusterIds=15678', '/plp-search?collection=15678'],
  [`${store}/televisores-4k/13361?map=c,productClusterIds`, '/plp-search?collection=13361'],
  [`${store}/busca?PS=50&fq=productClusterIds%3A15678`, '/plp-search?collection=15678'],
  [`${store}/cafe-molido-500-g/p`, '/product/cafe-molido-500-g/p'],
  [`${store}/cafe-molido-500-g/p?skuId=7`, '/product/cafe-molido-500-g/p?skuId=7'],
  [`${store}/beneficios`, undefined],
  [`${store}/productClusterIds`, undefined],
  ['https://otra.example/cafe/p', undefined],
  ['', undefined],
  [undefined, undefined],
])('the address %s leads to %s', (address, path) => expect(lead(address)).toBe(path));

test('without products there is nowhere to go', () => expect(promotionPath([])).toBeUndefined());
