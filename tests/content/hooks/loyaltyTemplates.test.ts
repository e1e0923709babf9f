import { askHook } from '@/framework/requests/askHook';

import { openApp, type TestedApp } from './openApp';
import { openShop } from './openShop';
import { type Expected, someText, testTemplates } from './testTemplates';

const shop = openShop();

/** A customer who has shopped for months, and works for the chain. */
const luz = {
  email: 'luz@example.co',
  password: 'Lulo-44',
  document: '1030456789',
  isMember: true,
  employeeCode: '40123',
  orders: 30,
};

async function signIn(app: TestedApp) {
  await shop.control('POST', 'customers', luz);
  const { email, password } = luz;
  await app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });
  return { env: { promotionId: 301 } };
}

const tells = (path: string, result: unknown): Expected => ({
  input: signIn,
  does: [[`GET /v1/api/${path}`]],
  answers: { result },
});

const someNumber = expect.any(Number);
const events = [
  { idEventoRedencion: 501, activo: true, tYC: someText, pdf: '', boletaEnEvento: someNumber },
  { activo: false, pdf: '' },
  { activo: false, pdf: expect.stringMatching(/\.pdf$/) },
  { activo: true },
];

testTemplates(shop, {
  useGetEventsQP: tells('userservice/events', events),
  useGetWinnersQP: tells('userservice/events', events),
  useGetQPPoints: tells('userservice/points', {
    data: [
      { todos: expect.arrayContaining([expect.objectContaining({ puntos: someNumber })]) },
      { acumulacion: expect.any(Array) },
      { redencion: [{ puntos: 1500 }, { puntos: 1000 }, { puntos: 500 }] },
      { vencidos: expect.any(Array) },
    ],
  }),
  useGetQPTotalPoints: tells('userservice/total-points', {
    data: [{ puntos: someNumber, puntosVencer: someNumber }],
  }),
  useRaffleInformation: tells('userservice/raffle-information', {
    usuario: { puntos: someNumber },
    sorteos: expect.arrayContaining([expect.objectContaining({ mecanica: someText, pdf: '' })]),
  }),
  useGetPromotionsEmployeeInfo: tells('promotions/promotions-employee/info', [
    { id: 300, titulo: someText, tipo_canal: '2', termino: someText },
  ]),
  useGetDetailPromotionsEmployee: tells('promotions/promotions-employee/301/products', [
    { data: expect.any(Array) },
  ]),
});

test('what the service calls an error is a failure, whatever else it answers', async () => {
  const { hooks } = await openApp(shop.url);
  const answer = { code: 'GenericError', message: 'No', result: { data: [{ puntos: 0 }] } };
  globalThis.fetch = async () => new Response(JSON.stringify(answer));
  for (const name of ['useGetQPTotalPoints', 'useGetQPPoints', 'useGetEventsQP']) {
    expect(await askHook(hooks, name)).toMatchObject({ came: 'refusal' });
  }
});
