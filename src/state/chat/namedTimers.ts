/** Timers by their names. Starting one again replaces the one before. */
export function namedTimers<Name extends string>() {
  const running: Partial<Record<Name, ReturnType<typeof setTimeout>>> = {};
  return {
    start(name: Name, ms: number, work: () => void): void {
      clearTimeout(running[name]);
      running[name] = setTimeout(work, ms);
    },
    stop(...names: Name[]): void {
      for (const name of names) clearTimeout(running[name]);
    },
  };
}
