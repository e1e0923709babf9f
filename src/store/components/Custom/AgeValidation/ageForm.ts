import { checkLegalAge } from '@/state/checkout/age/checkLegalAge';
import type { AgeProof } from '@/state/checkout/age/useAgeNoted';

export const documentTypes = ['Cédula de ciudadanía', 'Cédula de extranjería', 'Pasaporte'];
/** The kind of document whose number has letters. */
export const passport = 'Pasaporte';

export type AgeField = keyof AgeProof;

interface AgeForm {
  values: Partial<AgeProof>;
  /** What is wrong with a field. */
  errors: Partial<Record<AgeField, string>>;
}

export const emptyForm: AgeForm = { values: {}, errors: {} };

/** In the order in which they stand. */
const required: [AgeField, message: string][] = [
  ['documentType', 'Debes seleccionar el tipo de documento'],
  ['documentNumber', 'Debes ingresar el número de documento'],
  ['birthDate', 'Debes seleccionar tu fecha de nacimiento'],
  ['termsAccepted', 'Debes aceptar los terminos y condiciones'],
];
export const ageFields = required.map(([field]) => field);

/** The form after a field has got another value. */
export function changeField({ values, errors }: AgeForm, change: Partial<AgeProof>): AgeForm {
  const next = { ...values, ...change };
  const found = { ...errors };
  for (const field of Object.keys(change) as AgeField[]) delete found[field];

  // The number belongs to the document that was chosen before.
  if ('documentType' in change) {
    delete next.documentNumber;
    delete found.documentNumber;
  }
  if (change.documentNumber !== undefined) {
    const others = values.documentType === passport ? /[^a-z\d]/gi : /\D/g;
    next.documentNumber = change.documentNumber.replace(others, '');
    found.documentNumber = wrongNumber(change.documentNumber, next.documentNumber);
  }
  if (change.birthDate && !checkLegalAge(change.birthDate)) {
    found.birthDate = 'No eres mayor de edad';
  }
  return { values: next, errors: found };
}

const wrongNumber = (typed: string, { length }: string) =>
  typed === ''
    ? 'Debes ingresar el número de documento'
    : length < 6 || length > 15
      ? 'El documento debe tener entre 6 y 15 caracteres'
      : undefined;

/** The form with a message at each field that has no value yet. */
export function findMissing({ values, errors }: AgeForm): AgeForm {
  const missing = required.filter(([field]) => !values[field]);
  return { values, errors: { ...errors, ...Object.fromEntries(missing) } };
}

export const hasErrors = ({ errors }: AgeForm): boolean => Object.values(errors).some(Boolean);
