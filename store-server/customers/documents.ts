import { newId } from '../cart/newId';
import { Refusal } from '../http/Refusal';
import type { Store } from '../openStore';
import { changeProfile } from './changeProfile';
import { readConditions } from './readConditions';
import type { Customer, Document } from './types';

/** The kind of document that is a customer's profile. */
const profiles = 'CL';

/** How long the search takes to learn of what was written, in milliseconds. */
const searchDelay = 1000;

function ownDocuments({ documents }: Store, customer: Customer, acronym: string): Document[] {
  if (acronym !== profiles) {
    return documents.filter((known) => known.acronym === acronym && known.owner === customer.id);
  }
  const fields = { ...customer.profile, email: customer.email };
  return [{ id: customer.id, acronym, owner: customer.id, versions: [{ since: 0, fields }] }];
}

/**
 * A customer's documents that fulfil all conditions, each with its id among its fields. They are searched as they
 * were a moment ago: a new one isn't there yet, and a deleted one still is.
 */
export function findDocuments(
  store: Store,
  customer: Customer,
  acronym: string,
  where: string,
): Record<string, unknown>[] {
  const moment = Date.now() - searchDelay;
  const known = ownDocuments(store, customer, acronym).flatMap(({ id, versions }) => {
    const version = versions.findLast(({ since }) => since <= moment);
    return version ? [{ ...version.fields, id }] : [];
  });
  return thatFulfil(where, known);
}

/** The kind of the table of extended warranties, which anybody may read. */
export const warrantyTable = 'GE';

export const findWarranties = ({ warranties }: Store, where: string): Record<string, unknown>[] =>
  thatFulfil(
    where,
    warranties.map(({ sku, warranty, lowerRange, upperRange, months }) => ({
      id: `${warrantyTable}-${sku}`,
      plu: sku,
      warrantyPlu: warranty.id,
      upperRange,
      lowerRange,
      warrantyPrice: warranty.offer.price,
      warrantyMonths: months,
    })),
  );

function thatFulfil(where: string, records: Record<string, unknown>[]) {
  const conditions = readConditions(where);
  return records.filter((fields) =>
    conditions.every(([name, value]) => isSame(fields[name], value)),
  );
}

const isSame = (value: unknown, text: string) => String(value).toLowerCase() === text.toLowerCase();

/** Answers the id of the new document, which was written now unless told otherwise. */
export function createDocument(
  store: Store,
  customer: Customer,
  acronym: string,
  fields: Record<string, unknown>,
  since = Date.now(),
): string {
  if (acronym === profiles) {
    changeProfile(customer, fields);
    return customer.id;
  }
  const id = newId();
  // Apps search for active documents, but don't always mark a new one as active.
  store.documents.push({
    id,
    acronym,
    owner: customer.id,
    versions: [{ since, fields: { active: 'true', ...fields } }],
  });
  return id;
}

/** Changes the fields that are given, in the document whose id is among them. */
export function updateDocument(
  store: Store,
  customer: Customer,
  acronym: string,
  { id, ...fields }: Record<string, unknown>,
): string {
  const document = ownDocuments(store, customer, acronym).find((known) => known.id === id);
  if (!document) throw new Refusal(404, `The customer has no document "${id}" of "${acronym}"`);
  if (acronym === profiles) changeProfile(customer, fields);
  else {
    const { versions } = document;
    versions.push({ since: Date.now(), fields: { ...versions.at(-1)?.fields, ...fields } });
  }
  return document.id;
}

/** The kind of what guests and customers say to prove their age: anybody may write it, and nobody reads it. */
export const ageRecords = 'VE';

/** Keeps a proof of age under its id, in the place of what was there. */
export function keepAgeRecord(store: Store, id: string, fields: Record<string, unknown>): void {
  const isOther = (known: Document) => known.acronym !== ageRecords || known.id !== id;
  store.documents = store.documents.filter(isOther);
  const versions = [{ since: Date.now(), fields }];
  store.documents.push({ id, acronym: ageRecords, owner: '', versions });
}
