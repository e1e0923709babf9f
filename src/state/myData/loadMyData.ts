import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, nothing, type Reply } from '@/framework/requests/Reply';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { loadProfile } from '../customer/loadProfile';
import { plainDocument } from '../customer/plainDocument';
import { plainPhone } from '../customer/plainPhone';
import type { AuthenticationUser } from '../machines/authentication/definition';
import { dataCountry } from '../places/dataCountry';
import { findCityByDane } from '../places/findCityByDane';
import { isSignedIn } from '../session/isSignedIn';
import { saidOnly } from '../session/normalizeUser';
import { signedInUser } from '../session/signedInUser';
import { askAsCustomer } from '../token/askAsCustomer';
import { emptyUserData, type UserFormData } from './UserFormData';

interface MyData {
  data: UserFormData;
  /** The programme knows the customer's document, and tells nothing before they have proved that it is theirs. */
  mustVerify: boolean;
  /** They are a member, and were none when the app last heard of it. */
  hasJoined: boolean;
}

type PersonalData = Partial<
  Record<
    | 'firstName'
    | 'lastName'
    | 'secondLastName'
    | 'documentType'
    | 'documentNumber'
    | 'phone'
    | 'gender'
    | 'birthdate'
    | 'email',
    string
  >
>;

interface PersonalAnswer {
  status?: string;
  isQP?: unknown;
  result?: PersonalData;
}

interface BillingAnswer {
  status?: string;
  result?: { direccion?: string; ciudad?: string };
}

const personalShape: Shape<PersonalData> = {
  firstName: 'text',
  lastName: 'text',
  secondLastName: 'text',
  documentType: 'text',
  documentNumber: 'text',
  phone: 'text',
  gender: 'text',
  birthdate: 'text',
  email: 'text',
};

/** Asks the loyalty programme what it knows of the customer, and has the app know it too. */
export async function loadMyData(hooks: CompiledHooks): Promise<Reply<MyData>> {
  const reply = await readMyData(hooks);
  if (reply.came !== 'answer') return reply;
  const { told, ...myData } = reply.answer;
  if (told) noteInMachine(told);
  return answered(myData);
}

interface ReadData extends MyData {
  /** What the programme itself has said. */
  told?: PersonalData & { isMember: boolean };
}

/** Reads what the programme knows of the customer. A failure gives no empty form: saving that would erase it. */
export async function readMyData(hooks: CompiledHooks): Promise<Reply<ReadData>> {
  if (!isSignedIn()) return nothing;
  // First saves what is left of a sign-up: the programme's empty record would replace it.
  await loadProfile(hooks);
  const user = signedInUser();
  if (!user || user.register === true) return nothing;
  // After a refused sign-up the programme doesn't know the customer yet.
  if (user.register) {
    return answered({ data: dataOfUser(user), mustVerify: false, hasJoined: false });
  }

  const noDocument = { documentNumber: null, documentType: null };
  const known = { ...noDocument, documentNumber: plainDocument(user.document) || null };
  const [personal, billing] = await Promise.all([
    askAboutCustomer<PersonalAnswer>(hooks, 'useGetPersonalData', known),
    askAboutCustomer<BillingAnswer>(hooks, 'useGetBillingAddress', noDocument),
  ]);
  if (personal.came !== 'answer') return personal;
  if (billing.came !== 'answer') return billing;
  // Somebody else can have signed in meanwhile.
  if (signedInUser()?.email !== user.email) return nothing;

  const { status, isQP } = personal.answer;
  const result = ofShape(personalShape, personal.answer.result);
  const mustVerify = status === 'failed token';
  if (!result && (personal.answer.result || !status)) return nothing;
  if (!result) return answered({ data: dataOfUser(user), mustVerify, hasJoined: false });

  const address = ofShape({ direccion: 'text', ciudad: 'text' }, billing.answer.result);
  if (!address && (billing.answer.result || !billing.answer.status)) return nothing;

  const isMember = !!isQP;
  const { direccion = '', ciudad } = address ?? {};
  return answered({
    data: {
      ...dataOf(result, isMember),
      // The programme may write to another e-mail address than the one that they sign in with.
      email: result.email || user.email || '',
      address: direccion,
      ...findCityByDane(ciudad, dataCountry),
    },
    mustVerify,
    hasJoined: user.isAmbrel === false && isQP === true,
    told: { ...result, isMember },
  });
}

