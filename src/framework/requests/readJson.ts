import type { HttpAnswer } from '@/device/http';

import { isRecord } from '../utilities/isRecord';
import { reasonIn, RefusedError } from './Reply';

/** What an answer holds. Throws the service's no, in its own words where it has any. */
export async function readJson(answer: HttpAnswer): Promise<any> {
  if (answer.ok) return answer.json();
  const said: unknown = await answer.json().catch(() => undefined);
  throw new RefusedError(isRecord(said) ? reasonIn(said) : answer.statusText, answer.status);
}
