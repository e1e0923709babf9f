import type { AuthenticationUser } from '@/state/machines/authentication/definition';

/** What the platform is told of somebody who has signed up. */
export function NormalizeSignup(user: AuthenticationUser) {
  const { firstName, lastName, homePhone, document, email, birthDate } = user;
  return {
    fields: {
      firstName,
      lastName,
      homePhone,
      document,
      email,
      // It takes a day, or none, but no empty text.
      ...(birthDate && { birthDate }),
    },
    customFields: user.customFieldsDocumentType,
  };
}
