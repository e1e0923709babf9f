import { answered } from '@/framework/requests/Reply';

import { userServiceFetch } from '../token/userServiceFetch';
import { fetchCoupons } from './fetchCoupons';

jest.mock('../token/userServiceFetch', () => ({ userServiceFetch: jest.fn() }));

test('coupons say where they hold, and one that lacks what others have keeps none away', async () => {
  const channels = [
    [['App y Web'], 'Web y App'],
    [['Tienda física', 'Telefónico'], 'Tienda física'],
    [['Tienda física', 'App y Web'], 'Tienda física  |  App y Web'],
    [['Telefónico'], ''],
    [null, ''],
  ];
  const result = channels.map(([canales], id) => ({ id, canales, productos: null }));
  jest.mocked(userServiceFetch).mockResolvedValue(answered({ result }));
  expect(await fetchCoupons({})).toMatchObject({
    answer: channels.map(([, tipo_canal]) => ({ tipo_canal, productos: [] })),
  });
});
