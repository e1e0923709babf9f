import { codeOfDocument } from '@/state/customer/documentNames';
import { plainPhone } from '@/state/customer/plainPhone';
import type { FieldName, FieldValue, UserFormData } from '@/state/myData/UserFormData';

export const genderNames: Readonly<Record<string, string>> = { M: 'Masculino', F: 'Femenino' };

/** What changes in the form when a customer enters a value: of a list they choose what they read. */
export function changesBy(
  name: FieldName,
  value: FieldValue,
  { department }: UserFormData,
): Partial<UserFormData> {
  const text = String(value);
  switch (name) {
    case 'gender':
      return { gender: text === genderNames.M ? 'M' : 'F' };
    case 'documentType':
      return { documentType: codeOfDocument(text) };
    case 'documentNumber':
      // Many write a number as it stands on their document: with dots.
      return { documentNumber: text.replace(/[^a-z\d]/gi, '') };
    case 'phone':
      return { phone: plainPhone(text) };
    case 'department':
      return { department: text, city: '' };
    // Cities go with their department, since several have the same name.
    case 'city':
      return { department, city: text };
    default:
      return { [name]: value };
  }
}
