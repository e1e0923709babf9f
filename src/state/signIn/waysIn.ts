import type { HookInput, JsonRecord } from '@/framework/documents';

import { providerTokens } from './providerClient';

/** What somebody enters to get into their account. */
export interface Entry {
  email: string;
  /** The code from their e-mail. */
  code?: string;
  /** The customer's password; for a recovery or a new account the one that they want from now on. */
  password?: string;
}

/** What tells one way into an account from another. All that isn't here is the same for all ways. */
export interface WayIn {
  /** The screen's hook that takes the entry and answers with a pair of tokens. */
  hook: string;
  input: (entry: Entry) => HookInput;
  /** What the customer reads when it refuses. */
  refusals: Record<string, string>;
  otherRefusal?: string;
  /** Where an answer says why it refuses, if not under `error` alone. */
  reasonIn?: (answer: JsonRecord) => unknown;
  /** After this refusal the screen takes no other code: the customer begins anew. */
  lastWord?: string;
  /** What the customer reads when it isn't known whether their entry was right. */
  failure?: string;
  /** Opens a new account, with what the customer has said of themselves in the steps before. */
  isSignUp?: boolean;
  /** The right code changes the password: where its answer is lost, the new password says whether it did. */
  setsPassword?: boolean;
  /** The pair is another provider's. The chain's own service can't renew it, so it stays with the customer's record. */
  isForeign?: boolean;
  /** Leaves the notes that an earlier version of the app looks for. */
  leavesNotes?: boolean;
  /** Where its failures are filed. */
  reports?: WayReports;
}

interface WayReports {
  component: string;
  operation: string;
  /**
   * What to file where the access token is missing: the sentence for people, and the service that should have given it.
   */
  accessToken: [mensaje: string, service: string];
  authToken: [mensaje: string, service: string];
  /** What to file for whatever else goes wrong. */
  failure: [tipo: string, mensaje: string, severity?: string];
}

export const wrongCode = 'El código de acceso es incorrecto.\n Revisa e ingrésalo nuevamente.';
export const blocked = 'Por motivos de seguridad hemos\n bloqueado temporalmente su cuenta.';

const blockedForGood = `${blocked}\n Inicia nuevamente el proceso de Registro`;

const newPassword = {
  hook: 'useAuthVtexRecoveryPasswordValidateOtp',
  input: ({ email, code, password }) => ({ login: email, newPassword: password, accesskey: code }),
  refusals: {
    'Datos de acceso incorrectos.': wrongCode,
    'El usuario está bloqueado temporalmente.': blocked,
  },
  setsPassword: true,
} satisfies WayIn;

const usedUp = 'maximum number of attempts';

/** A sign-in with a code of the outside identity provider, which writes its answers as OAuth does. */
const byProvider = {
  hook: 'useValidateOtpAuthCero',
  input: ({ email, code }) => ({ ...providerTokens, username: email, otp: code }),
  refusals: {
    invalid_grant: wrongCode,
    [usedUp]: 'Has alcanzado el número\n máximo de intentos. Por favor,\n Reenvia un nuevo codigo.',
    too_many_attempts: blocked,
  },
  reasonIn: ({ error, error_description }) =>
    error === 'invalid_grant' && String(error_description).includes(usedUp) ? usedUp : error,
  lastWord: blocked,
  isForeign: true,
} satisfies WayIn;

export const waysIn = {
  /** Signing in with a code that the chain's own service has mailed. */
  code: {
    hook: 'useValidateOtpAuthTwo',
    input: ({ email, code }) => ({ login: email, accesskey: code }),
    refusals: {
      'El código OTP es incorrecto.': wrongCode,
      'Error al intentar realizar la operación.': blocked,
    },
    leavesNotes: true,
    reports: {
      component: 'useAuthValidateOtp',
      operation: 'OTP Authentication',
      accessToken: [
        'No se pudo obtener el access token en validateOtpAuthTwo',
        'validateOtpAuthTwo',
      ],
      authToken: ['No se pudo obtener el auth token de VTEX', 'exChangenTokenVtexAuthCero'],
      failure: ['AUTH_FLOW_FAILURE', 'Error general en proceso de autenticación'],
    },
  },

  password: {
    hook: 'useAuthVtexEmailAndPassword',
    input: ({ email, password }) => ({ login: email, password }),
    refusals: {
      'Datos de acceso incorrectos.':
        'El correo o la contraseña es incorrecta.\n Verifica e intenta de nuevo.',
      'El usuario está bloqueado temporalmente.':
        'El usuario está bloqueado temporalmente. \nIntente más tarde.',
    },
    otherRefusal: 'Ocurrió un error. Intenta nuevamente.',
  },

  /** Signing in with a code and a new password, for customers who have forgotten theirs. */
  recovery: {
    ...newPassword,
    leavesNotes: true,
    reports: {
      component: 'useRecoveryPasswordOtp',
      operation: 'OTP_password_recovery',
      accessToken: [
        'No se pudo obtener el access token en recuperación de contraseña',
        'authVtexRecoveryPasswordValidateOtp',
      ],
      authToken: [
        'No se pudo obtener el auth token de VTEX en recuperación',
        'exChangenTokenVtexAuthCero',
      ],
      failure: [
        'PASSWORD_RECOVERY_FAILURE',
        'Error general en proceso de recuperación de contraseña',
      ],
    },
  },

  /** The last step of a sign-up with the chain's own service. */
  register: {
    ...newPassword,
    isSignUp: true,
    reports: {
      component: 'useRegisterPasswordOtp',
      operation: 'OTP_register_with_password',
      accessToken: [
        'No se pudo obtener el access token en registro con contraseña',
        'authVtexRecoveryPasswordValidateOtp',
      ],
      authToken: [
        'No se pudo obtener el auth token de VTEX en registro',
        'exChangenTokenVtexAuthCero',
      ],
      failure: [
        'REGISTRATION_WITH_PASSWORD_FAILURE',
        'Error general en proceso de registro con contraseña',
      ],
    },
  },

  provider: {
    ...byProvider,
    leavesNotes: true,
    reports: {
      component: 'useCustomFormOtp',
      operation: 'OTP_Authentication',
      accessToken: [
        'No se pudo obtener el access token en useCustomFormOtp',
        'useValidateCodeAuthCero',
      ],
      authToken: ['No se pudo obtener el auth token de VTEX', 'useExchangeVtexAuthCero'],
      failure: [
        'AUTH_FLOW_FAILURE',
        'Error general en proceso de autenticación AuthCero',
        'MEDIUM',
      ],
    },
  },

  /** The last step of a sign-up with the outside identity provider, which knows no passwords. */
  providerRegister: {
    ...byProvider,
    refusals: { ...byProvider.refusals, too_many_attempts: blockedForGood },
    lastWord: blockedForGood,
    failure: 'Ocurrió un error durante el Registro.\n Por favor, intenta de nuevo.',
    isSignUp: true,
    reports: {
      component: 'useCustomFormOtpRegister',
      operation: 'OTP Register',
      accessToken: [
        'No se pudo obtener el access token en registro AuthCero',
        'useValidateCodeAuthCero',
      ],
      authToken: [
        'No se pudo obtener el auth token de VTEX en registro',
        'useExchangeVtexAuthCero',
      ],
      failure: ['REGISTRATION_FLOW_FAILURE', 'Error general en proceso de registro AuthCero'],
    },
  },
} satisfies Record<string, WayIn>;

export type WayName = keyof typeof waysIn;
