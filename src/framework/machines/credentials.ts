import { protectedStorage } from '@/device/protectedStorage';

import type { JsonRecord } from '../documents';
import { isRecord } from '../utilities/isRecord';

/** What the signed-in customer's record holds and plain storage must not. */
const credentialFields = [
  'authenticationToken',
  'refreshToken',
  'accessTokenAuth',
  'currentPassword',
];
const key = 'authentication-credentials';

/** The text under the key, as far as it is known: protected storage is slow and users change often. */
let stored: string | null | undefined;
/** Whether the customer goes without credentials because those that lie there couldn't be read. */
let areUnread = false;

/**
 * The context without its user's credentials. These go into the protected storage, and those that the
 * user no longer has leave it; when that fails, the next call tries again.
 */
export async function setCredentialsAside(context: JsonRecord): Promise<JsonRecord> {
  const user = Object.entries(isRecord(context.user) ? context.user : {});
  const isCredential = ([field]: [string, unknown]) => credentialFields.includes(field);
  const credentials = user.filter((entry) => isCredential(entry) && entry[1]);
  const text = credentials.length ? JSON.stringify(Object.fromEntries(credentials)) : null;
  const plain = isRecord(context.user)
    ? { ...context, user: Object.fromEntries(user.filter((entry) => !isCredential(entry))) }
    : context;

  // Still good at the next start, unless the customer signs out or gets others.
  if (areUnread && isRecord(context.user) && !text) return plain;
  areUnread = false;
  if (text !== stored) {
    stored = undefined;
    try {
      await (text ? protectedStorage.setItem(key, text) : protectedStorage.removeItem(key));
      stored = text;
    } catch {}
  }
  return plain;
}

/** The context with its user's credentials, as far as they can be read. */
export async function putCredentialsBack(context: JsonRecord): Promise<JsonRecord> {
  if (!isRecord(context.user)) return context;
  try {
    areUnread = true;
    stored = await protectedStorage.getItem(key);
    areUnread = false;
    return { ...context, user: { ...context.user, ...JSON.parse(stored ?? '{}') } };
  } catch {
    return context;
  }
}
