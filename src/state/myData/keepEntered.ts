import type { FieldName, UserFormData } from './UserFormData';

/**
 * Fields in which the loyalty programme's data replace what was entered, once the customer has proved their identity.
 */
const identity: FieldName[] = [
  'firstName',
  'firstLastName',
  'secondLastName',
  'documentType',
  'documentNumber',
  'birthDate',
];

/** What the customer has entered and not saved yet, as far as it still holds beside what was loaded since. */
export function keepEntered(
  loaded: UserFormData,
  entered: Partial<UserFormData>,
): Partial<UserFormData> {
  const isKept = ([field]: [string, unknown]) =>
    !identity.includes(field as FieldName) || !loaded[field as FieldName];
  return Object.fromEntries(Object.entries(entered).filter(isKept));
}
