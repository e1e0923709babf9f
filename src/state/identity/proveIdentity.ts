import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { answered, nothing, refusal, type Reply } from '@/framework/requests/Reply';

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

interface Status {
  status?: string;
}

/** Whether the customer must prove who they are before they see their personal data. */
export const mustProve = (reply: Reply<Status>): boolean =>
  reply.came === 'answer' && reply.answer.status === 'failed token';

/** Has a code sent to whom the document belongs. The service refuses one that it doesn't know. */
export async function requestCode(
  document: IdentityDocument,
  hooks: CompiledHooks,
): Promise<Reply<SentCode>> {
  const known = readStatus(await askHook<Status>(hooks, 'useGetHaveData', { input: document }));
  if (known.came !== 'answer') return known;
  const sent = await askHook<{ result?: SentCode }>(hooks, 'useSendOtpVerify');
  return sent.came === 'answer' && sent.answer.result ? answered(sent.answer.result) : nothing;
}

/** Whether the code is the one that was sent: a wrong one is refused. */
export async function checkCode(document: IdentityDocument, code: string, hooks: CompiledHooks) {
  // The service compares numbers, so that zeros in front make no difference.
  const input = { ...document, otpCode: Number(code) };
  return readStatus(await askHook<Status>(hooks, 'useVerifyOtp', { input }));
}

const readStatus = (reply: Reply<Status>): Reply<Status> =>
  reply.came === 'answer' && reply.answer.status !== 'success'
    ? refusal(String(reply.answer.status))
    : reply;
