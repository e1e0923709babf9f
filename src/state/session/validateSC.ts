import { cookieJar } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';

import { parseJwt, type Segment } from './parseJwt';

/** The segment of the platform's session. Rejects when there is none or it can't be read. */
export async function validateSC(): Promise<Segment> {
  const { vtex_segment } = await cookieJar.get(commerceConfig.variables.domain);
  if (!vtex_segment) throw new Error('The platform has given no segment yet');
  return parseJwt(vtex_segment.value);
}
