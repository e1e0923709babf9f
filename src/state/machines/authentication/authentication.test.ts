import { startMachine } from '@/framework/machines/startMachine';

import actions from './actions';
import { authentication } from './definition';

type Event = [type: string, payload?: object];

function start(...events: Event[]) {
  const machine = startMachine(authentication, actions);
  const send = (...[type, payload]: Event) => machine.send({ type, ...payload });
  for (const event of events) send(...event);
  return { send, state: machine.state };
}

const ana = { email: 'ana@mail.co', firstName: 'Ana', birthDate: '1990-05-01T00:00:00' };
const signedIn: Event[] = [['LOGIN', { user: ana }], ['LOGIN_SUCCESS']];
const userAfter = (...events: Event[]) => start(...events).state().context.user;

test('a failed sign-in, a successful one, and the sign-out', () => {
  const linkTo = jest.fn();
  const { send, state } = start();
  const steps: [event: string, payload: object, value: string, context: object][] = [
    ['LOGOUT', {}, 'unauthorized', {}],
    ['LOGIN_SUCCESS', {}, 'unauthorized', {}],
    ['LOGIN', { user: ana }, 'loading', { user: ana }],
    ['LOGIN_ERROR', { errorMessage: 'no' }, 'loading', { errorMessage: 'no', newLink: '/login' }],
    ['ERROR_CLEAN', {}, 'isInvalid', { errorMessage: null }],
    ['SET_USER_DATA', { user: { id: '7' } }, 'isInvalid', { user: ana }],
    ['OTP_ERROR', { error: 'a', errorMessage: 'b' }, 'isInvalid', { errorMessage: 'a' }],
    ['ERROR_CLEAN', {}, 'loading', { errorMessage: null }],
    ['ERROR_CLEAN', {}, 'isInvalid', {}],
    ['LOGIN', {}, 'loading', { user: ana }],
    ['OTP_ERROR', { error: 'c', reverse: true }, 'loading', { errorMessage: 'c', newLink: null }],
    ['LOGIN_SUCCESS', { reverse: true }, 'authorized', { errorMessage: null, newLink: '/' }],
    ['LOGIN', { user: {} }, 'authorized', { user: ana }],
    ['EMAIL_GUEST', { email: 'b@mail.co' }, 'authorized', { user: ana }],
    ['LOGOUT', {}, 'unauthorized', { user: null }],
    ['REDIRECT_TO_DEFAULT_PAGE', { url: '/walkthrough' }, 'unauthorized', {}],
  ];

  for (const [type, payload, value, context] of steps) {
    send(type, { ...payload, utils: { Navigation: { linkTo } } });
    expect([type, state()]).toMatchObject([type, { value, context }]);
  }
  expect(linkTo.mock.calls).toEqual([['/walkthrough']]);
});

test('a new attempt replaces the customer, and a blocked one keeps the e-mail alone', () => {
  const { send, state } = start(
    ['LOGIN', { user: ana }],
    ['LOGIN', { user: { email: 'b@mail.co' } }],
  );
  const failure = { message: 'WrongCredentials', lastAttemptAvailable: true };
  send('SAVE_AUTHSTATUS', { authStatus: failure });
  send('SAVE_AUTHSTATUS', { authStatus: { message: 'Success', lastAttemptAvailable: false } });
  expect(state().context.user).toEqual({ email: 'b@mail.co', ...failure });

  send('CLEAR_USER');
  expect(state().context.user).toEqual({ email: 'b@mail.co' });
  expect(userAfter(['LOGIN', { user: { refreshToken: 'x' } }], ['CLEAR_USER'])).toBeNull();
});

test.each([
  ['sent again', { birthDate: '1991-01-01' }, '1991-01-01'],
  ['not sent', { firstName: 'Ana' }, undefined],
  ['that the profile lacks', { birthDate: 'profile.birthDate', register: true }, undefined],
  ['not sent while signing up', { register: true }, ana.birthDate],
])('a birth date %s', (_, fields, birthDate) => {
  const user = userAfter(...signedIn, ['SET_USER_DATA', { user: fields }]);
  expect(user).toEqual({ ...ana, ...fields, birthDate });
});

