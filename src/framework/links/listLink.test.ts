import { listLink } from './listLink';

const despensa = 'plp-search/supermercado/despensa';
const collection = 'plp-search/?collection=13361';

test.each([
  [despensa, 'Despensa', false, `/${despensa}`],
  [despensa, 'Despensa', true, `/vrumo/${despensa}`],
  [collection, 'Super ofertas', false, `/${collection}&name=Super%20ofertas`],
  [collection, 'H&M al 50 %', true, `/vrumo/${collection}&name=H%26M%20al%2050%20%25`],
  [collection, undefined, false, `/${collection}`],
])('%s, named %s', (link, name, isExpress, path) => {
  expect(listLink(link, name, isExpress)).toBe(path);
  if (path.includes('name='))
    expect(new URLSearchParams(path.split('?')[1]).get('name')).toBe(name);
});