/** Asks a service about the customer. It may answer 404 for one without an address, which is no failure. */
async function askAboutCustomer<Answer extends { status?: string }>(
  hooks: CompiledHooks,
  hook: string,
  input: object,
): Promise<Reply<Answer>> {
  const reply = await askAsCustomer(hooks, () => askHookInTime<Answer>(hooks, hook, { input }));
  const isUnknown = reply.came === 'refusal' && reply.status === 404;
  return isUnknown ? answered({ status: 'unknown' } as Answer) : reply;
}

const dataOf = (result: PersonalData, isMember: boolean): UserFormData => ({
  ...emptyUserData,
  firstName: result.firstName ?? '',
  firstLastName: result.lastName ?? '',
  secondLastName: result.secondLastName ?? '',
  documentType: result.documentType ?? '',
  documentNumber: result.documentNumber ?? '',
  phone: plainPhone(result.phone),
  gender: result.gender ?? '',
  birthDate: dayIn(result.birthdate),
  ...consentsOf(isMember),
  cqp: true,
});

/** What the app knows itself, for a customer of whom the programme says nothing. */
function dataOfUser(user: AuthenticationUser): UserFormData {
  const isMember = user.isAmbrel === true;
  const said = (field: 'firstName' | 'lastName' | 'document' | 'homePhone') =>
    saidOnly(user[field]) ?? '';
  return {
    ...emptyUserData,
    firstName: said('firstName'),
    firstLastName: said('lastName'),
    documentType: user.typeDocument ?? '',
    documentNumber: said('document'),
    phone: plainPhone(said('homePhone')),
    birthDate: dayIn(user.birthDate),
    email: user.email ?? '',
    ...consentsOf(isMember),
    cqp: isMember,
  };
}

/** Whoever is a member has agreed to everything. */
const consentsOf = (isMember: boolean) => ({
  privacityCheck: isMember,
  personalDataCheck: isMember,
  termsAndConditionsCheck: isMember,
});

function noteInMachine({ isMember, ...result }: NonNullable<ReadData['told']>) {
  const user = signedInUser() ?? {};
  // A blank notes that the programme was asked, and has no value.
  const noted = (told?: string, known?: string) => (told === undefined ? known : told || ' ');
  const { documentType } = result;
  stateMachines.send('authentication', 'SET_USER_DATA', {
    user: {
      // The machine also fills `customFieldsDocumentType` from `typeDocument`.
      ...(documentType && { documentType, typeDocument: documentType }),
      firstName: noted(result.firstName, user.firstName),
      lastName: noted(result.lastName, user.lastName),
      document: noted(result.documentNumber, user.document),
      // The programme may have one from years ago: it counts once the customer has saved it.
      homePhone: saidOnly(user.homePhone) ?? noted(result.phone, user.homePhone),
      gender: result.gender,
      birthDate: dayIn(result.birthdate),
    },
  });
  stateMachines.send('authentication', 'SET_USER_AMBREL_CLIENT', { isAmbrelCirel: isMember });
}

/**
 * Services write a birth date as a day, or as its midnight somewhere: it is the day as written. Old records have one such
 * as "0001-01-01" for customers who never said theirs.
 */
const dayIn = (written = ''): string =>
  /^(19|2\d)\d{2}-\d{2}-\d{2}/.exec(written.replaceAll('/', '-'))?.[0] ?? '';
