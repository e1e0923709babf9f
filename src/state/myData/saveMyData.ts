import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookTwice } from '@/framework/requests/askHook';
import type { Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { askAboutCart } from '../cart/askAboutCart';
import { dataCountry } from '../places/dataCountry';
import { findDaneByCity } from '../places/findDaneByCity';
import type { UserFormData, UserType } from './UserFormData';

/** The three requests of a save, in their order. Each can be sent again without harm. */
export type SaveStep = 'useSetClientProfileData' | 'useSetPersonalData' | 'useSetBillingAddress';

export type SaveOutcome =
  | { came: 'saved' }
  /** The programme knows the document that was typed, and wants proof that it is the customer's. */
  | { came: 'unverified' }
  /** What the steps before it saved stays saved. */
  | { came: 'failure'; step: SaveStep; reason?: string };

interface Status {
  status?: string;
}

/** Has the platform and the loyalty programme take down what the customer says of themselves. */
export async function saveMyData(
  data: UserFormData,
  userType: UserType,
  hooks: CompiledHooks,
): Promise<SaveOutcome> {
  const hasSignedOut = watchForSignOut();
  const { firstName, firstLastName, secondLastName, documentType, documentNumber } = data;
  const { gender, birthDate, email, phone } = data;

  // The customer's profile gets their document from here.
  const clientProfileData = {
    document: documentNumber,
    documentType,
    email,
    firstName,
    lastName: firstLastName,
    phone,
  };
  const inCart = await askAboutCart((orderFormId) =>
    askHookTwice(hooks, 'useSetClientProfileData', { env: { orderFormId }, clientProfileData }),
  );
  if (inCart.came !== 'answer') return failure('useSetClientProfileData', inCart);

  const personal = await askHookTwice<Status>(hooks, 'useSetPersonalData', {
    input: {
      firstName,
      lastName: firstLastName,
      secondLastName,
      birthdate: birthDate,
      gender,
      phone,
      electronica: false,
      email,
      privacityCheck: data.privacityCheck,
      termsAndConditionsCheck: data.termsAndConditionsCheck,
      personalDataCheck: userType === 'QP' || data.personalDataCheck,
    },
  });
  const refusal = refusalOf('useSetPersonalData', personal);
  if (refusal) return refusal;

  if (data.cqp) {
    const billing = await askHookTwice<Status>(hooks, 'useSetBillingAddress', {
      input: {
        city: findDaneByCity(data.department, data.city, dataCountry),
        address: data.address,
      },
    });
    const refusal = refusalOf('useSetBillingAddress', billing);
    if (refusal) return refusal;
  }

  // The next customer of this phone has a record of their own.
  if (!hasSignedOut()) {
    stateMachines.send('authentication', 'SET_USER_DATA', {
      user: {
        document: documentNumber,
        documentType,
        typeDocument: documentType,
        email,
        firstName,
        lastName: firstLastName,
        secondLastName,
        phone,
        homePhone: phone,
        birthDate,
        gender,
      },
    });
  }
  return { came: 'saved' };
}

const failure = (step: SaveStep, reply: Reply<unknown>): SaveOutcome => ({
  came: 'failure',
  step,
  reason: reply.came === 'refusal' ? reply.reason : undefined,
});

/** Why a step of the programme's service hasn't saved; nothing when it has. */
function refusalOf(step: SaveStep, reply: Reply<Status>): SaveOutcome | undefined {
  const status = reply.came === 'answer' ? reply.answer.status : undefined;
  if (status === 'success') return undefined;
  return status === 'failed token' ? { came: 'unverified' } : failure(step, reply);
}
