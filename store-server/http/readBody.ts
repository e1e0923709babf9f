import type { IncomingMessage } from 'node:http';

import { Refusal } from './Refusal';

/** Room for a whole framework document, the largest thing that anybody sends. */
const limit = 10 * 1024 * 1024;

/** What the JSON or the form of a request says; nothing when it carries nothing. */
export async function readBody(incoming: IncomingMessage): Promise<unknown> {
  const tooLarge = new Refusal(413, `A body may have ${limit} bytes`);
  if (Number(incoming.headers['content-length']) > limit) throw tooLarge;

  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of incoming) {
    size += chunk.length;
    if (size > limit) throw tooLarge;
    chunks.push(chunk);
  }
  if (size === 0) return undefined;
  const text = Buffer.concat(chunks).toString();
  if (incoming.headers['content-type']?.startsWith('application/x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(text));
  }
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The body is no JSON');
  }
}
