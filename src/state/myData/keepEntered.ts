import type { FieldName, UserFormData } from './UserFormData';

/** Who somebody is, the programme knows better than the form once they have proved their identity. */
const identity: FieldName[] = [
  'firstName',
  'firstLastName',
  'secondLastName',
  'documentType',
  'documentNumber',
  'birthDate',
];

/** What was loaded, with what the customer has entered since and not saved yet. */
export function keepEntered(loaded: UserFormData, entered: Partial<UserFormData>): UserFormData {
  const isKept = ([field]: [string, unknown]) =>
    !identity.includes(field as FieldName) || !loaded[field as FieldName];
  return { ...loaded, ...Object.fromEntries(Object.entries(entered).filter(isKept)) };
}
