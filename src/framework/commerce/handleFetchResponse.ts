import type { HttpAnswer } from '@/device/http';

/**
 * An answer's content: the `data` of a GraphQL answer, else the body. A refusal comes back as the
 * service wrote it, GraphQL errors without data too, so it lacks the fields of a success.
 *
 * Throws when the body isn't JSON: such a page comes from whatever stood in for the service.
 */
export async function handleFetchResponse(
  answer: HttpAnswer,
  { isGraphql = false } = {},
): Promise<any> {
  const text = await answer.text();
  // A success without content still has a field that a template can require.
  const body = answer.ok && text === '' ? { ok: true } : JSON.parse(text);
  const content = (isGraphql && body?.data) || body;
  if (answer.setCookie.length > 0 && typeof content === 'object' && content !== null) {
    content.cookies = answer.setCookie.join(', ');
  }
  return content;
}
