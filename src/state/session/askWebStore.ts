import { httpRequest, type HttpInit } from '@/device/http';
import { settings } from '@/device/settings';
import { ask } from '@/framework/requests/ask';
import { readJson } from '@/framework/requests/readJson';
import type { Reply } from '@/framework/requests/Reply';

/**
 * Asks a service of the chain, which lies on the web store's origin. It gets the cookies of the given header alone, and
 * tells of trouble in an answer that has the status of any other.
 */
export const askWebStore = (path: string, init: HttpInit): Promise<Reply<any>> =>
  ask(async (signal) => {
    const url = settings.NORVANTA_WEB_STORE + path;
    const answer = await readJson(await httpRequest(url, { ...init, cookies: 'omit', signal }));
    if (answer.code === 'GenericError') throw new Error(answer.message);
    return answer;
  });
