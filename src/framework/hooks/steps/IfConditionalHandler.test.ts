import { IfConditionalHandler } from './IfConditionalHandler';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const answered = [
  { subject: 'status', verb: 'is-not', object: 'WrongCredentials' },
  { subject: 'status', verb: 'is-not', object: 'BlockedUser' },
  { subject: 'status', verb: 'is-not', object: 'authStatus' },
];
const is = (subject: string, verb: string, object?: unknown) => [{ subject, verb, object }];

test.each([
  ['Success', answered, { status: 'Success' }],
  ['no condition', [], undefined],
  ['an identical value', is('user.age', 'is', 1), { user: { age: 1 } }],
  ['a present value', is('id', 'exists'), { id: 'a' }],
  ['an empty text', is('id', 'not-exists'), { id: '' }],
])('%s holds', async (_, conditions, valueToCompare) => {
  await expect(IfConditionalHandler({ conditions, valueToCompare })).resolves.toBe(true);
});

test.each([
  ['BlockedUser', answered, { status: 'BlockedUser' }],
  ['an answer without a status', answered, { status: 'authStatus' }],
  ['a number as a text', is('age', 'is', 1), { age: '1' }],
  ['zero', is('age', 'exists'), { age: 0 }],
  ['an unfinished verb', is('age', 'any', 1), { age: 1 }],
  ['an unknown verb', is('age', 'constructor', 1), { age: 1 }],
])('%s fails', async (_, conditions, valueToCompare) => {
  await expect(IfConditionalHandler({ conditions, valueToCompare })).rejects.toThrow(
    'If Conditional error',
  );
});

test.each([[{ user: null }], [undefined]])(
  'a path that breaks off in %j rejects, whatever the verb',
  async (valueToCompare) => {
    const conditions = is('user.status', 'is-not', 'BlockedUser');
    await expect(IfConditionalHandler({ conditions, valueToCompare })).rejects.toThrow(TypeError);
  },
);
