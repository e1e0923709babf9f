/** What the form "Mis datos" holds. */
export interface UserFormData {
  firstName: string;
  firstLastName: string;
  secondLastName: string;
  /** A code, such as "CC". */
  documentType: string;
  documentNumber: string;
  /** "M" or "F"; empty until the customer has said it. */
  gender: string;
  /** A day of the calendar, such as "1990-05-12", the same in every time zone. */
  birthDate: string;
  email: string;
  phone: string;
  department: string;
  city: string;
  address: string;
  /** Whether the customer is in the loyalty programme, or wants to be. */
  cqp: boolean;
  privacityCheck: boolean;
  personalDataCheck: boolean;
  termsAndConditionsCheck: boolean;
}

export type FieldName = keyof UserFormData;
export type FieldValue = UserFormData[FieldName];

/** "QP" are the members of the loyalty programme. */
export type UserType = 'QP' | 'registered' | 'unregistered';

export const emptyUserData: UserFormData = {
  firstName: '',
  firstLastName: '',
  secondLastName: '',
  documentType: '',
  documentNumber: '',
  gender: '',
  birthDate: '',
  email: '',
  phone: '',
  department: '',
  city: '',
  address: '',
  cqp: false,
  privacityCheck: false,
  personalDataCheck: false,
  termsAndConditionsCheck: false,
};
