import { listLink, titledLink } from './listLink';

jest.mock('../navigation/linkTo', () => ({
  hasRoute: (path: string) => /^\/(vrumo\/)?plp-search|^\/know-more-qp/.test(path),
}));

const despensa = 'plp-search/supermercado/despensa';
const collection = 'plp-search/?collection=13361';

test.each([
  [listLink, despensa, 'Despensa', false, `/${despensa}`],
  [listLink, despensa, 'Despensa', true, `/vrumo/${despensa}`],
  [listLink, collection, 'Super ofertas', false, `/${collection}&name=Super%20ofertas`],
  [listLink, collection, 'H&M al 50 %', true, `/vrumo/${collection}&name=H%26M%20al%2050%20%25`],
  [listLink, collection, undefined, false, `/${collection}`],
  [listLink, '', 'Envio', true, '/vrumo/'],
  [listLink, 'product/arroz/p', 'Arroz', true, '/product/arroz/p'],
  [titledLink, despensa, 'Para tu olla', false, `/${despensa}?name=Para%20tu%20olla`],
  [titledLink, collection, 'Super ofertas', true, `/vrumo/${collection}&name=Super%20ofertas`],
  [titledLink, `vrumo/${despensa}`, '', true, `/vrumo/${despensa}`],
  [titledLink, despensa, '', false, `/${despensa}`],
  [listLink, '/product/arroz/p', 'Arroz', true, '/product/arroz/p'],
  [listLink, 'know-more-qp', 'Puntos', true, '/know-more-qp'],
  [listLink, null, 'Despensa', false, '/'],
  [titledLink, 5, '', false, '/5'],
])('%p of %s, named %s', (write, link, name, isExpress, path) => {
  expect(write(link, name, isExpress)).toBe(path);
  if (path.includes('name='))
    expect(new URLSearchParams(path.split('?')[1]).get('name')).toBe(name);
});
