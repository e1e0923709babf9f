import { answerTo } from '../http/answerTo';
import { json } from '../http/json';
import type { Answer, Call, Handler } from '../http/types';
import type { LogEntry } from '../openStore';
import { topField } from '../platform/graphql';
import { type Fault, meetFaults } from './faults';
import { pathToShow, variablesToShow } from './hideSecrets';

const broken = (status: number) => json({ error: 'A fault that was asked for' }, status);

/** The faults that answer before the request is carried out. */
const early: Partial<Record<Fault['kind'], Handler>> = {
  error: () => broken(500),
  refuse: () => broken(403),
  miss: () => broken(404),
};

/**
 * Has a call answered, with the faults that are asked for, and writes it into the log. Nothing comes
 * back where the caller must not get an answer, or has left before it.
 */
export async function watch(
  handler: Handler,
  call: Call,
  hasLeft: () => boolean,
): Promise<Answer | undefined> {
  const { store, method, url, body } = call;
  const entry: LogEntry = {
    method,
    path: pathToShow(url),
    field: topField(body?.query),
    variables: variablesToShow(body?.query ? body.variables : body),
    status: null,
  };
  store.log.push(entry);

  const { kind: fault, code } =
    (await meetFaults(store.faults, [method, entry.path, entry.field].join(' '))) ?? {};
  if (fault === 'drop') return undefined;
  const answerer = (fault && early[fault]) ?? handler;
  const leftOut = fault === 'leave-out' ? String(code) : undefined;
  let answer = await Promise.resolve({ ...call, leftOut })
    .then(answerer)
    .catch(answerTo);
  if (fault === 'timeout') answer = broken(504);
  if (fault === 'lose-answer' || hasLeft()) return undefined;
  entry.status = answer.status ?? 200;
  return answer;
}
