import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { codeOfDocument } from '../customer/documentNames';

interface UserFields {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  document: string;
  birthDate: string;
  homePhone: string;
  /** Missing where only what the phone knows is told. */
  typeDocument?: string;
}

/** What a normalized profile says where the customer's own says nothing. */
const unsaid = {
  id: 'profile.id',
  lastName: 'lastName1',
  document: 'document',
  homePhone: 'homePhone',
};

/** A customer's record without the placeholders for what they haven't said, such as "lastName1". */
export function withoutUnsaid<User extends Partial<typeof unsaid>>(user: User): User {
  const said = { ...user };
  for (const field of ['id', 'lastName', 'document', 'homePhone'] as const) {
    if (said[field] === unsaid[field]) delete said[field];
  }
  return said;
}

/** Whether a customer has said this of themselves. A blank stands for what they are known not to have. */
export const isSaid = (value: string | undefined): value is string => !!value?.trim();

/** What a customer has said of themselves; nothing, and not a blank, if they have said nothing. */
export const saidOnly = (value?: string): string | undefined => (isSaid(value) ? value : undefined);

/** The texts of their paths, which a mapping leaves where the profile had nothing. */
const missing = {
  firstName: 'profile.firstName',
  lastName: 'profile.lastName',
  document: 'profile.document',
  homePhone: 'profile.homePhone',
  typeDocument: 'profile.customFields[0].value',
};

const userShape: Shape<UserFields> = {
  firstName: 'text',
  lastName: 'text',
  document: 'text',
  birthDate: 'text',
  homePhone: 'text',
  typeDocument: 'text',
};

/** Gives a profile's missing fields their defaults. */
export function normalizeUser(told: UserFields): UserFields {
  const said = ofShape(userShape, told)!;
  const unreadable = Object.entries(missing).filter(([name]) => name in told && !(name in said));
  const user: UserFields = { ...said, ...Object.fromEntries(unreadable) };
  const emailName = user.email.split('@')[0]!;
  const defaults = new Map([
    [missing.firstName, emailName],
    ['context.user.firstName', emailName],
    [missing.lastName, unsaid.lastName],
    [missing.document, unsaid.document],
    [missing.homePhone, unsaid.homePhone],
    ['context.user.homePhone', unsaid.homePhone],
    [missing.typeDocument, 'CC'],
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
    // The checkout is told the type by its name, as in "(CC)Cédula", and the profile may take that over.
    typeDocument:
      user.typeDocument && (codeOfDocument(user.typeDocument) || orDefault(user.typeDocument)),
  };
}
