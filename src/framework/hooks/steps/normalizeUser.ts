interface UserFields {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  document: string;
  birthDate: string;
  homePhone: string;
  typeDocument: string;
}

/** What a customer's record says where their profile says nothing. */
const unsaid = { lastName: 'lastName1', document: 'document', homePhone: 'homePhone' };

/** Whether a customer has said this of themselves. */
export const isSaid = (value: string | undefined): value is string =>
  !!value?.trim() && !Object.values(unsaid).includes(value);

/** What a customer has said of themselves, for those who are told nothing rather than a default. */
export const saidOnly = (value?: string): string | undefined => (isSaid(value) ? value : undefined);

/**
 * Gives a profile's missing fields their defaults. A mapping leaves the text of its path where the
 * profile had nothing, so those texts are what is replaced here.
 */
export function normalizeUser(user: UserFields): UserFields {
  const emailName = user.email.split('@')[0]!;
  const defaults = new Map([
    ['profile.firstName', emailName],
    ['context.user.firstName', emailName],
    ['profile.lastName', unsaid.lastName],
    ['profile.document', unsaid.document],
    ['profile.homePhone', unsaid.homePhone],
    ['context.user.homePhone', unsaid.homePhone],
    ['profile.customFields[0].value', 'CC'],
  ]);
  const orDefault = (value: string) => defaults.get(value) ?? value;
  const hasPhone = user.homePhone.trim() !== '' && !defaults.has(user.homePhone);

  return {
    id: user.id,
    email: user.email,
    firstName: orDefault(user.firstName),
    lastName: orDefault(user.lastName),
    document: orDefault(user.document),
    birthDate: user.birthDate,
    homePhone: hasPhone ? user.homePhone.replace(/^\+57/, '') : unsaid.homePhone,
    typeDocument: orDefault(user.typeDocument),
  };
}
