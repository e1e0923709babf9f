import { httpRequest, type HttpAnswer } from '@/device/http';
import { watchForSignOut, writeCookie } from '@/framework/storage/sessionCookies';

import { createCartFetch } from '../cart/requests/createCartFetch';
import { createSessionFetch } from './createSessionFetch';

jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
jest.mock('@/framework/storage/sessionCookies', () => ({
  watchForSignOut: jest.fn(),
  writeCookie: jest.fn(),
}));
jest.mock('@/framework/config/commerceConfig', () => ({
  commerceConfig: { variables: { domain: 'https://shop.example' } },
}));

/** Answers the requests in turn; a number is an error status. */
function serve(...answers: (object | number)[]) {
  for (const body of answers) {
    const status = typeof body === 'number' ? body : 200;
    const answer = { ok: status < 300, status, json: async () => body } as HttpAnswer;
    jest.mocked(httpRequest).mockResolvedValueOnce(answer);
  }
}
const sessionSent = () => JSON.parse(jest.mocked(httpRequest).mock.lastCall![1]!.body!).public;
const cookies = () =>
  jest.mocked(writeCookie).mock.calls.map(([, { name, value }]) => `${name}=${value}`);

const tokens = { sessionToken: 's1', segmentToken: 'g1' };

beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(watchForSignOut).mockReturnValue(() => false);
  jest.spyOn(console, 'error').mockImplementation();
});

describe('a session', () => {
  test('is told what is known, and its tokens become cookies', async () => {
    serve(tokens, tokens);
    expect(await createSessionFetch({ email: 'ana@example.co', postalCode: '', sc: 5 })).toBe(
      tokens,
    );
    expect(sessionSent()).toEqual({
      country: { value: 'COL' },
      storeUserEmail: { value: 'ana@example.co' },
      sc: { value: 5 },
    });
    await createSessionFetch({});
    expect(sessionSent()).toEqual({ country: { value: 'COL' } });

    expect(writeCookie).toHaveBeenCalledWith('https://shop.example', {
      name: 'vtex_session',
      value: 's1',
      domain: '.shop.example',
      path: '/',
      version: '1',
      expires: '2090-09-18T12:30:00.00-05:00',
    });
    expect(cookies().slice(0, 2)).toEqual(['vtex_session=s1', 'vtex_segment=g1']);
  });

  test('without its tokens leaves the cookies as they are', async () => {
    serve({ segmentToken: null }, 500);
    await createSessionFetch({});
    expect(await createSessionFetch({})).toEqual({ errors: new Error('HTTP error! status: 500') });
    expect(writeCookie).not.toHaveBeenCalled();
  });
});

describe('a new cart', () => {
  test('is used from now on, and what is known of its address is the session’s', async () => {
    const cart = {
      orderFormId: 'c1',
      clientProfileData: { email: 'ana@example.co' },
      shippingData: { address: { postalCode: '110111', geoCoordinates: [] } },
    };
    serve(cart, tokens);
    expect(await createCartFetch(5)).toBe(cart);
    expect(jest.mocked(httpRequest).mock.calls[0]![0]).toBe(
      'https://shop.example/api/checkout/pub/orderForm?forceNewCart=true&sc=5',
    );
    expect(cookies()[0]).toBe('checkout.vtex.com=__ofid=c1');
    expect(sessionSent()).toEqual({
      country: { value: 'COL' },
      storeUserEmail: { value: 'ana@example.co' },
      postalCode: { value: '110111' },
      sc: { value: 5 },
    });
  });

  test('tells the session nothing that the platform masks', async () => {
    const address = { street: 'C**** 5', postalCode: '1*****', geoCoordinates: [] };
    serve(
      {
        orderFormId: 'c1',
        clientProfileData: { email: 'a**@example.co' },
        shippingData: { address },
      },
      tokens,
    );
    await createCartFetch(1);
    expect(sessionSent()).toEqual({ country: { value: 'COL' }, sc: { value: 1 } });
  });

  test('needs neither an address nor a session', async () => {
    const cart = { orderFormId: 'c1', clientProfileData: null, shippingData: null };
    serve(cart, 500);
    expect(await createCartFetch(1)).toBe(cart);
    expect(sessionSent()).toEqual({ country: { value: 'COL' }, sc: { value: 1 } });
  });

  test.each([
    ['a refusal', 500],
    ['an answer without an id', {}],
    ['the name of the field', { orderFormId: 'idCart' }],
  ])('%s is none, and no cookie names it', async (_, answer) => {
    serve(answer);
    expect(await createCartFetch(1)).toEqual({ errors: expect.any(Error) });
    expect(writeCookie).not.toHaveBeenCalled();
  });
});

test('what comes after the customer has signed out gives them neither session nor cart', async () => {
  jest.mocked(watchForSignOut).mockReturnValue(() => true);
  serve(tokens, { orderFormId: 'c1' });
  expect(await createSessionFetch({})).toEqual({ errors: expect.any(Error) });
  expect(await createCartFetch(1)).toEqual({ errors: expect.any(Error) });
  expect(writeCookie).not.toHaveBeenCalled();
});
