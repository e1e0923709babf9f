import { storedContexts } from './storedContexts';

const user = { id: 'u1', email: 'ana@example.co', firstName: 'Ana' };
const main = { sc: 1, name: 'norvanta', wl: [], active: true };

test.each([
  ['authentication', { user }, { user }],
  ['authentication', { user: null }, { user: null }],
  [
    'authentication',
    { user: { ...user, phone: {}, document: 7 } },
    { user: { ...user, document: '7' } },
  ],
  [
    'authentication',
    { user: { ...user, leftSignUp: { firstName: 'A', document: {} } } },
    { user: { ...user, leftSignUp: { firstName: 'A' } } },
  ],
  // Earlier versions of the app stored placeholders for missing fields.
  [
    'authentication',
    { user: { ...user, lastName: 'lastName1', document: 'document', homePhone: 'homePhone' } },
    { user },
  ],
  ['authentication', { user: { ...user, email: {} } }, undefined],
  ['authentication', { user: 'Ana' }, undefined],
  ['settingsStore', { settings: [main] }, { settings: [main] }],
  ['settingsStore', { settings: 'x' }, undefined],
  ['settingsStore', { settings: [main, null] }, undefined],
  ['settingsStore', { settings: [{ ...main, active: 'x' }] }, undefined],
  ['cartManager', { loading: true, count: 0 }, { loading: false, count: 0 }],
])('of what %s has stored, %j, it takes %j', (machine, stored, used) => {
  expect(storedContexts![machine]!(stored)).toEqual(used);
});
