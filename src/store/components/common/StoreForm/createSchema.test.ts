import { createResolver } from './createResolver';
import { createSchema, type SchemaEntry, type ValidationRule } from './createSchema';

const warned = jest.spyOn(console, 'warn').mockImplementation(() => {});
beforeEach(() => warned.mockClear());

/** What the customer reads about the field `own`, all of it. */
function messages(entries: SchemaEntry[], values: object): string[] {
  const resolve = createResolver(entries.reduce(createSchema, {}));
  const { errors }: any = resolve({ ...values }, undefined, {} as never);
  return Object.values<string[]>(errors.own?.types ?? {}).flat();
}

const rule = (type: string, ...params: unknown[]): ValidationRule => ({ type, params });
const other = { type: 'ref', params: ['other'] };
const today = new Date();

test.each<[string, ValidationRule[], passing: unknown[], failing: unknown[]]>([
  ['string', [rule('required', 'no')], ['a', 0], [undefined, null, '', '  ']],
  ['string', [rule('min', 3, 'no'), rule('max', 4, 'no')], ['', 'abc', 'abcd'], ['ab', 'abcde']],
  ['string', [rule('length', 6, 'no')], [undefined, '123456'], ['12345']],
  ['string', [rule('email', 'no')], ['', 'ana@tienda.com.co'], ['ana', 'ana@tienda', 'a b@c.co']],
  ['string', [rule('matches', '/^a/b$/gi', 'no')], ['', 'a/b', 'A/B'], ['a/bc']],
  ['string', [rule('oneOf', ['C.C', 'C.E'], 'no')], ['', 'C.E'], ['T.I']],
  ['string', [rule('oneOf', other, 'no')], ['secret'], ['Secret', '', undefined]],
  ['string', [rule('matches', '/^1990-05-31$/', 'no')], [new Date(1990, 4, 31)], [today]],
  ['number', [rule('min', 2, 'no'), rule('max', '9', 'no')], ['', 2, '9'], [1, '10']],
  ['boolean', [rule('oneOf', [true], 'no')], [true], [false, undefined]],
  ['boolean', [rule('required', 'no')], [true, false], [undefined]],
  // The day as written, whose midnight is an earlier moment here.
  [
    'date',
    [rule('max', '2008-01-31T00:00+14:00', 'no')],
    [undefined, new Date(2008, 0, 31)],
    [today],
  ],
  ['date', [rule('required', 'no')], [today], [undefined]],
  ['array', [rule('min', 1, 'no')], [['a']], [[], undefined]],
  ['array', [rule('required', 'no')], [['a']], [[], undefined]],
  ['object', [rule('required', 'no')], [{}], [undefined]],
  ['mixed', [rule('required', 'no')], [0, 'a', [1]], ['', undefined]],
])('a %s with %j', (validationType, validations, passing, failing) => {
  const schema = [{ id: 'own', validationType, validations }];
  const ask = (own: unknown) => messages(schema, { own, other: 'secret' });
  // Twice, since an expression may remember where it stopped.
  for (const value of [...passing, ...passing]) expect([value, ask(value)]).toEqual([value, []]);
  for (const value of failing) expect([value, ask(value)]).toEqual([value, ['no']]);
  expect(warned).not.toHaveBeenCalled();
});

test('all broken rules are told in their order, those without a message in Spanish', () => {
  const validations = [
    rule('required'),
    rule('matches', '/\\d/', 'Usa un número'),
    rule('matches', '/[A-Z]/', 'Usa una mayúscula'),
    rule('min', 8),
  ];
  const schema = [{ id: 'own', validationType: 'string', validations }];
  expect(messages(schema, {})).toEqual([
    'Completa este campo',
    'Usa un número',
    'Usa una mayúscula',
    'Caracteres como mínimo: 8',
  ]);
  expect(messages([{ id: 'own', validationType: 'number' }], { own: 'x' })).toEqual([
    'Escribe un número',
  ]);
});

test.each<[string, Partial<SchemaEntry>]>([
  ['an unknown kind', { validationType: 'constructor' }],
  ['an unknown rule', { validations: [rule('toString')] }],
  ['a pattern without slashes', { validations: [rule('matches', 'abc')] }],
  ['a broken pattern', { validations: [rule('matches', '/(/')] }],
  ['an unknown function', { validations: [rule('oneOf', { type: 'valueOf', params: ['other'] })] }],
  ['options that are no list', { validations: [rule('oneOf', 'C.C')] }],
  ['params that are no list', { validations: [{ type: 'min', params: 3 as never }] }],
])('%s is left out with a warning', (_, entry) => {
  const validations = [...(entry.validations ?? []), rule('length', 1, 'kept')];
  const schema = [{ id: 'own', validationType: 'string', ...entry, validations }];
  expect(messages(schema, { own: 'ab' })).toEqual(entry.validationType ? [] : ['kept']);
  expect(warned).toHaveBeenCalledTimes(1);
});

test('a later entry takes the place of an earlier one of its name', () => {
  const entry = { id: 'own', validationType: 'string' };
  const schema = [{ ...entry, validations: [rule('required')] }, entry];
  expect(messages(schema, {})).toEqual([]);
});
