import { isEmailAddress } from '../signIn/isEmailAddress';
import type { FieldName, FieldValue, UserFormData, UserType } from './UserFormData';

/** What is wrong with a value; nothing when it passes. */
type ValidationRule = (value: FieldValue) => string | undefined;
export type ValidationSchema = Partial<Record<FieldName, ValidationRule>>;

const needed =
  (message: string): ValidationRule =>
  (value) =>
    value ? undefined : message;

/** The message of the first test that a text fails. An empty one fails the first. */
const texts =
  (...tests: [isRight: (text: string) => boolean, message: string][]): ValidationRule =>
  (value) =>
    tests.find(([isRight]) => !isRight(String(value || '')))?.[1];

const isGiven = (text: string) => text !== '';

export const validationSchema: ValidationSchema = {
  firstName: needed('El nombre es requerido.'),
  firstLastName: needed('El apellido es requerido.'),
  secondLastName: needed('El apellido es requerido.'),
  documentType: needed('El tipo de documento es requerido.'),
  documentNumber: needed('La cedula es requerida.'),
  department: needed('El departamento es requerido.'),
  city: needed('La ciudad es requerida.'),
  address: needed('La dirección es requerida.'),
  birthDate: needed('La fecha de nacimiento es requerida.'),
  gender: needed('el genero es requerido.'),
  email: texts(
    [isGiven, 'El email es requerido.'],
    [(text) => isEmailAddress(text, 'loyalty'), 'Email no válido.'],
  ),
  phone: texts(
    [isGiven, 'El telfono es requerido'],
    [(text) => !text.startsWith('0'), 'El primer numero no puede ser 0'],
    [(text) => /^\d+$/.test(text), 'Debe contener solo numeros'],
    [(text) => text.length >= 10, 'Debe tener mínimo 10 números'],
  ),
};

type EditableRule = (userType: UserType, initialData: UserFormData) => boolean;
export type EditableSchema = Partial<Record<FieldName, EditableRule>>;

const always = () => true;

/** A field that is still empty can always be filled in: without a document the customer couldn't even pay. */
const orEmpty =
  (field: FieldName, isEditable: (userType: UserType) => boolean = () => false): EditableRule =>
  (userType, initialData) =>
    isEditable(userType) || !initialData[field];

/** Whether the customer isn't a member: the programme has checked who its members are. */
const isOutside = (userType: UserType) => userType !== 'QP';

export const editableInputsSchema: EditableSchema = {
  firstName: orEmpty('firstName', isOutside),
  firstLastName: orEmpty('firstLastName', isOutside),
  secondLastName: orEmpty('secondLastName', isOutside),
  // Without a number the type can be changed: it is only what the app assumes for a profile without one.
  documentType: (_, { documentType, documentNumber }) => !documentType || !documentNumber,
  documentNumber: orEmpty('documentNumber'),
  birthDate: orEmpty('birthDate', isOutside),
  gender: always,
  address: always,
  email: () => false,
  phone: always,
};

/** The rules for a customer whose sign-up was refused: anything that they said can be the reason. */
export const refusedInputsSchema: EditableSchema = {
  ...editableInputsSchema,
  documentType: always,
  documentNumber: always,
};

type RequiredRule = (userType: UserType, cqp: boolean) => boolean;
export type RequiredSchema = Record<FieldName, RequiredRule>;

const never = () => false;
/** Required of members of the programme, and of customers who are about to join. */
const forMembers: RequiredRule = (userType, cqp) => userType === 'QP' || cqp;

export const requiredInputSchema: RequiredSchema = {
  firstName: always,
  firstLastName: always,
  secondLastName: (userType) => userType === 'registered',
  documentType: always,
  documentNumber: always,
  birthDate: never,
  gender: never,
  email: always,
  phone: always,
  department: forMembers,
  city: forMembers,
  address: forMembers,
  cqp: forMembers,
  privacityCheck: always,
  personalDataCheck: forMembers,
  termsAndConditionsCheck: always,
};
