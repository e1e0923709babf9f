import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookTwice } from '@/framework/requests/askHook';
import { readPart, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { askAboutCart } from '../cart/askAboutCart';
import { type IdentityDocument, wasKnown } from '../identity/proveIdentity';
import { dataCountry } from '../places/dataCountry';
import { findDaneByCity } from '../places/findDaneByCity';
import { signedInUser } from '../session/signedInUser';
import { readMyData } from './loadMyData';
import type { UserFormData, UserType } from './UserFormData';

/** The requests of a save, in their order. Each can be sent again without harm. */
export type SaveStep =
  | 'useGetPersonalData'
  | 'useGetHaveData'
  | 'useSetClientProfileData'
  | 'useSetPersonalData'
  | 'useSetBillingAddress';

type SaveOutcome =
  | { came: 'saved' }
  /**
   * The programme knows the document, and wants proof that it is the customer's. Until then a document that was just
   * typed isn't saved.
   */
  | { came: 'unverified' }
  /** What the steps before it saved stays saved. */
  | { came: 'failure'; step: SaveStep; reason?: string }
  /** What wasn't sent by then stays unsent: it would be saved for the next customer of this phone. */
  | { came: 'signed out' };

/**
 * Has the platform and the loyalty programme take down what the customer has entered of themselves. All else stays as it
 * is by now: they may have changed it on another phone.
 */
export async function saveMyData(
  entered: Partial<UserFormData>,
  userType: UserType,
  hooks: CompiledHooks,
): Promise<SaveOutcome> {
  const hasSignedOut = watchForSignOut();
  const known = await readMyData(hooks);
  if (hasSignedOut()) return { came: 'signed out' };
  if (known.came !== 'answer') return failure('useGetPersonalData', known);
  if (known.answer.mustVerify) return { came: 'unverified' };
  const data = { ...known.answer.data, ...trimmed(entered) };
  const knownNumber = signedInUser()?.register ? undefined : known.answer.data.documentNumber;
  const steps = stepsOf(data, userType, hooks);
  if (data.documentNumber !== knownNumber) steps.unshift(checkDocument(data, hooks));
  for (const [step, send] of steps) {
    const reply = await send();
    if (hasSignedOut()) return { came: 'signed out' };
    const status = reply.came === 'answer' ? reply.answer.status : undefined;
    if (status === 'failed token') return { came: 'unverified' };
    if (status !== 'success') return failure(step, reply);
  }
  noteInMachine(data);
  return { came: 'saved' };
}

/** Keyboards put a blank behind a word that they complete. */
const trimmed = (entered: Partial<UserFormData>): Partial<UserFormData> =>
  Object.fromEntries(
    Object.entries(entered).map(([field, value]) => [
      field,
      typeof value === 'string' ? value.trim() : value,
    ]),
  );

const failure = (step: SaveStep, reply: Reply<unknown>): SaveOutcome => ({
  came: 'failure',
  step,
  reason: reply.came === 'refusal' ? reply.reason : undefined,
});

type Step = [SaveStep, send: () => Promise<Reply<{ status?: string }>>];

function stepsOf(data: UserFormData, userType: UserType, hooks: CompiledHooks): Step[] {
  const { firstName, firstLastName, secondLastName, documentType, documentNumber } = data;
  const { gender, birthDate, email, phone } = data;

  // The customer's profile takes their document from here, but only with the e-mail address that they sign in with.
  const clientProfileData = {
    document: documentNumber,
    documentType,
    email: signedInUser()?.email,
    firstName,
    lastName: firstLastName,
    phone,
  };
  const personalData = {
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
  };
  const billingAddress = {
    city: findDaneByCity(data.department, data.city, dataCountry),
    address: data.address,
  };

  const tellCart = (orderFormId: string) =>
    askHookTwice(hooks, 'useSetClientProfileData', { env: { orderFormId }, clientProfileData });
  const tellProgramme = (step: SaveStep, input: object): Step => [
    step,
    () => askHookTwice(hooks, step, { input }),
  ];
  return [
    [
      'useSetClientProfileData',
      async () => readPart(await askAboutCart(tellCart), () => ({ status: 'success' })),
    ],
    tellProgramme('useSetPersonalData', personalData),
    ...(data.cqp ? [tellProgramme('useSetBillingAddress', billingAddress)] : []),
  ];
}

/** Asks whether the document may be somebody else's: in the profile it would keep the customer from their own data. */
const checkDocument = (
  { documentType, documentNumber }: IdentityDocument,
  hooks: CompiledHooks,
): Step => [
  'useGetHaveData',
  async () =>
    readPart(await wasKnown({ documentType, documentNumber }, hooks), (isKnown) => ({
      status: isKnown ? 'failed token' : 'success',
    })),
];

function noteInMachine(data: UserFormData): void {
  const { firstName, firstLastName, secondLastName, documentType, documentNumber } = data;
  const { gender, birthDate, phone } = data;
  stateMachines.send('authentication', 'SET_USER_DATA', {
    user: {
      document: documentNumber,
      documentType,
      typeDocument: documentType,
      firstName,
      lastName: firstLastName,
      secondLastName,
      phone,
      homePhone: phone,
      birthDate,
      gender,
    },
  });
  // Ends a refused sign-up: what was said in it is replaced now.
  stateMachines.send('authentication', 'ON_REGISTER');
}
