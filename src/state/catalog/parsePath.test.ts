import { parsePath } from './parsePath';

test.each([
  ['/plp-search/?collection=13361', { searchQuery: '13361' }],
  ['/plp-search/?collection=13361&name=Super%20ofertas', { searchQuery: '13361' }],
  ['/plp-search/?department=Droguería', { searchQuery: 'drogueria' }],
  ['/plp-search/?term=Café molido', { searchQuery: 'cafe molido' }],
  ['/plp-search/?term=H%26M%20100%25&name=x', { searchQuery: 'h&m 100%' }],
  ['/plp-search/?term=100%', { searchQuery: '100%' }],
  ['/plp-search/Supermercado/Frutas y Verduras', id('/supermercado/frutas-y-verduras')],
  ['/plp-search/Supermercado/Ni%C3%B1os?name=x', id('/supermercado/ninos')],
  ['/plp-search/a/b/c/d', id('/a/b/c')],
  ['plp-search/supermercado/despensa', id('/supermercado/despensa')],
  ['/home/plp-search/supermercado', id('/supermercado')],
  ['/plp-search/', null],
  ['/home', undefined],
  [undefined, undefined],
])('%s', (path, placement) => {
  expect(parsePath(path, true)).toEqual(placement);
  expect(parsePath(path, false)).toBeUndefined();
});

function id(id: string) {
  return { category: { id } };
}
