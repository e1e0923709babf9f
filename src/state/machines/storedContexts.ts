import type { StateMachines } from '@/framework/documents';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { withoutUnsaid } from '../session/normalizeUser';
import type { AuthenticationUser, SignUpData } from './authentication/definition';

const signUpData: Shape<SignUpData> = {
  firstName: 'text',
  lastName: 'text',
  typeDocument: 'text',
  document: 'text',
  homePhone: 'text',
  birthDate: 'text',
};

const customer: Shape<AuthenticationUser> = {
  ...signUpData,
  id: 'text',
  email: 'text',
  secondLastName: 'text',
  documentType: 'text',
  phone: 'text',
  gender: 'text',
  employeeCode: 'text',
  leftSignUp: signUpData,
};

/** What can be used of the contexts that an earlier run has stored: the whole app leans on these. */
export const storedContexts: StateMachines['storedContexts'] = {
  authentication(context) {
    const stored = context.user as AuthenticationUser | null;
    if (!stored) return context;
    const user = ofShape<AuthenticationUser>(customer, stored);
    // If the stored e-mail address can't be read, it isn't known whose record this is.
    return user && (user.email || !stored.email)
      ? { ...context, user: withoutUnsaid(user) }
      : undefined;
  },

  // Settings that can't be read are dropped: at each start the platform tells them, and the cart in which store the
  // customer is.
  settingsStore: ({ settings, ...context }) =>
    Array.isArray(settings) &&
    settings.every((store) => typeof store?.sc === 'number' && typeof store.active === 'boolean')
      ? { ...context, settings }
      : undefined,

  // What was loading then has ended with its run.
  cartManager: (context) => ({ ...context, loading: false }),
};
