import { deviceInfo } from '@/device/deviceInfo';
import { httpRequest } from '@/device/http';
import { settings } from '@/device/settings';

import { cmsFlag } from '../config/cmsFlag';
import type { FrameworkPayload } from '../documents';

/**
 * Fetches the framework document: the current one, or with a `versionBlock` in the settings (or
 * `forceVersion`) that version of it. An answer that isn't a list comes back as it is.
 */
export async function getData(forceVersion = false): Promise<FrameworkPayload> {
  const version = encodeURIComponent(`"${cmsFlag.versionBlock ?? ''}"`);
  const path =
    cmsFlag.versionBlock || forceVersion
      ? `framework-all-version?where=versionBlock=${version}`
      : `framework?versionApp=${deviceInfo.appVersion}`;

  const answer = await request(`${settings.NORVANTA_FRAMEWORK_HOST}/app/v1/${path}`);
  if (!Array.isArray(answer)) return answer;
  const [document] = answer;
  return {
    ...document,
    content: JSON.parse(document.content),
    styles: JSON.parse(document.styles),
    hooks: JSON.parse(document.hooks),
    machine: JSON.parse(document.machine),
    routes: JSON.parse(document.routes),
    theme: JSON.parse(document.theme),
  };
}

async function request(url: string): Promise<any> {
  const answer = await httpRequest(url, { cookies: 'omit' });
  if (!answer.ok) throw new Error(`The framework document was answered with ${answer.status}`);
  return answer.json();
}
