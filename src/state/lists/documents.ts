import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, readPart, refusal, type Reply } from '@/framework/requests/Reply';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { askAsCustomer } from '../token/askAsCustomer';

/** The two kinds of records: the customer's lists, and the products in them. */
export type Kind = 'WL' | 'WI';

/** A record that the platform keeps for the customer. */
export interface MasterDataDocument {
  id: string;
  /** The record's values, in any order. */
  fields: { key: string; value: string }[];
}

const documentsShape: Shape<MasterDataDocument[]> = [
  { id: 'text', fields: [{ key: 'text', value: 'text' }] },
];

export const fieldOf = ({ fields }: MasterDataDocument, name: string): string | undefined =>
  fields?.find(({ key }) => key === name)?.value;

/** How many records the platform gives at a time. */
const pageSize = 100;

/** Reads the records that have this value in a field: those that weren't deleted, or those that were. */
export async function readDocuments(
  hooks: CompiledHooks,
  acronym: Kind,
  fields: string[],
  [field, value]: [field: string, value: string],
  areDeleted = false,
): Promise<Reply<MasterDataDocument[]>> {
  // The value may come from a link, and must not change the query.
  if (/["\\\r\n]/.test(value)) return answered([]);
  const where = `${field}="${value}" AND active=${!areDeleted}`;
  const found = new Map<string, MasterDataDocument>();
  for (let page = 1; ; page++) {
    const reply = await askAsCustomer(hooks, () =>
      askHookInTime<{ documents?: MasterDataDocument[] }>(hooks, 'useGetDocuments', {
        documents: { acronym, fields, where, page },
      }),
    );
    const part = readPart(reply, ({ documents }) => ofShape(documentsShape, documents));
    if (part.came !== 'answer') return part;
    const before = found.size;
    for (const document of part.answer) found.set(document.id, document);
    const isFull = reply.came === 'answer' && reply.answer.documents!.length >= pageSize;
    // A published hook may know no pages, and give the same again.
    if (!isFull || found.size === before) return answered([...found.values()]);
  }
}

/** Gives the id of the new document. */
export async function createDocument(
  hooks: CompiledHooks,
  acronym: Kind,
  fields: Record<string, unknown>,
): Promise<Reply<string>> {
  const reply = await write(hooks, 'useCreateDocument', acronym, fields);
  return readPart(reply, ({ createDocument }) => createDocument?.documentId || undefined);
}

export async function updateDocument(
  hooks: CompiledHooks,
  acronym: Kind,
  id: string,
  fields: Record<string, unknown>,
): Promise<Reply<unknown>> {
  return id
    ? write(hooks, 'useUpdateDocument', acronym, { id, ...fields })
    : refusal('Documents without an id can’t be changed');
}

const write = (hooks: CompiledHooks, hook: string, acronym: Kind, fields: object) =>
  askAsCustomer(hooks, () =>
    askHookInTime<{ createDocument?: { documentId?: string } }>(hooks, hook, {
      input: {
        acronym,
        document: { fields: Object.entries(fields).map(([key, value]) => ({ key, value })) },
      },
    }),
  );

/** How long the platform's search usually takes to find what was written. */
const untilFound = 3000;
export const waitUntilFound = () => new Promise((resolve) => setTimeout(resolve, untilFound));

/** Whether the slowest search may not have heard yet of what was written then, in milliseconds since 1970. */
export const isRecent = ({ at }: { at: number }): boolean => Date.now() - at < 10 * 60_000;
