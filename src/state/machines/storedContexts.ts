import type { StateMachines } from '@/framework/documents';
import { isRecord } from '@/framework/utilities/isRecord';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import type { AuthenticationUser } from './authentication/definition';

const customer: Shape<AuthenticationUser> = {
  firstName: 'text',
  lastName: 'text',
  secondLastName: 'text',
  document: 'text',
  documentType: 'text',
  typeDocument: 'text',
  homePhone: 'text',
  phone: 'text',
  gender: 'text',
  birthDate: 'text',
  employeeCode: 'text',
};

const mayBeText = (value: unknown) => typeof (value ?? '') === 'string';

const isStore = (setting: unknown) =>
  isRecord(setting) && typeof setting.sc === 'number' && typeof setting.active === 'boolean';

/** What can be used of the contexts that an earlier run has stored: the whole app leans on these. */
export const storedContexts: StateMachines['storedContexts'] = {
  authentication(context) {
    const { user } = context;
    if (!user) return context;
    // Else nobody knows whose record it is.
    const isSomebodys = isRecord(user) && [user.id, user.email].every(mayBeText);
    return isSomebodys ? { ...context, user: ofShape(customer, user) } : undefined;
  },

  // The platform tells of both stores at each start, and the cart in which of them the customer is.
  settingsStore: (context) =>
    Array.isArray(context.settings) && context.settings.every(isStore) ? context : undefined,

  // What was loading then has ended with its run.
  cartManager: (context) => ({ ...context, loading: false }),
};
