import type { FieldName, FieldValue, UserFormData } from '@/state/myData/UserFormData';

/** The form after a field has got another value. */
export function changeField(data: UserFormData, name: FieldName, value: FieldValue): UserFormData {
  if (name === 'gender') return { ...data, gender: value === 'Masculino' ? 'M' : 'F' };
  // Many write a number as it stands on their document: with dots.
  if (name === 'documentNumber') {
    return { ...data, documentNumber: String(value).replace(/[^a-z\d]/gi, '') };
  }
  if (name === 'department') return { ...data, department: String(value), city: '' };
  return { ...data, [name]: value };
}
