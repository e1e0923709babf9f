import { httpRequest } from '../http';
import { settings } from '../settings';
import { localStoreUrl } from '../settings/localStore';

/** Reports go together: each request of its own would hold up what the customer waits for. */
const pause = 250;
let waiting: object[] = [];

/**
 * Tells the local store server what vendors' SDKs would be told, since none of these runs in a browser. People and
 * tests can read it there. Never throws, never waits.
 */
export function tellStoreServer(service: string, report: Record<string, unknown>): void {
  if (settings.NORVANTA_DOMAIN !== localStoreUrl) return;
  if (waiting.length === 0) setTimeout(send, pause);
  waiting.push({ service, ...report });
}

function send() {
  const body = JSON.stringify(waiting);
  waiting = [];
  httpRequest(`${localStoreUrl}/_store/events`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body,
    cookies: 'omit',
  }).catch(() => {});
}