test('nobody is known by what stands for an id or a name that their profile lacks', () => {
  const lacking = {
    id: 'profile.id',
    lastName: 'lastName1',
    document: 'document',
    homePhone: 'homePhone',
  };
  const known = { ...ana, lastName: 'Ruiz', homePhone: '3001112233' };
  const events: Event[] = [['LOGIN', { user: known }], ['LOGIN_SUCCESS']];
  const user = userAfter(...events, ['SET_USER_DATA', { user: { ...lacking, firstName: 'Leo' } }]);
  expect(user).toEqual({ email: ana.email, firstName: 'Leo' });
});

test('the document type is kept in the form of the platform too', () => {
  expect(userAfter(...signedIn, ['SET_USER_DATA', { user: { typeDocument: 'CC' } }])).toMatchObject(
    {
      email: ana.email,
      typeDocument: 'CC',
      customFieldsDocumentType: [{ key: 'documentType', value: 'CC' }],
    },
  );
});

test('a signed-in customer keeps where they came from, and is no newcomer for ever', () => {
  const businessData = { nit: '900123' };
  const events: Event[] = [
    ['SET_USER_DATA', { user: { register: true } }],
    ['LOGIN_UTM', { user: { utm: 'spring' } }],
    ['LOGIN_BUSINESS_DATA', { user: { businessData } }],
    ['ON_REGISTER'],
  ];
  expect(userAfter(...signedIn, ...events)).toEqual({ ...ana, utm: 'spring', businessData });
});

describe('the expiry of a sign-in', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-01-01T05:00:00.700Z') }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['a lifetime in seconds', { expiresIn: 86400 }, Date.parse('2024-01-02T00:00:00Z')],
    ['one that came as text', { expiresIn: '86400' }, Date.parse('2024-01-02T00:00:00Z')],
    [
      'a date, with a refresh token',
      { expiresIn: '2024-03-01T00:00:00Z', refreshToken: 'x' },
      Date.parse('2024-03-01T00:00:00Z'),
    ],
    ['none', { expiresIn: 0 }, null],
    ['a text that is no time', { expiresIn: 'expiresIn' }, null],
  ])('from %s', (_, user, expiresIn) => {
    expect(userAfter(...signedIn, ['SEND_EXPIRES_IN', { user }])).toEqual({ ...ana, expiresIn });
  });
});

test('nothing fails for want of a customer record', () => {
  const failures = jest.spyOn(console, 'error');
  const events: Event[] = [
    ['LOGIN'],
    ['LOGIN_SUCCESS'],
    ['SET_USER_DATA'],
    ['ON_REGISTER'],
    ['LOGIN_UTM', { user: { utm: 'spring' } }],
  ];
  expect(userAfter(...events)).toBeNull();
  expect(userAfter(...events, ['SET_USER_AMBREL_CLIENT', { isAmbrelCirel: true }])).toEqual({
    isAmbrel: true,
  });
  expect(failures).not.toHaveBeenCalled();
});

test.each<[string, Event[]]>([
  ['that began', [['LOGIN', { user: ana }]]],
  ['that failed', [['LOGIN', { user: ana }], ['ERROR_CLEAN']]],
])('who gives up a sign-in %s can go on as a guest', (_, events) => {
  const { state } = start(...events, ['EMAIL_GUEST', { email: 'b@mail.co' }]);
  expect(state()).toMatchObject({
    value: 'unauthorized',
    context: { user: { email: 'b@mail.co' } },
  });
});

test('a guest leaves an e-mail', () => {
  expect(userAfter(['EMAIL_GUEST', { email: 'b@mail.co' }])).toEqual({
    email: 'b@mail.co',
    firstName: ' ',
    lastName: ' ',
    document: ' ',
    homePhone: ' ',
  });
});
