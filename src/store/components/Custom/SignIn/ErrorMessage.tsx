import { useEffect, useEffectEvent, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { MachineName } from '@/framework/machines/types';
import { useStateMachines } from '@/framework/machines/useStateMachines';
import { useStyles } from '@/framework/styles/useStyles';
import { inOneLine } from '@/framework/toasts/toastHost';
import { unclear } from '@/framework/toasts/unclear';
import type { AuthenticationContext } from '@/state/machines/authentication/definition';
import { blocked } from '@/state/signIn/waysIn';
import { LiveText } from '@/store/components/common/primitives';
import { useOnTyping } from '@/store/components/common/StoreForm/useOnTyping';

import { BlockedUserModal, type ModalTexts } from './BlockedUserModal';
import { sayWrong } from './sayWrong';

/** What was wrong: a password, or a code. */
type Kind = 'login' | 'otp';

interface ErrorMessageNode {
  props: {
    style: string;
    /** The machine that hears of failed sign-ins. */
    config: { machineName: MachineName };
    /** The kind of error that this one answers. */
    name: Kind;
    /** What the form says of a wrong entry. Without it that is what the toast says. */
    description?: string;
    /** The field with what was wrong. It turns red and has the text, which stands on a line of its own without one. */
    field?: string;
    blockedUserInfo?: Partial<typeof modals>;
  };
}

const modals = {
  wrongCredentialsModal: {
    title: '¡Atención!',
    text: 'Por motivos de seguridad, si continúa ingresando credenciales incorrectas, su cuenta podría bloquearse temporalmente. \n Le queda 1 intento.',
    textButton: '¿Olvidaste tu contraseña?',
    linkButton: '/auth/recover/vtex-auth-password',
  } as ModalTexts,
  blockedUserModal: {
    title: 'Usuario bloqueado',
    text: 'Por motivos de seguridad hemos bloqueado temporalmente su cuenta...',
    textButton: 'Iniciar como invitado',
    linkButton: '/home',
    linkButtonBack: '/auth/signin/classic',
  } as ModalTexts,
};

const toasts: Record<Kind, string> = {
  login: 'Los datos son incorrectos, revisa tu\n correo electrónico o contraseña.',
  otp: 'El código de acceso es incorrecto\n revisa e ingresalo nuevamente.',
};

/** Tells the error of a field that the service has refused from those that the form finds itself. */
const refused = 'refused';

/**
 * Says in a form what was wrong with a sign-in. A modal warns of the last attempt, and tells when the address is
 * blocked.
 */
export const ErrorMessageOtp = ({ props }: ErrorMessageNode) => (
  <ErrorMessage {...props} told={['login', 'otp']} />
);

/** Says in a form what was wrong with a sign-in, without a word at the top of the screen for a wrong password. */
export const ErrorMessageAuthOtp = ({ props }: ErrorMessageNode) => (
  <ErrorMessage {...props} told={['otp']} />
);

interface ErrorMessageProps {
  /** The kinds of errors that a toast tells too. */
  told: Kind[];
}

function ErrorMessage(props: ErrorMessageNode['props'] & ErrorMessageProps) {
  const { style, config, name, description, field, blockedUserInfo, told } = props;
  const sheet = useStyles(style);
  const { StateMachine } = useCommons();
  const machines = useStateMachines();
  const form = useFormContext();
  const { errors, isSubmitting } = form.formState;
  const user = (StateMachine.getData(config.machineName)?.context as AuthenticationContext)?.user;
  const [line, setLine] = useState<string>();
  /** The record for which the modal was closed: the next answer brings another. */
  const [closedFor, setClosedFor] = useState<typeof user>();

  const hear = useEffectEvent(({ errorMessage, user }: AuthenticationContext) => {
    const kind = errorMessage?.id === 'otp' ? 'otp' : 'login';
    if (kind !== name) return;
    // No text in the form, since the modal says it.
    if (user?.message === 'BlockedUser') setLine('');
    else if (errorMessage?.message === 'BlockedUser') setLine(sayWrong(blocked));
    else if (errorMessage?.message === 'WrongCredentials') {
      const text = description ?? inOneLine(toasts[kind]);
      if (field) form.setError(field, { type: refused, message: text });
      setLine(field ? '' : text);
      if (told.includes(kind)) sayWrong(toasts[kind]);
    } else setLine(unclear);
  });
  // The machine forgets an error right after it has heard of it, before anything is drawn.
  useEffect(
    () =>
      machines.machine(config.machineName)?.onTransition(({ context }, { type }) => {
        if (type === 'LOGIN_ERROR' || type === 'OTP_ERROR') hear(context);
      }),
    [machines, config.machineName],
  );
  // The text stands until the customer types.
  useOnTyping(form, () => {
    setLine(undefined);
    // Also when another field is typed in: that one may have been wrong.
    if (field && errors[field]?.type === refused) form.clearErrors(field);
  });

  const isBlocked = user?.message === 'BlockedUser';
  const isShown =
    line !== undefined && Object.values(errors).every((error) => error?.type === refused);
  const texts = isBlocked ? 'blockedUserModal' : 'wrongCredentialsModal';
  return (
    <>
      {isShown && !!line && (
        <View style={sheet.container}>
          <LiveText style={sheet.text}>{isSubmitting ? '' : line}</LiveText>
        </View>
      )}
      {(isShown || user?.isBlockedResponse) && (
        <BlockedUserModal
          propsBlockedUser={blockedUserInfo?.[texts] ?? modals[texts]}
          showModal={(isBlocked || !!user?.lastAttemptAvailable) && closedFor !== user}
          setShowModal={() => {
            setClosedFor(user);
            setLine(undefined);
          }}
          style={style}
        />
      )}
    </>
  );
}
