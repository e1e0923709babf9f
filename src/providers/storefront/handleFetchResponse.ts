import type { HttpAnswer } from '@/device/http';

import { FetcherError } from '../core/errors';

/** The `data` of an answer. Throws what the service gives as errors, whatever the status. */
export async function handleFetchResponse(answer: HttpAnswer): Promise<any> {
  if (!answer.ok) throw await getAsyncError(answer);
  const { data, errors } = await answer.json();
  if (errors?.length > 0) throw getError(errors, answer.status);
  return data;
}

export async function getAsyncError(answer: HttpAnswer) {
  const { errors } = await answer.json();
  return getError(errors, answer.status);
}

/** The error that the service has told of. Some refusals come as a text in place of the list. */
export function getError(errors: unknown, status: number) {
  const hasList = Array.isArray(errors) && errors.length > 0;
  return new FetcherError({
    errors: hasList ? errors : [{ message: 'Failed to fetch Shopify API' }],
    status,
  });
}
