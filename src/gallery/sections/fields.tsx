/*
 * Shows form fields in the states they can be in: empty, filled, in use and with an error. Each
 * piece pairs a field with its props and a state, and inForm wraps it in a react-hook-form form of
 * its own. The form's value, error and focus reach the field through FormProvider, under one
 * shared name. The code resending block is described by name instead and gets its answer from the
 * section's hooks.
 */
import { type ComponentType, useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { FormDatePicker } from '@/store/components/common/StoreForm/fields/FormDatePicker';
import { FormInput } from '@/store/components/common/StoreForm/fields/FormInput';
import { FormPicker } from '@/store/components/common/StoreForm/fields/FormPicker';
import { FormSelect } from '@/store/components/common/StoreForm/fields/FormSelect';

import type { Section } from '../Section';

/**
 * Everything is optional, and an empty state means an untouched field.
 */
interface FieldState {
  value?: unknown;
  /**
   * The text is both the switch and the message: an empty string counts as no error.
   */
  error?: string;
  isFocused?: boolean;
}

/** A field alone in its form, which puts it into a state. */
const inForm = (Field: ComponentType<any>, props: object, state: FieldState = {}) =>
  function FieldInForm() {
    const { value, error, isFocused } = state;
    // The error is handed to the form from outside, so it shows without submitting or validating.
    // The key 'field' has to match the name given to the field and to setFocus, or the state would
    // land on nothing.
    const form = useForm({
      defaultValues: { field: value },
      errors: error ? { field: { type: 'custom', message: error } } : undefined,
    });
    const { setFocus } = form;
    // Focusing waits for an effect because setFocus needs a field that has registered itself,
    // which happens as the children render and mount.
    useEffect(() => {
      if (isFocused) setFocus('field');
    }, [isFocused, setFocus]);
    // The piece's props come after name and style, so material can bring its own style. None of
    // them should set a name, as that would cut the tie with the form's state.
    return (
      <FormProvider {...form}>
        <Field props={{ name: 'field', style: 'form-field', ...props }} />
      </FormProvider>
    );
  };

/**
 * Shared by the focused, filled and failing pieces, so that only the state differs between them.
 */
const email = {
  placeholder: 'Correo electrónico',
  backText: 'nombre@correo.com',
  placeholderTextColor: '#595959',
  iconName: 'email',
  keyboardType: 'email-address',
  autoComplete: 'email',
};
const password = { placeholder: 'Contraseña', isPassword: true, iconName: 'lock' };
const phone = { placeholder: 'Celular', variant: 'phone' };
const material = { placeholder: 'Nombres', variant: 'material', style: 'form-field-material' };
/**
 * The long-text piece spreads this and swaps the default for a text that is not among the options,
 * to see how the picker holds it.
 */
const documentType = {
  placeholder: 'Tipo de documento',
  options: ['C.C', 'C.E', 'Pasaporte', 'NIT'],
  defaultValue: 'C.C',
};
const birthDate = { placeholder: 'Fecha de nacimiento', placeholderInBox: 'DD/MM/AAAA' };

/**
 * The key resendCode under hooks must equal the context of the resend block; it resolves to null
 * at once, so no wait is shown there.
 */
export const fields: Section = {
  title: 'Campos',
  pieces: {
    'default, vacío': inForm(FormInput, { placeholder: 'Apellidos' }),
    'default con ícono, en uso': inForm(FormInput, email, { isFocused: true }),
    'default con ícono, lleno': inForm(FormInput, email, { value: 'camila.rojas@correo.com' }),
    'default con ícono, con error': inForm(FormInput, email, {
      value: 'camila.rojas',
      error: 'Escribe un correo válido',
    }),
    'default, contraseña': inForm(FormInput, password, { value: 'panela-2026' }),
    'phone, vacío': inForm(FormInput, phone),
    'phone, lleno': inForm(FormInput, phone, { value: '3001234567' }),
    'phone, con error': inForm(FormInput, phone, { value: '300', error: 'Faltan números' }),
    'material, vacío': inForm(FormInput, material),
    'material, lleno': inForm(FormInput, material, { value: 'Camila' }),
    'otp-code': inForm(FormInput, { variant: 'otp-code' }, { error: 'El código no es correcto' }),
    'options-list': inForm(FormInput, {
      placeholder: '¿Cómo te enviamos el código?',
      variant: 'options-list',
      list: [
        { title: 'Por correo', description: 'ca···@correo.com', value: 'email' },
        { title: 'Por mensaje', description: '300 ··· 45 67', value: 'sms' },
      ],
    }),
    select: inForm(FormSelect, { placeholder: 'Género', style: 'form-select' }),
    picker: inForm(FormPicker, documentType),
    'picker, con un texto largo': inForm(FormPicker, {
      ...documentType,
      defaultValue: 'Permiso especial por protección temporal (PPT)',
    }),
    'picker, con error': inForm(FormPicker, documentType, { error: 'Elige un documento' }),
    'datepicker, vacío': inForm(FormDatePicker, birthDate),
    'datepicker, lleno': inForm(FormDatePicker, birthDate, { value: '1990-05-12T00:00:00Z' }),
    'datepicker, con error': inForm(FormDatePicker, birthDate, {
      error: 'Cuéntanos cuándo naciste',
    }),
    'resend-otp-code': {
      componentName: 'resend-otp-code',
      props: { context: 'resendCode', style: 'resend-code' },
    },
  },
  hooks: { resendCode: async () => null },
};
