import { deleteAddress, saveAddress, updateAddress } from '../customers/addresses';
import { changeProfile } from '../customers/changeProfile';
import { closeAccount } from '../customers/closeAccount';
import {
  ageRecords,
  createDocument,
  findDocuments,
  findWarranties,
  keepAgeRecord,
  updateDocument,
  warrantyTable,
} from '../customers/documents';
import { emailOf } from '../customers/emailOf';
import { hasBoughtAsGuest } from '../customers/openAccount';
import { locate } from '../customers/locate';
import { hashPassword, isPassword } from '../customers/passwords';
import { readConditions } from '../customers/readConditions';
import { mustBeSignedIn } from '../customers/signedIn';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import { addressFields } from './addressFields';
import type { Area } from './area';
import { presentAddress, presentProfile } from './presentProfile';

const profileFields = /* GraphQL */ `
  email: String
  firstName: String
  lastName: String
  document: String
  homePhone: String
  birthDate: String
  gender: String
`;

const schema = /* GraphQL */ `
  extend type Query {
    "The signed-in customer; custom fields by their names, with commas between them."
    profile(customFields: String): Profile
    "The customer's own documents, or those of the table of extended warranties."
    documents(
      acronym: String
      fields: [String]
      where: String = ""
      page: Int = 1
      pageSize: Int = 15
      schema: String
    ): [Document]
    "Where an address lies; nothing when the city is unknown, or the street has no number."
    address(city: String!, street: String!): Location
  }
  extend type Mutation {
    updateProfile(fields: ProfileInput, customFields: [ProfileCustomFieldInput]): Profile
    redefinePassword(
      email: String!
      currentPassword: String!
      newPassword: String!
      vtexIdVersion: String
    ): String
    "Always refused: the store knows no other providers."
    oAuth(provider: String!, redirectUrl: String!): String
    saveAddress(address: AddressInput!): ProfileAddress
    updateAddress(id: String, fields: AddressInput): Profile
    deleteAddress(id: String): Profile
    createDocument(acronym: String!, document: DocumentInput): DocumentResponse
    "The document is the one whose id is among the fields."
    updateDocument(acronym: String!, document: DocumentInput): DocumentResponse
  }

  input AddressInput { name: String ${addressFields} }
  input ProfileInput { ${profileFields} }
  input ProfileCustomFieldInput {
    key: String
    value: String
  }
  input DocumentInput {
    fields: [DocumentFieldInput]
  }
  input DocumentFieldInput {
    key: String
    "A text, a number or a truth value."
    value: Json
  }

  type Profile {
    id: ID
    ${profileFields}
    addresses: [ProfileAddress]
    customFields: [KeyValue]
  }
  type ProfileAddress { id: ID cacheId: ID userId: ID name: String ${addressFields} }
  type KeyValue {
    key: String
    value: String
  }
  type Document {
    id: ID
    fields: [KeyValue]
  }
  type DocumentResponse {
    id: ID
    cacheId: ID
    documentId: ID
    href: String
  }
  type Location {
    status: String
    "Longitude, latitude."
    geoCoordinates: [Float]
    neighborhood: String
    postalCode: String
    "The code of the municipality."
    codeDane: String
    state: String
    excludeZone: String
    "The address in its usual spelling."
    dirtrad: String
  }
`;

type Pairs = { key: string; value: unknown }[] | null;
const fromPairs = (pairs?: Pairs) =>
  Object.fromEntries((pairs ?? []).map(({ key, value }) => [key, value]));

const presentDocument = (id: string, acronym: string) => ({
  id,
  cacheId: id,
  documentId: id,
  href: `/api/dataentities/${acronym}/documents/${id}`,
});

/** How many documents it tells at a time, whoever asks for more. */
const mostDocuments = 100;

