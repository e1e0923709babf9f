import { setTimeout } from 'node:timers/promises';

import { Refusal } from '../http/Refusal';

const kinds = [
  'error',
  'refuse',
  'miss',
  'timeout',
  'drop',
  'lose-answer',
  'delay',
  'leave-out',
] as const;

export interface Fault {
  /** Text that stands in the method, the path or the GraphQL field of the requests that it hits. */
  match: string;
  kind: (typeof kinds)[number];
  /** How many such requests it lets pass first. */
  skip: number;
  /** How many requests it will hit. */
  times: number;
  /** How long a "delay" holds a request. */
  ms: number;
  /** What the message says about goods that are left out. */
  code?: string;
}

export function asFault(body: any): Fault {
  const { match, kind, skip = 0, times = Infinity, ms = 0, code } = body ?? {};
  if (typeof match === 'string' && kinds.includes(kind) && skip >= 0 && times > 0 && ms >= 0) {
    return { match, kind, skip, times, ms, code };
  }
  const shape = `{"match": text, "kind": ${kinds.join(' | ')}, "skip": n, "times": n, "ms": n, "code": text}`;
  throw new Refusal(400, `A fault is ${shape}`);
}

/** Waits through the delays that a request meets; resolves to what else goes wrong with it, if anything. */
export async function meetFaults(faults: Fault[], request: string): Promise<Fault | undefined> {
  for (const fault of faults) {
    if (fault.times === 0 || !request.includes(fault.match)) continue;
    if (fault.skip > 0) {
      fault.skip--;
      continue;
    }
    fault.times--;
    if (fault.kind !== 'delay') return fault;
    await waitFor(fault, faults);
  }
  return undefined;
}

/** Ends sooner when the fault is taken back. */
async function waitFor(delay: Fault, faults: Fault[]) {
  const end = Date.now() + delay.ms;
  for (let rest = delay.ms; rest > 0 && faults.includes(delay); rest = end - Date.now()) {
    await setTimeout(Math.min(rest, 50));
  }
}
