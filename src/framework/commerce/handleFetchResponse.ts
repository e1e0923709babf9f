import type { HttpAnswer } from '@/device/http';
import { parseAnswer } from '@/device/http/parseAnswer';

import { isInTrouble, markAsFailure, reasonIn, RefusedError } from '../requests/Reply';

/**
 * An answer's content: the `data` of a GraphQL answer, else the body; null when it is empty. A refusal,
 * GraphQL errors without any data too, comes back as the service wrote it with `refused` beside: templates
 * don't see the status, and each service words its refusals differently. `unavailable` beside that
 * tells that the service is in trouble: it has decided nothing, and may do later what it was asked.
 *
 * Throws when the body isn't JSON: such a page comes from whatever stood in for the service.
 */
export async function handleFetchResponse(
  answer: HttpAnswer,
  { isGraphql = false } = {},
): Promise<any> {
  const text = await answer.text();
  const body = text === '' ? null : parseAnswer(text);
  const hasData = !body?.errors || Object.values(body.data ?? {}).length > 0;
  const data = isGraphql && hasData ? body?.data : undefined;
  let content = data || body;
  if (!answer.ok || (isGraphql && !data)) {
    // `Object` lets a refusal without fields carry the mark too.
    content = Object.assign(Object(content), {
      refused: true,
      ...(isInTrouble(answer.status) && { unavailable: true }),
    });
    if (!answer.ok) markAsFailure(content, new RefusedError(reasonIn(content), answer.status));
  }
  if (answer.setCookie.length > 0 && typeof content === 'object' && content !== null) {
    content.cookies = answer.setCookie.join(', ');
  }
  return content;
}