/** What the store knows of its customers: profiles, addresses and their own documents. */
export const customers: Area = {
  schema,

  resolvers: {
    profile: ({ customFields }, call) =>
      presentProfile(mustBeSignedIn(call), customFields?.split(',')),
    updateProfile({ fields, customFields }, call) {
      const customer = mustBeSignedIn(call);
      const further = fromPairs(customFields);
      changeProfile(customer, { ...fields, ...further });
      return presentProfile(customer, Object.keys(further));
    },
    redefinePassword({ email, currentPassword, newPassword }, call) {
      const customer = mustBeSignedIn(call);
      const { password } = customer;
      const mayChange = password !== undefined && isPassword(currentPassword, password);
      if (emailOf(email) !== customer.email || !mayChange || !newPassword) {
        throw new Refusal(403, 'This password cannot be changed so');
      }
      customer.password = hashPassword(newPassword);
      return 'Success';
    },
    oAuth({ provider }) {
      throw new Refusal(501, `Nobody signs in here with "${provider}"`);
    },

    saveAddress({ address }, call) {
      const customer = mustBeSignedIn(call);
      return presentAddress(saveAddress(customer, address), customer);
    },
    updateAddress({ id, fields }, call) {
      const customer = mustBeSignedIn(call);
      updateAddress(customer, id, fields);
      return presentProfile(customer);
    },
    deleteAddress({ id }, call) {
      const customer = mustBeSignedIn(call);
      deleteAddress(customer, id);
      return presentProfile(customer);
    },
    address: ({ city, street }) => locate(city, street),

    documents({ acronym, fields: wanted, where, page, pageSize: wished }, call) {
      const pageSize = Math.min(wished, mostDocuments);
      const found =
        acronym === warrantyTable
          ? findWarranties(call.store, where)
          : findDocuments(call.store, mustBeSignedIn(call), acronym, where);
      return found.slice((page - 1) * pageSize, page * pageSize).map((fields) => ({
        id: fields.id,
        fields: Object.entries(fields)
          .filter(([key]) => !wanted || wanted.includes(key))
          .map(([key, value]) => ({ key, value })),
      }));
    },
    createDocument({ acronym, document }, call) {
      const fields = fromPairs(document?.fields);
      const id = createDocument(call.store, mustBeSignedIn(call), acronym, fields);
      return presentDocument(id, acronym);
    },
    updateDocument({ acronym, document }, call) {
      const fields = fromPairs(document?.fields);
      const id = updateDocument(call.store, mustBeSignedIn(call), acronym, fields);
      return presentDocument(id, acronym);
    },
  },

  routes: {
    // Apps ask this before anybody signs in, so it tells no more than whether the address is known.
    'GET /api/dataentities/CL/search': ({ store, url }) => {
      const conditions = readConditions(url.searchParams.get('_where') ?? '');
      const email = emailOf(Object.fromEntries(conditions).email);
      // The checkout leaves a record of each guest who has bought, and that is no account.
      return json(hasBoughtAsGuest(store, email) || store.customers.has(email) ? [{ email }] : []);
    },
    'DELETE /v1/api/userservice/account/:id': (call) => {
      const customer = mustBeSignedIn(call);
      // Who has a profile without an id is named by their e-mail address.
      if (![customer.id, customer.email].includes(decodeURIComponent(call.params.id!))) {
        throw new Refusal(403, 'This is the account of somebody else');
      }
      closeAccount(call.store, customer);
      return json({ status: 'success' });
    },
    // What the support team keeps of an account to look into.
    'POST /api/dataentities/SI/documents': (call) => {
      const { email, session, segment, orderFormId } = call.body ?? {};
      const fields = { email, session, segment, orderFormId };
      const id = createDocument(call.store, mustBeSignedIn(call), 'SI', fields);
      return json({ Id: `SI-${id}`, DocumentId: id }, 201);
    },
    [`PUT /api/dataentities/${ageRecords}/documents/:id`]: ({ store, params, body }) => {
      const { id } = params as { id: string };
      keepAgeRecord(store, id, body ?? {});
      return json({ Id: `${ageRecords}-${id}`, DocumentId: id }, 201);
    },
  },
};
