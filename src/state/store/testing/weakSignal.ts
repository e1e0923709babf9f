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
    return answer ?? send(...request);
  };
  return release;
}

const { setTimeout: wait } = globalThis;

/** Nobody waits for seconds here: what would take that long is so many times as fast, until `endHurry`. */
export function hurry(times = 200): void {
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation(((work: () => void, ms = 0) =>
      wait(work, ms >= 10_000 ? ms / times : ms)) as typeof setTimeout);
}

export const endHurry = (): void => void jest.mocked(globalThis.setTimeout).mockRestore?.();
