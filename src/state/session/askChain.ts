import { cookieJar, type CookieMap } from '@/device/cookies';
import { httpRequest } from '@/device/http';
import { settings } from '@/device/settings';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { ask } from '@/framework/requests/ask';
import { readJson } from '@/framework/requests/readJson';
import { RefusedError, type Reply } from '@/framework/requests/Reply';

import { shopperCookies } from './shopperCookies';

export interface ChainRequest {
  /** Goes as JSON, by POST. */
  body?: object;
  /** The cookies of the commerce account that tell the service who asks. No others go along. */
  cookies?: (jar: CookieMap) => string;
  /** Where the service lies, if not on the web store's origin. */
  origin?: string;
}

/** Asks a service of the chain for something that it knows. Some report a failure with the status of a success. */
export const askChain = (
  path: string,
  { body, cookies = shopperCookies, origin = settings.NORVANTA_WEB_STORE }: ChainRequest = {},
): Promise<Reply<any>> =>
  ask(async (signal) => {
    const jar = await cookieJar.get(commerceConfig.variables.domain);
    const request = await httpRequest(origin + path, {
      method: body ? 'POST' : 'GET',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Cookie: cookies(jar),
      },
      body: body && JSON.stringify(body),
      cookies: 'omit',
      signal,
      reads: true,
    });
    const answer = await readJson(request);
    if (answer.code === 'GenericError') throw new RefusedError(answer.message, request.status);
    return answer;
  });
