/** Work that hangs mustn't keep it from being done later. */
const longestRun = 60_000;

/**
 * Has work done once at a time: whoever asks for it meanwhile gets what comes of that. `keyOf` tells apart what can be
 * done at the same time.
 */
export function shareRun<Inputs extends unknown[], Result>(
  work: (...inputs: Inputs) => Promise<Result>,
  keyOf: (...inputs: Inputs) => string = () => '',
): (...inputs: Inputs) => Promise<Result> {
  const running = new Map<string, { outcome: Promise<Result>; since: number }>();
  return (...inputs) => {
    const key = keyOf(...inputs);
    const earlier = running.get(key);
    if (earlier && Date.now() - earlier.since < longestRun) return earlier.outcome;
    const started = { outcome: work(...inputs), since: Date.now() };
    running.set(key, started);
    const end = () => {
      if (running.get(key) === started) running.delete(key);
    };
    started.outcome.then(end, end);
    return started.outcome;
  };
}
