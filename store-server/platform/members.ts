import { mustBeSignedIn } from '../customers/signedIn';
import { json } from '../http/json';
import type { Call } from '../http/types';
import type { Area } from './area';

/**
 * The signed-in customer, if that document is theirs: nobody learns anything about others. These services write it
 * without dots, whatever the profile does.
 */
export function ownerOf(call: Call, document: unknown) {
  const customer = mustBeSignedIn(call);
  const own = String(customer.profile.document).replaceAll('.', '');
  return document && String(document) === own ? customer : undefined;
}

/** Nobody is found by a type of document such as "(CC)Cédula de ciudadanía". */
const isCode = (type: unknown): boolean => /^[A-Z]{2}$/.test(String(type));

/** Who holds the loyalty card, and who works for the chain. */
export const members: Area = {
  routes: {
    'POST /v1/api/userservice/membership': (call) => {
      const { documentNumber, documentType } = call.body ?? {};
      const isMember = isCode(documentType) && ownerOf(call, documentNumber)?.isMember;
      return json(
        isMember
          ? { status: 'success' }
          : { status: 'error', message: 'El documento no pertenece al programa' },
      );
    },

    'GET /v1/api/userservice/membership/own': (call) =>
      json({ isQPToken: mustBeSignedIn(call).isMember }),

    'POST /v1/api/userservice/employees': (call) => {
      const code = ownerOf(call, call.body?.numeroDocumento)?.employeeCode;
      return json({ code: 200, result: [{ empleado: !!code, codigo_empleado: code ?? null }] });
    },
  },
};
