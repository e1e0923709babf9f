import { editableInputsSchema, requiredInputSchema, validationSchema } from './rules';
import { emptyUserData, type FieldName, type FieldValue, type UserType } from './UserFormData';

test.each<[FieldName, FieldValue, string | undefined]>([
  ['firstName', '', 'El nombre es requerido.'],
  ['firstLastName', '', 'El apellido es requerido.'],
  ['secondLastName', '', 'El apellido es requerido.'],
  ['firstName', 'Ana', undefined],
  ['email', '', 'El email es requerido.'],
  ['email', 'ana.example.co', 'Email no válido.'],
  ['email', 'ana@example.store', 'Email no válido.'],
  ['email', 'ANA@EXAMPLE.CO', undefined],
  ['phone', '', 'El telfono es requerido'],
  ['phone', '0300', 'El primer numero no puede ser 0'],
  ['phone', '+573001112233', 'Debe contener solo numeros'],
  ['phone', '30011', 'Debe tener mínimo 10 números'],
  ['phone', '3001112233', undefined],
  ['phone', '30011122334', undefined],
])('%s "%s": %s', (field, value, message) => expect(validationSchema[field]!(value)).toBe(message));

const said = {
  ...emptyUserData,
  firstName: 'Ana',
  firstLastName: 'Ruiz',
  secondLastName: 'Gil',
  documentType: 'CC',
  documentNumber: '52000111',
  birthDate: '1990-05-12',
  email: 'ana@example.co',
};
const editable = (userType: UserType, data = said) =>
  Object.entries(editableInputsSchema)
    .filter(([, rule]) => rule(userType, data))
    .map(([field]) => field);

test('members change how they are reached, others their name too, and nobody a document', () => {
  expect(editable('QP')).toEqual(['gender', 'address', 'phone']);
  const names = ['firstName', 'firstLastName', 'secondLastName', 'birthDate'];
  expect(editable('unregistered')).toEqual([...names, 'gender', 'address', 'phone']);
  expect(editable('registered')).toEqual(editable('unregistered'));
});

test('what nobody has said yet can be said', () => {
  const document = ['documentType', 'documentNumber'];
  // The document's type is only what the app assumes for a profile without one.
  expect(editable('unregistered', { ...said, documentNumber: '' })).toEqual(
    expect.arrayContaining(document),
  );
  expect(editable('QP', { ...said, documentNumber: '', secondLastName: '' })).toEqual([
    'secondLastName',
    ...document,
    'gender',
    'address',
    'phone',
  ]);
});

const ofEverybody = [
  ...['firstName', 'firstLastName', 'documentType', 'documentNumber', 'email', 'phone'],
  ...['privacityCheck', 'termsAndConditionsCheck'],
];
const ofMembers = ['department', 'city', 'address', 'cqp', 'personalDataCheck'];

test.each<[UserType, boolean, string[]]>([
  ['QP', true, [...ofEverybody, ...ofMembers]],
  ['QP', false, [...ofEverybody, ...ofMembers]],
  ['unregistered', true, [...ofEverybody, ...ofMembers]],
  ['unregistered', false, ofEverybody],
  ['registered', false, [...ofEverybody, 'secondLastName']],
])('what is required: %s, with membership %s', (userType, cqp, fields) => {
  const required = Object.entries(requiredInputSchema).filter(([, rule]) => rule(userType, cqp));
  expect(required.map(([field]) => field).sort()).toEqual([...fields].sort());
});
