import type { IncomingMessage } from 'node:http';

import { readCookies } from './cookies';
import { readBody } from './readBody';
import { Refusal } from './Refusal';
import type { Call } from './types';

/** What a request asks for: its address as the sender knows this server, and the readable path. */
export function readAddress({ headers, url }: IncomingMessage): { url: URL; path: string } {
  try {
    const address = new URL(`http://${headers.host}${url}`);
    return { url: address, path: decodeURIComponent(address.pathname) };
  } catch {
    throw new Refusal(400, 'The address is malformed');
  }
}

export const readCall = async (
  incoming: IncomingMessage,
  known: Pick<Call, 'store' | 'url' | 'params'>,
): Promise<Call> => ({
  ...known,
  method: incoming.method!,
  cookies: readCookies(incoming.headers),
  key: /^Bearer +(\S+)$/i.exec(incoming.headers.authorization ?? '')?.[1] ?? '',
  body: await readBody(incoming),
});
