/*
 * Describes one customer with a cart, a list, an address and flags, built on products from the
 * store server's own catalog. The products are looked up once, when the module loads, so the cart,
 * the list and the flags name the same SKUs.
 */
import type { CustomFlag } from '@/state/machines/cmsManager/types';

import { buildCatalog } from '../../../store-server/catalog/buildCatalog';

const catalog = buildCatalog(1);

function good(name: string) {
  // Takes the first product whose name starts so, and its first SKU. A name that the catalog lacks
  // throws during the import, before any test runs.
  const { slug, skus } = catalog.products.find((product) => product.name.startsWith(name))!;
  return { slug, skuId: skus[0]!.id };
}

export const television = good('Televisor LED 32 pulgadas');
export const jacket = good('Chaqueta impermeable');
/** The products in her cart and in her list. */
export const goods = [
  ...['Arroz', 'Papaya', 'Galletas de soda', 'Termo de acero', 'Cafetera italiana'].map(good),
  television,
  jacket,
  good('Lavadora digital'),
];

export const eva = {
  email: 'eva@example.co',
  password: 'Papaya-43',
  firstName: 'Eva',
  isMember: true,
  employeeCode: '40123',
  document: '1032456789',
  documentType: 'cedulaCOL',
  orders: 20,
  lists: { Mercado: goods.map(({ skuId }) => skuId), Casa: [] },
  addresses: [{ city: 'Cali', state: 'Valle Del Cauca', street: 'Calle 8 # 9-10' }],
};

/** Flags on some of the products in lists. */
export const customFlags: CustomFlag[] = ['top-left', 'top-rigth', 'bottom-left'].map(
  (position) => ({
    id: goods[0]!.skuId,
    type: 'skus',
    imgUrl: 'https://norvanta.example/flag.png',
    position,
    dateStart: '2020-01-01',
    dateEnd: '2099-01-01',
    status: true,
  }),
);
