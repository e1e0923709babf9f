import { httpRequest } from '../http';
import { settings } from '../settings';
import { localStoreUrl } from '../settings/localStore';

/**
 * In a browser no vendor's SDK runs. What they would be told goes to the local store server instead,
 * where people and tests can read it. Never throws, never waits.
 */
export function tellStoreServer(service: string, report: Record<string, unknown>): void {
  if (settings.NORVANTA_DOMAIN !== localStoreUrl) return;
  httpRequest(`${localStoreUrl}/_store/events`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ service, ...report }),
    cookies: 'omit',
  }).catch(() => {});
}
