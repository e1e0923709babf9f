/** Requests that match wait until the function that it gives back is called. */
export function hold(match: string, { times = Infinity, back = false } = {}): () => void {
  const send = globalThis.fetch;
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  globalThis.fetch = async (...request) => {
    const [url, init] = request;
    if (!`${url}${init?.body ?? ''}`.includes(match) || times-- <= 0) return send(...request);
    const answer = back ? send(...request) : undefined;
    await released;
    // What was given up by then never leaves the phone.
    if (!answer) init?.signal?.throwIfAborted();
    return answer ?? send(...request);
  };
  return release;
}

const { setTimeout: wait } = globalThis;
const { now } = Date;

/** Has long waits end so many times as fast, until `endHurry`. By the clock they have taken as long as ever. */
export function hurry(times = 10): void {
  let ahead = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + ahead);
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((work: () => void, ms = 0) => {
    if (ms < 10_000) return wait(work, ms);
    const begun = ahead;
    const end = () => {
      ahead = Math.max(ahead, begun + ms);
      work();
    };
    return wait(end, ms / times);
  }) as typeof setTimeout);
}

export function endHurry(): void {
  for (const mock of [Date.now, globalThis.setTimeout]) jest.mocked(mock).mockRestore?.();
}
