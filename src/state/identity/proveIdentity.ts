import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookInTime, askHookTwice } from '@/framework/requests/askHook';
import { answered, nothing, readPart, refusal, type Reply } from '@/framework/requests/Reply';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { askOncePerCustomer } from '../session/askOncePerCustomer';

export interface IdentityDocument {
  documentType: string;
  documentNumber: string;
}

/** Where a code went, and for how many seconds there is no other. */
export interface SentCode {
  phone?: string;
  email?: string;
  timeToResend?: number;
}

const sentShape: Shape<SentCode> = { phone: 'text', email: 'text', timeToResend: 'number' };

interface Status {
  status?: string;
}

interface PersonalData extends Status {
  result?: { documentNumber?: string };
}

const askForData = (hooks: CompiledHooks) =>
  askHookInTime<PersonalData>(hooks, 'useGetPersonalData', {
    input: { documentNumber: null, documentType: null },
  });

/** Whether the customer must prove who they are before they see their personal data. */
export async function mustProveIdentity(hooks: CompiledHooks): Promise<boolean> {
  const data = await askForData(hooks);
  return data.came === 'answer' && data.answer.status === 'failed token';
}

const askWhetherKnown = askOncePerCustomer(
  async (_document, input: IdentityDocument, hooks: CompiledHooks) =>
    readPart(
      await askHookTwice<Status>(hooks, 'useGetHaveData', { input }),
      ({ status }) => status === 'success',
    ),
);

/**
 * Whether the programme knew a document when the customer first named it. If it knows the document only since then, it
 * was told by this customer, who has nothing to prove.
 */
export const wasKnown = (
  document: IdentityDocument,
  hooks: CompiledHooks,
): Promise<Reply<boolean>> =>
  askWhetherKnown(`${document.documentType} ${document.documentNumber}`, document, hooks);

/** Has a code sent to whom the document belongs. The service refuses one that it doesn't know. */
export async function requestCode(
  document: IdentityDocument,
  hooks: CompiledHooks,
): Promise<Reply<SentCode>> {
  const known = readStatus(
    await askHookInTime<Status>(hooks, 'useGetHaveData', { input: document }),
  );
  if (known.came !== 'answer') return known;
  const sent = await askHookInTime<{ result?: SentCode }>(hooks, 'useSendOtpVerify');
  const where = sent.came === 'answer' && ofShape(sentShape, sent.answer.result);
  return where ? answered(where) : nothing;
}

/** Whether the code is the one that was sent: a wrong one is refused. */
export async function checkCode(
  document: IdentityDocument,
  code: string,
  hooks: CompiledHooks,
): Promise<Reply<unknown>> {
  const reply = await sendBack(document, code, hooks);
  // The programme's data of the customer replace what was refused in their sign-up.
  if (reply.came === 'answer') stateMachines.send('authentication', 'ON_REGISTER');
  return reply;
}

async function sendBack(
  document: IdentityDocument,
  code: string,
  hooks: CompiledHooks,
): Promise<Reply<unknown>> {
  // The service compares numbers, so that zeros in front make no difference.
  const input = { ...document, otpCode: Number(code) };
  const reply = readStatus(await askHookInTime<Status>(hooks, 'useVerifyOtp', { input }));
  if (reply.came === 'answer') return reply;
  // A code serves once: when the answer to the right one was lost, the next try is refused.
  const data = await askForData(hooks);
  const isProved =
    data.came === 'answer' && data.answer.result?.documentNumber === document.documentNumber;
  return isProved ? data : reply;
}

const readStatus = (reply: Reply<Status>): Reply<Status> =>
  reply.came === 'answer' && reply.answer.status !== 'success'
    ? refusal(String(reply.answer.status))
    : reply;
