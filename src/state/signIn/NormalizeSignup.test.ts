import { NormalizeSignup } from './NormalizeSignup';

test.each([undefined, ''])('a birth date of %j is not sent', (birthDate) => {
  const customFieldsDocumentType = [{ key: 'documentType' as const, value: 'CE' }];
  const user = { email: 'eva@example.co', firstName: 'Eva', document: '52000111' };
  const { fields, customFields } = NormalizeSignup({
    ...user,
    lastName: 'lastName1',
    birthDate,
    customFieldsDocumentType,
  });
  expect(fields).toMatchObject(user);
  // What the phone shows for want of a name is none.
  expect(fields.lastName).toBeUndefined();
  expect(fields).not.toHaveProperty('birthDate');
  expect(customFields).toBe(customFieldsDocumentType);
});
