import { normalizeUser } from './normalizeUser';

const profile = {
  id: '1',
  email: 'ana.ruiz@example.com',
  firstName: 'Ana',
  lastName: 'Ruiz',
  document: '52000111',
  birthDate: '1990-05-12T05:00:00.000Z',
  homePhone: '+573001112233',
  typeDocument: 'CE',
};

test('keeps what the profile has, its phone without the country code', () => {
  expect(normalizeUser(profile)).toEqual({ ...profile, homePhone: '3001112233' });
});

test('fills what the profile lacks', () => {
  const bare = {
    id: '1',
    email: profile.email,
    firstName: 'profile.firstName',
    lastName: 'profile.lastName',
    document: 'profile.document',
    birthDate: 'profile.birthDate',
    homePhone: 'profile.homePhone',
    typeDocument: 'profile.customFields[0].value',
  };
  expect(normalizeUser(bare)).toEqual({
    ...bare,
    firstName: 'ana.ruiz',
    lastName: 'lastName1',
    document: 'document',
    homePhone: 'homePhone',
    typeDocument: 'CC',
  });
});

test.each([
  ['firstName', 'context.user.firstName', 'ana.ruiz'],
  ['firstName', 'constructor', 'constructor'],
  ['lastName', 'context.user.lastName', 'context.user.lastName'],
  ['homePhone', 'context.user.homePhone', 'homePhone'],
  ['homePhone', '   ', 'homePhone'],
  ['lastName', ['Ruiz'], 'lastName1'],
  ['document', 52000111, '52000111'],
  ['typeDocument', '(CE)Cédula de extranjería', 'CE'],
  ['homePhone', '300 111 22 33', '300 111 22 33'],
])('%s %j becomes %j', (field, value, normalized) => {
  expect(normalizeUser({ ...profile, [field]: value })).toMatchObject({ [field]: normalized });
});
