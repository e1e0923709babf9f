import { NormalizeSignup } from './NormalizeSignup';

test.each([undefined, ''])('a birth date of %j is not sent', (birthDate) => {
  const customFieldsDocumentType = [{ key: 'documentType' as const, value: 'CE' }];
  const user = { email: 'eva@example.co', firstName: 'Eva', document: '52000111' };
  const { fields, customFields } = NormalizeSignup({
    ...user,
    lastName: ' ',
    birthDate,
    customFieldsDocumentType,
  });
  expect(fields).toMatchObject(user);
  // A blank is no name.
  expect(fields.lastName).toBeUndefined();
  expect(fields).not.toHaveProperty('birthDate');
  expect(customFields).toBe(customFieldsDocumentType);
});
