/** Calls that come within the wait become one, with the inputs of the last; all get what comes of it. */
export function debounce<Inputs extends unknown[], Result>(
  run: (...inputs: Inputs) => Promise<Result>,
  wait: number,
): (...inputs: Inputs) => Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  let callers: ((outcome: Promise<Result>) => void)[] = [];
  return (...inputs) =>
    new Promise((resolve) => {
      callers.push(resolve);
      clearTimeout(timer);
      timer = setTimeout(() => {
        const outcome = run(...inputs);
        for (const tell of callers) tell(outcome);
        callers = [];
      }, wait);
    });
}
