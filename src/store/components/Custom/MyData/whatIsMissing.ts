/*
 * Builds the one line that tells a customer what still keeps the form from being saved. Empty
 * required fields come before wrong ones, and the two are not mixed in one text.
 */
import type { FieldName } from '@/state/myData/UserFormData';

import type { FormContextValue } from './FormProvider';

const fieldNames: Record<FieldName, string> = {
  firstName: 'nombres',
  firstLastName: 'primer apellido',
  secondLastName: 'segundo apellido',
  documentType: 'tipo de documento',
  documentNumber: 'número de documento',
  gender: 'género',
  birthDate: 'fecha de nacimiento',
  email: 'correo electrónico',
  phone: 'número de celular',
  department: 'departamento',
  city: 'ciudad',
  address: 'dirección',
  cqp: 'si deseas ser cliente Puntos Norvanta',
  privacityCheck: 'política de privacidad',
  personalDataCheck: 'aviso de privacidad',
  termsAndConditionsCheck: 'términos y condiciones',
};

/** How many names a line over the button has room for. */
const mostNames = 3;

/** Why the form can't be saved yet, and the first field that keeps it from that; nothing when it can. */
export function whatIsMissing(
  form: Pick<FormContextValue, 'formData' | 'errors' | 'userType' | 'requiredInputSchema'>,
): { text: string; first: FieldName } | undefined {
  const { formData, errors, userType, requiredInputSchema } = form;
  // Whether a field is required depends on the user type and on the cqp choice. The key order of
  // the schema decides which name is first.
  const required = (Object.keys(requiredInputSchema) as FieldName[]).filter((name) =>
    requiredInputSchema[name](userType, formData.cqp),
  );
  // An unticked box is false and so counts as empty, like ''.
  const empty = required.filter((name) => !formData[name]);
  const wrong = required.filter((name) => errors[name]);
  const [fields, what] = empty.length ? [empty, 'Falta'] : [wrong, 'Revisa'];
  const [first] = fields;
  if (!first) return undefined;

  // Three fields are all named. Of four, two are named and the rest counted: "Falta: nombres,
  // primer apellido y 2 más". So the count is at least 2.
  const shown = fields.length > mostNames ? mostNames - 1 : mostNames;
  const names = fields.slice(0, shown).map((name) => fieldNames[name]);
  const others = fields.length - names.length;
  return { text: `${what}: ${names.join(', ')}${others ? ` y ${others} más` : ''}`, first };
}
