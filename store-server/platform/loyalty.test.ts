/*
 * Checks the loyalty programme from the outside: a member's points and how they are spent, raffles
 * on awkward dates, and what strangers and employees get. Accounts are made by `signIn`, whose
 * cookie then decides who asks; an empty cookie stands for nobody. The test of dates moves the
 * clock of the store that the tests share, so later tests run at the shifted time.
 */
import { openTestStore } from '../testing/openTestStore';

const { send, signIn, visit } = openTestStore();
const service = '/v1/api/userservice';
const employees = '/v1/api/promotions/promotions-employee';

const read = async (path: string, cookie = '') =>
  (await send('GET', `${service}/${path}`, undefined, cookie)).body;

test('what a member earns and spends adds up, and its kinds are told apart', async () => {
  const ana = await signIn('ana@example.co', { isMember: true, orders: 40 });
  const { data } = (await read('points', ana)).result;
  // Each group is an object with a single key, so the first value is its list of movements. The
  // order of the groups matters here.
  const [all, earned, spent, lost] = data.map((group: object) => Object.values(group)[0]);
  expect(data.map((group: object) => Object.keys(group)[0])).toEqual([
    'todos',
    'acumulacion',
    'redencion',
    'vencidos',
  ]);
  // A point is earned for each full 100 of the amount, so 12,350 would give 123.
  expect(earned[0]).toMatchObject({
    fecha: expect.stringMatching(/^\d{1,2}\/\d{1,2}\/\d{4}$/),
    tipoTransaccion: 'Acumulación',
    puntos: Math.floor(earned[0].montoTransaccion / 100),
  });
  expect([spent.length, lost.length]).toEqual([3, 3]);
  // The list of all movements has one more than the three kinds together: a movement whose type
  // belongs to none of them.
  expect(all).toHaveLength(earned.length + 3 + 3 + 1);

  const points = async () => (await read('total-points', ana)).result.data[0].puntos;
  const before = await points();
  // Only the first form may take points. Its repetition must not take another 500, and the third
  // asks for the whole former balance, which is more than what is left. All three rounds therefore
  // expect the same total.
  for (const form of [
    { points: 500, count: 3 },
    { points: 500, count: 3 },
    { points: before, count: 4 },
  ]) {
    await visit('/beneficios', ana, form);
    expect(await points()).toBe(before - 500);
  }
});

// These times have another date in UTC than at -05:00: 23:30 on 31 July is already 04:30 on 1
// August there, and 19:30 on 29 February is 00:30 on 1 March. Code that takes the day from UTC
// would fail here.
test.each(['2031-07-31T23:30-05:00', '2031-08-01T00:30-05:00', '2032-02-29T19:30-05:00'])(
  'at %s three months have expired, and what can be won is neither over nor to come',
  async (time) => {
    // The store is told how far to run ahead of the real clock, so the distance is computed anew
    // for each case.
    const minutesAhead = (Date.parse(time) - Date.now()) / 60_000;
    await send('PUT', '/_store/courier', { minutesAhead });
    const ana = await signIn('ana@example.co', { isMember: true, orders: 40 });
    expect((await read('points', ana)).result.data[3].vencidos).toHaveLength(3);

    // The date is cut from the text, not from a Date, so it stays the local one. In the form
    // 2031-07-31, comparing texts follows the calendar.
    const today = time.slice(0, 10);
    const { sorteos } = (await read('raffle-information', ana)).result;
    for (const { pdf, fechaInicio, fechaFinal } of sorteos) {
      // A raffle has no document of winners exactly while it runs, both end dates included.
      expect(!pdf).toBe(fechaInicio <= today && today <= fechaFinal);
    }
  },
);

test('others than members and employees get nothing but the events', async () => {
  const eva = await signIn('eva@example.co');
  // Eva is signed in but is neither a member nor an employee, and must be answered just as someone
  // without a cookie.
  for (const cookie of ['', eva]) {
    for (const path of ['points', 'total-points', 'getAliados', 'raffle-information']) {
      expect(await read(path, cookie)).toMatchObject({ code: 'GenericError' });
    }
    expect((await send('GET', employees, undefined, cookie)).body.status).toBe('error');
    expect((await read('events', cookie)).result.map(({ pdf }: any) => pdf)).toEqual([
      '',
      '',
      expect.stringMatching(/\/ganadores\/evento-mercado\.pdf$/),
      null,
    ]);
  }
});

test('employees have promotions and a code, which nobody else can ask for', async () => {
  const leo = await signIn('leo@example.co', { document: '1020', employeeCode: '40123' });
  const { result } = (await send('GET', employees, undefined, leo)).body;
  // Joining the channels checks their number and their order in one comparison.
  expect(result.map(({ tipo_canal }: any) => tipo_canal).join('')).toBe('32131231');
  const { body } = await send('GET', `${employees}/${result[0].id}/products`, undefined, leo);
  expect(body.result[0].data[0]).toMatchObject({ copy_adicional: expect.any(String) });
  const codeFor = async (numeroDocumento: string) =>
    (await send('POST', `${employees}/code`, { numeroDocumento }, leo)).body.result[0];
  // Leo gets the code for his own document only. For 1030 the field is undefined, which JSON
  // leaves out, hence the empty object.
  expect([await codeFor('1020'), await codeFor('1030')]).toEqual([
    { codigo_empleado: '40123' },
    {},
  ]);
});
