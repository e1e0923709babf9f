import type { HttpAnswer } from '@/device/http';

import { isRecord } from '../utilities/isRecord';
import { markAsFailure, reasonIn, RefusedError } from './Reply';

/** Reads the JSON of an answer. Throws the service's no, in its own words where it has any. */
export async function readJson(answer: HttpAnswer): Promise<any> {
  if (answer.ok) return answer.json();
  const said: unknown = await answer.json().catch(() => undefined);
  throw noOf(answer, said);
}

/**
 * Reads the JSON of an answer, also when it is a no: for functions that give that as the service wrote it. Read as a
 * reply it is a no all the same, whatever it looks like.
 */
export async function readAsWritten(answer: HttpAnswer): Promise<any> {
  const said: unknown = await answer.json();
  if (answer.ok) return said;
  if (!isRecord(said)) throw noOf(answer, said);
  markAsFailure(said, noOf(answer, said));
  return said;
}

const noOf = ({ statusText, status }: HttpAnswer, said: unknown) =>
  new RefusedError(isRecord(said) ? reasonIn(said) : statusText, status);
