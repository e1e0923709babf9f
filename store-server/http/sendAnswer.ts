import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

import { writeCookies } from './cookies';
import type { Answer } from './types';

const pack = promisify(gzip);
const packsWell = /^text\/|json|javascript|svg|ttf|otf/;

/** The compressed files of the app, by their tags. Other hosts keep them ready too. */
const packedFiles = new Map<string, Promise<Buffer>>();

/** Sends an answer: compressed where that makes it smaller, and without its body where the browser has it already. */
export async function sendAnswer(
  incoming: IncomingMessage,
  outgoing: ServerResponse,
  { status = 200, headers, setCookies, body = '' }: Answer,
): Promise<void> {
  outgoing.statusCode = status;
  outgoing.setHeader('Cache-Control', 'no-cache');
  const allHeaders = { ...headers, ...(setCookies && writeCookies(setCookies)) };
  for (const [name, value] of Object.entries(allHeaders)) outgoing.setHeader(name, value!);

  let tag = '';
  if (incoming.method === 'GET' && status === 200) {
    tag = `W/"${createHash('sha1').update(body).digest('base64')}"`;
    outgoing.setHeader('ETag', tag);
    if (incoming.headers['if-none-match'] === tag) {
      outgoing.statusCode = 304;
      outgoing.end();
      return;
    }
  }
  if (packsWell.test(String(outgoing.getHeader('Content-Type')))) {
    outgoing.setHeader('Vary', 'Accept-Encoding');
    if (/\bgzip\b/.test(String(incoming.headers['accept-encoding']))) {
      outgoing.setHeader('Content-Encoding', 'gzip');
      const isFixed = /immutable/.test(String(outgoing.getHeader('Cache-Control')));
      const packed = packedFiles.get(tag) ?? pack(body);
      if (isFixed && tag) packedFiles.set(tag, packed);
      body = await packed;
    }
  }
  outgoing.end(body);
}
