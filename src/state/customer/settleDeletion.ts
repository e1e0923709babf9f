import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { ask } from '@/framework/requests/ask';
import { readJson } from '@/framework/requests/readJson';
import { explain, tell } from '@/framework/toasts/topToasts';

import { signedInUser } from '../session/signedInUser';

/**
 * Tells customers what came of the deletion of their account, and rejects unless it is gone. The answer may have
 * been lost on its way: then the account is gone if nobody is known by its address any more.
 */
export async function settleDeletion({ status }: { status?: string }): Promise<void> {
  const { email = '' } = signedInUser() ?? {};
  const found = status === 'success' ? undefined : await findCustomers(email);
  if (found?.came === 'answer' && found.answer.length > 0) {
    fail('No pudimos eliminar tu cuenta. Inténtalo de nuevo en unos minutos.');
  }
  if (found && found.came !== 'answer') {
    fail('No sabemos si tu cuenta se eliminó. Revisa tu conexión e inténtalo de nuevo.');
  }
  tell('Eliminamos tu cuenta.');
}

function fail(text: string): never {
  explain(text);
  throw new Error('The account is not known to be gone');
}

const findCustomers = (email: string) =>
  ask<unknown[]>(
    async (signal) => {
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
    },
    { twice: true },
  );
