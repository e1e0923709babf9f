/** Work that hangs mustn't keep it from being done later. */
const longestRun = 60_000;

/** Whoever asks for work that is being done already gets what comes of that. */
export function shareRun<Inputs extends unknown[], Result>(
  work: (...inputs: Inputs) => Promise<Result>,
): (...inputs: Inputs) => Promise<Result> {
  let running: { outcome: Promise<Result>; since: number } | undefined;
  return (...inputs) => {
    if (running && Date.now() - running.since < longestRun) return running.outcome;
    const started = { outcome: work(...inputs), since: Date.now() };
    running = started;
    const end = () => {
      if (running === started) running = undefined;
    };
    started.outcome.then(end, end);
    return started.outcome;
  };
}
