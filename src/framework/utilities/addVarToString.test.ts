/*
 * Pins down how a template is filled: which templates come back as they are, which give the value
 * itself, and which throw.
 */
import { addVarToString } from './addVarToString';

/**
 * The key `a[0]` stands beside a list `a` to show that a name without a dot is taken as one key,
 * not as a path.
 */
const variables = {
  domain: 'https://store.example',
  term: 'café & leche',
  input: { page: 1 },
  nothing: null,
  'a[0]': 'flat',
  a: ['listed'],
  context: { user: { email: 'ana@example.com', ids: [7] } },
};

test.each([
  ['{domain}/api/sessions', 'https://store.example/api/sessions'],
  ['/plp-search/?term={term}', '/plp-search/?term=café & leche'],
  ['{context.user.email}', 'ana@example.com'],
  ['{context.user.ids[0]}/{domain}', '7/https://store.example'],
  ['{a[0]}', 'flat'],
  ['{absent}', 'undefined'],
  ['{context.absent.email}', 'undefined'],
  ['{constructor}', 'undefined'],
  ['id-{nothing}', 'id-null'],
  ['{nothing}', null],
  ['{input}', variables.input],
  ['input', variables.input],
  ['domain', 'domain'],
  ['sin llaves', 'sin llaves'],
  [16, 16],
  [false, false],
])('%j becomes %j', (template, filled) => {
  // `toBe` asks for the same object: `{input}` and the bare `input` both hand back the record
  // itself, while `domain` names a text and so stays as written.
  expect(addVarToString(template, variables)).toBe(filled);
});

test('a value is written as it is, whatever it looks like', () => {
  // Neither the replacement pattern `$&` nor the braces inside a value are acted on.
  expect(addVarToString('{a}-{b}', { a: '$&{b}', b: 'x' })).toBe('$&{b}-x');
});

test('a list is handed back, a record or nothing is no template', () => {
  const list = ['{term}'];
  expect(addVarToString(list, variables)).toBe(list);
  expect(() => addVarToString({}, variables)).toThrow(TypeError);
  expect(() => addVarToString(undefined, variables)).toThrow(TypeError);
});

test('only a template with placeholders needs variables', () => {
  expect(addVarToString('/home')).toBe('/home');
  // The error names the placeholder that couldn't be filled.
  expect(() => addVarToString('{term}')).toThrow('term');
});
