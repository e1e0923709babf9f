/*
 * Shows the steps of signing in: two whole steps as block nodes, then their fields and button
 * alone in particular states. `typed` wraps any field of the same shape and keeps its text, so the
 * field can be edited in the gallery. The first step names `findNobody` as its context, and the
 * section's hook of that name answers with an empty list, as if nobody were registered.
 */
import { type ComponentProps, useState } from 'react';

import { useStyles } from '@/framework/styles/useStyles';
import { CodeField } from '@/store/components/Custom/SignIn/CodeField';
import { PasswordField } from '@/store/components/Custom/SignIn/PasswordField';
import { StepButton } from '@/store/components/Custom/SignIn/StepButton';
import { StepField } from '@/store/components/Custom/SignIn/StepField';

import type { Section } from '../Section';

/**
 * Leaves out the two props that `typed` supplies itself; `value` remains, as the starting text.
 */
type FieldProps = Omit<ComponentProps<typeof StepField>, 'sheet' | 'onChangeText'>;

/**
 * `value` is taken out of the props because it only seeds the state. The rest, such as `message`,
 * stays fixed, so an error remains on show while the text is edited.
 */
const typed = (Field: typeof StepField, { value, ...props }: FieldProps) =>
  function TypedField() {
    const sheet = useStyles('sign-in-step');
    const [text, setText] = useState(value);
    return <Field {...props} sheet={sheet} value={text} onChangeText={setText} />;
  };

/**
 * `autoComplete` follows the spread, so it wins over one passed in. Sharing the type of
 * `StepField` lets it go through `typed`.
 */
const NewPassword: typeof StepField = (props) => (
  <PasswordField {...props} autoComplete="new-password" />
);

/**
 * Overrides come after the defaults, so a piece can change the text or the loading state.
 */
const button = (props: object) =>
  function LoneButton() {
    const sheet = useStyles('sign-in-step');
    return (
      <StepButton sheet={sheet} text="Entrar" isLoading={false} onPress={() => {}} {...props} />
    );
  };

const step = { style: 'sign-in-step', buttonText: 'Entrar' };

export const signIn: Section = {
  title: 'Pasos para entrar',
  pieces: {
    'auth-two-send-code, sin nadie registrado': {
      componentName: 'auth-two-send-code',
      props: {
        ...step,
        context: 'findNobody',
        label: 'Correo electrónico',
        placeholderBox: 'nombre@correo.com',
      },
    },
    'auth-two-validate-otp': {
      componentName: 'auth-two-validate-otp',
      props: { ...step, label: 'Código de acceso', placeholderBox: '6 dígitos' },
    },
    'StepField con ícono': typed(StepField, {
      label: 'Correo electrónico',
      iconName: 'email',
      value: 'camila.rojas@correo.com',
    }),
    'StepField, con un error de dos líneas': typed(StepField, {
      label: 'Correo electrónico',
      value: 'maria.fernanda.gonzalez.restrepo@universidad.edu.co',
      message: 'El correo electrónico no se encuentra registrado en Norvanta.',
    }),
    'CodeField, con error': typed(CodeField, {
      label: 'Código de acceso',
      value: '12345678',
      message: 'Se requiere un código de acceso',
    }),
    PasswordField: typed(NewPassword, { label: 'Contraseña nueva', value: 'Panela-2026' }),
    'StepButton, ocupado': button({ isLoading: true }),
    'StepButton, con un texto largo': button({
      text: 'Crear mi cuenta de Norvanta y entrar con ella a la tienda',
    }),
  },
  hooks: { findNobody: async () => ({ findNobody: [] }) },
};
