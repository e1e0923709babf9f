import type { MachineAction } from '@/framework/documents';
import { getCurrentDate } from '@/framework/utilities/getCurrentDate';

import { withoutUnsaid } from '../../session/normalizeUser';
import type { AuthenticationContext, AuthenticationUser } from './definition';

/** What a mapping leaves in place of a birth date that the profile lacks. */
const missingBirthDate = 'profile.birthDate';

const actions: Record<string, MachineAction> = {
  onLoading(context: AuthenticationContext, { user }) {
    if (user) context.user = user;
  },

  onSuccess(context: AuthenticationContext, { reverse }) {
    context.newLink = reverse ? '/' : null;
    context.errorMessage = null;
  },

  onError(context: AuthenticationContext, { reverse, error, errorMessage }) {
    context.newLink = reverse ? null : '/login';
    context.errorMessage = error ?? errorMessage ?? null;
  },

  onErrorClean(context: AuthenticationContext) {
    context.errorMessage = null;
  },

  saveAuthStatus(context: AuthenticationContext, { authStatus }) {
    if (!authStatus || authStatus.message === 'Success') return;
    context.user = { ...context.user, ...authStatus };
  },

  clearUser(context: AuthenticationContext) {
    const email = context.user?.email;
    context.user = email ? { email } : null;
  },

  /** Forgets the birth date unless it is sent again, except while a sign-up is being completed. */
  setUserData(context: AuthenticationContext, { user: told }) {
    if (!told) return;
    // The whole record comes back at times, and is no reading.
    const isReading = told.onLoaderData && !told.lastProfile;
    const fields = isReading ? joinProfile(context.user ?? {}, told) : told;
    const user: AuthenticationUser = withoutUnsaid({ ...context.user, ...fields });
    const hasBirthDate = fields.birthDate ? fields.birthDate !== missingBirthDate : !!user.register;
    if (!hasBirthDate) delete user.birthDate;
    if (fields.typeDocument) {
      user.customFieldsDocumentType = [{ key: 'documentType', value: fields.typeDocument }];
    }
    context.user = user;
  },

  setAmbrelClient(context: AuthenticationContext, { isAmbrelCirel }) {
    context.user = { ...context.user, isAmbrel: isAmbrelCirel };
  },

  logout(context: AuthenticationContext) {
    context.user = null;
  },

  /** Notes when the sign-in expires. Its code is used up by then, so nobody is led back to the screen for it. */
  sendExpiresIn(context: AuthenticationContext, { user }) {
    context.user = { ...context.user, expiresIn: expiryOf(user), mailedCodes: undefined };
  },

  redirectDefault(_context, { url, utils }) {
    utils.Navigation.linkTo(url);
  },

  emailGuest(context: AuthenticationContext, { email }) {
    context.user = { email, firstName: ' ', lastName: ' ', document: ' ', homePhone: ' ' };
  },

  onRegister(context: AuthenticationContext) {
    delete context.user?.register;
  },

  setUTM(context: AuthenticationContext, { user }) {
    if (user?.utm && context.user) context.user.utm = user.utm;
  },

  setBusinessData(context: AuthenticationContext, { user }) {
    if (user?.businessData && context.user) context.user.businessData = user.businessData;
  },
};

export default actions;

/**
 * A profile as it was read, but for what it said the last time already: the customer may have corrected that on this phone
 * since, or the loyalty programme may have told what it lacks. A field that it doesn't say is no news, since it can be
 * answered in part.
 */
function joinProfile(user: AuthenticationUser, read: AuthenticationUser): AuthenticationUser {
  const known: Record<string, unknown> = { ...user };
  const last: Record<string, unknown> = { ...user.lastProfile };
  const told = withoutUnsaid(read);
  /** What stands for a field that the profile lacks. */
  const guesses: Record<string, unknown> = {
    firstName: told.email?.split('@')[0],
    birthDate: missingBirthDate,
    typeDocument: told.document ? undefined : told.typeDocument,
  };
  const said = Object.entries(told).filter(
    ([name, value]) => String(value).trim() && value !== guesses[name],
  );
  const unknown = Object.entries(told).filter(([name]) => !String(known[name] ?? '').trim());
  const news = said.filter(([name, value]) => value !== last[name]);
  return {
    birthDate: user.birthDate,
    ...Object.fromEntries([...unknown, ...news]),
    lastProfile: { ...last, ...Object.fromEntries(said) },
  };
}

interface Expiry {
  /** A lifetime in seconds; a date when a refresh token comes with it. */
  expiresIn?: number | string;
  refreshToken?: string;
}

/** Null when it is unknown: an answer may lack it, and then leaves a text that is no time. */
function expiryOf({ expiresIn, refreshToken }: Expiry = {}): number | null {
  if (!expiresIn) return null;
  const time = refreshToken
    ? new Date(expiresIn).getTime()
    : (Math.floor(getCurrentDate() / 1000) + Number(expiresIn)) * 1000;
  return Number.isNaN(time) ? null : time;
}
