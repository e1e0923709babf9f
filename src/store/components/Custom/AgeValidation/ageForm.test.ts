import type { AgeProof } from '@/state/checkout/age/useAgeNoted';

import { changeField, emptyForm, findMissing, hasErrors } from './ageForm';

const fill = (...changes: Partial<AgeProof>[]) => changes.reduce(changeField, emptyForm);
const citizen = { documentType: 'Cédula de ciudadanía' };
const length = 'El documento debe tener entre 6 y 15 caracteres';

test.each([
  ['a card keeps its digits', citizen, '1.020-304', '1020304', undefined],
  ['a passport keeps its letters', { documentType: 'Pasaporte' }, 'AB-12 34', 'AB1234', undefined],
  ['five characters', citizen, '1-2345', '12345', length],
  ['fifteen', citizen, '123456789012345', '123456789012345', undefined],
  ['sixteen', citizen, '1234567890123456', '1234567890123456', length],
  ['none', citizen, '', '', 'Debes ingresar el número de documento'],
])('%s', (_, type, typed, documentNumber, error) => {
  const { values, errors } = fill(type, { documentNumber: typed });
  expect([values.documentNumber, errors.documentNumber]).toEqual([documentNumber, error]);
});

test('another document has another number', () => {
  const { values, errors } = fill(citizen, { documentNumber: '12' }, { documentType: 'Pasaporte' });
  expect([values, errors]).toEqual([{ documentType: 'Pasaporte' }, {}]);
});

test('a minor is told so until they choose another date', () => {
  const minor = fill({ birthDate: new Date() });
  expect(minor.errors).toEqual({ birthDate: 'No eres mayor de edad' });
  expect(hasErrors(changeField(minor, { birthDate: new Date(1956, 0, 1) }))).toBe(false);
});

test('each field must have a value, and the terms be accepted at last', () => {
  expect(Object.values(findMissing(emptyForm).errors)).toEqual([
    'Debes seleccionar el tipo de documento',
    'Debes ingresar el número de documento',
    'Debes seleccionar tu fecha de nacimiento',
    'Debes aceptar los terminos y condiciones',
  ]);
  const whole = fill(
    citizen,
    { documentNumber: '1020304' },
    { birthDate: new Date(1956, 0, 1) },
    { termsAccepted: true },
  );
  expect(hasErrors(findMissing(whole))).toBe(false);
  expect(findMissing(changeField(whole, { termsAccepted: false })).errors).toMatchObject({
    termsAccepted: 'Debes aceptar los terminos y condiciones',
  });
});
