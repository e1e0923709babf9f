import { NormalizeSignup } from './NormalizeSignup';

test.each([undefined, ''])('a birth date of %j is not sent', (birthDate) => {
  const customFieldsDocumentType = [{ key: 'documentType' as const, value: 'CE' }];
  const user = { email: 'eva@example.co', firstName: 'Eva', document: '52000111' };
  const { fields, customFields } = NormalizeSignup({
    ...user,
    birthDate,
    customFieldsDocumentType,
  });
  expect(fields).toMatchObject(user);
  expect(fields).not.toHaveProperty('birthDate');
  expect(customFields).toBe(customFieldsDocumentType);
});
