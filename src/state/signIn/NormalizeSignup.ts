import type { AuthenticationUser } from '@/state/machines/authentication/definition';

import { saidOnly } from '../session/normalizeUser';

/** What the platform is told of somebody who has signed up. */
export function NormalizeSignup(user: AuthenticationUser) {
  const { firstName, lastName, homePhone, document, email, birthDate } = user;
  return {
    fields: {
      firstName,
      lastName: saidOnly(lastName),
      homePhone: saidOnly(homePhone),
      document: saidOnly(document),
      email,
      // The platform takes a day or no field at all, but no empty text.
      ...(birthDate && { birthDate }),
    },
    customFields: user.customFieldsDocumentType,
  };
}
