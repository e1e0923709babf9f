import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';
import { readJson } from '@/framework/requests/readJson';
import { nothing, type Reply } from '@/framework/requests/Reply';
import { explain, tell } from '@/framework/toasts/topToasts';

import { signedInUser } from '../session/signedInUser';

export const tellDeletion = (): void => tell('Eliminamos tu cuenta.');

/** Tells customers what came of the deletion of their account, and rejects unless it is gone. */
export async function settleDeletion({ status }: { status?: string }): Promise<void> {
  if (status !== 'success') await mustBeGone(signedInUser()?.email);
  tellDeletion();
}

let isUnderWay = false;

/** Whether the deletion of an account is under way. What started it tells the customer what came of it. */
export const isDeletionUnderWay = (): boolean => isUnderWay;

/** Has an account deleted. That is noted before: the app may be closed before it hears what came of it. */
export async function requestDeletion(work: () => unknown): Promise<void> {
  const user = { birthDate: signedInUser()?.birthDate, isLeaving: true };
  stateMachines.send('authentication', 'SET_USER_DATA', { user });
  isUnderWay = true;
  try {
    await work();
  } finally {
    isUnderWay = false;
  }
}

/** Whether the platform says that it has no account with this e-mail address any more. False without an answer. */
export async function isAccountGone(email: string | undefined): Promise<boolean> {
  const found = await findCustomers(email);
  return found.came === 'answer' && found.answer.length === 0;
}

/** Rejects unless the account is gone. It can be gone although the answer to its deletion was lost. */
async function mustBeGone(email: string | undefined): Promise<void> {
  const found = await findCustomers(email);
  if (found.came !== 'answer') {
    fail('No sabemos si tu cuenta se eliminó. Revisa tu conexión e inténtalo de nuevo.');
  }
  if (found.answer.length > 0) {
    fail('No pudimos eliminar tu cuenta. Inténtalo de nuevo en unos minutos.');
  }
}

function fail(text: string): never {
  explain(text);
  throw new Error('The account is not known to be gone');
}

async function findCustomers(email: string | undefined): Promise<Reply<unknown[]>> {
  // Whoever has signed out meanwhile has left no address to ask for.
  if (!email) return nothing;
  return ask<unknown[]>(async (signal) => {
    const {
      domain,
      'X-VTEX-API-AppKey': key,
      'X-VTEX-API-AppToken': token,
    } = commerceConfig.variables;
    const path = `/api/dataentities/CL/search?_fields=email&_where=email=${encodeURIComponent(email)}`;
    const headers = {
      Accept: 'application/vnd.vtex.masterdata.v10.profileSchema+json',
      ...(key && token && { 'X-VTEX-API-AppKey': key, 'X-VTEX-API-AppToken': token }),
    };
    return readJson(await httpRequest(domain + path, { headers, signal }));
  });
}
