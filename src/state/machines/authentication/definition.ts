import type { MachineDefinition } from '@/framework/documents';

/** The customer, or the guest who left an e-mail. The steps of a sign-in fill the record one by one. */
export interface AuthenticationUser {
  id?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  secondLastName?: string;
  document?: string;
  documentType?: string;
  typeDocument?: string;
  /** The document type as the platform's profile keeps it; the personal-data form sends no list. */
  customFieldsDocumentType?: DocumentTypeField | DocumentTypeField[];
  homePhone?: string;
  phone?: string;
  gender?: string;
  birthDate?: string;
  isEmployee?: boolean;
  employeeCode?: string;
  /** Whether the customer holds the loyalty card. Missing until that is known. */
  isAmbrel?: boolean;
  /** Whether the profile was loaded. */
  onLoaderData?: boolean;
  /** What the profile said when it was last read. */
  lastProfile?: AuthenticationUser;
  /** Whether a sign-up is being completed. "refused" when the platform won't have what the customer said in it. */
  register?: boolean | 'refused';
  /** What somebody had said in a sign-up when they got in by another way. It fills what their profile lacks. */
  leftSignUp?: SignUpData;
  /** Whether the customer has asked for the deletion of their account. */
  isLeaving?: boolean;
  /** The last code that went to each address while somebody gets into an account. */
  mailedCodes?: Record<string, MailedCode | undefined>;
  utm?: unknown;
  businessData?: unknown;

  // Credentials; they are never stored in the clear, as far as `credentialFields` names them.
  authenticationToken?: string;
  refreshToken?: string;
  accessTokenAuth?: string;
  currentPassword?: string;
  /** When the sign-in expires, on the clock of `getCurrentDate`. */
  expiresIn?: number | null;

  // The platform's answer to the last failed attempt.
  message?: string;
  lastAttemptAvailable?: boolean;
  isBlockedResponse?: boolean;
}

/** What a sign-up asks for, as far as it was entered. */
export type SignUpData = Pick<
  AuthenticationUser,
  'firstName' | 'lastName' | 'typeDocument' | 'document' | 'homePhone' | 'birthDate'
>;

/**
 * A code that a customer was to get. Another one would void it while they read their mail, so their record has it from
 * before it was asked for until it is used up, also over restarts.
 */
export interface MailedCode {
  /** The service that mailed it, if somebody signs up with it: the others don't accept it. */
  service?: 'chain' | 'provider' | 'platform';
  /** When it was asked for. */
  at: number;
  /** Whether the request for it got no answer: then the code may have been mailed or not. */
  isDoubtful?: boolean;
  /** The path of the screen that waits for it. */
  screen?: string;
}

interface DocumentTypeField {
  key: 'documentType';
  value: string;
}

export interface AuthenticationContext {
  /** Where the last outcome leads: "/", "/login" or nowhere. */
  newLink: string | null;
  user: AuthenticationUser | null;
  errorMessage: { id: string; message: string } | null;
}

/** Who gives up a sign-in and goes on to pay is a guest again. */
const asGuest = { target: 'unauthorized', actions: ['emailGuest'] };

export const authentication: MachineDefinition = {
  config: {
    id: 'authentication',
    initial: 'unauthorized',
    context: { newLink: null, user: null, errorMessage: null } satisfies AuthenticationContext,
    states: {
      unauthorized: {
        on: {
          LOGIN: { target: 'loading', actions: ['onLoading'] },
          EMAIL_GUEST: { actions: ['emailGuest'] },
          REDIRECT_TO_DEFAULT_PAGE: { actions: ['redirectDefault'] },
        },
      },
      loading: {
        on: {
          LOGIN: { actions: ['onLoading'] },
          LOGIN_SUCCESS: { target: 'authorized', actions: ['onSuccess'] },
          EMAIL_GUEST: asGuest,
          LOGIN_ERROR: { actions: ['onError'] },
          OTP_ERROR: { actions: ['onError'] },
          ERROR_CLEAN: { target: 'isInvalid', actions: ['onErrorClean'] },
          SAVE_AUTHSTATUS: { actions: ['saveAuthStatus'] },
          CLEAR_USER: { actions: ['clearUser'] },
          ON_REGISTER: { actions: ['onRegister'] },
          SET_USER_DATA: { actions: ['setUserData'] },
          SEND_EXPIRES_IN: { actions: ['sendExpiresIn'] },
          LOGIN_BUSINESS_DATA: { actions: ['setBusinessData'] },
          LOGIN_UTM: { actions: ['setUTM'] },
        },
      },
      isInvalid: {
        on: {
          LOGIN: { target: 'loading', actions: ['onLoading'] },
          OTP_ERROR: { actions: ['onError'] },
          ERROR_CLEAN: { target: 'loading', actions: ['onErrorClean'] },
          EMAIL_GUEST: asGuest,
          CLEAR_USER: { actions: ['clearUser'] },
        },
      },
      authorized: {
        on: {
          LOGOUT: { target: 'unauthorized', actions: ['logout'] },
          ON_REGISTER: { actions: ['onRegister'] },
          SET_USER_AMBREL_CLIENT: { actions: ['setAmbrelClient'] },
          SET_USER_DATA: { actions: ['setUserData'] },
          SEND_EXPIRES_IN: { actions: ['sendExpiresIn'] },
          LOGIN_BUSINESS_DATA: { actions: ['setBusinessData'] },
          LOGIN_UTM: { actions: ['setUTM'] },
        },
      },
    },
  },
  options: {
    actions: ['setUTM', 'setBusinessData', 'onLoading', 'onSuccess', 'onError', 'onErrorClean'],
  },
};
