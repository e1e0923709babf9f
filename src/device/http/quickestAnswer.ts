let quickest: number | undefined;

/** How many milliseconds the network needs at best, as far as this run of the app knows; 0 before its first answer. */
export const quickestAnswer = (): number => quickest ?? 0;

/** To be called when a request is sent. What it gives is told the answer: one that refuses may come from nearer. */
export function timeAnswer(): (answer: Pick<Response, 'ok'>) => void {
  const sentAt = Date.now();
  return ({ ok }) => {
    if (ok) quickest = Math.min(quickest ?? Infinity, Date.now() - sentAt);
  };
}
