/** How many answers count: only the latest, because an app that stays open for days changes networks. */
const remembered = 20;
const latest: number[] = [];

/** How many milliseconds the network needs at best, as far as the latest answers tell; 0 before the first one. */
export const quickestAnswer = (): number => (latest.length > 0 ? Math.min(...latest) : 0);

/** Times the answer to a request that is sent now. A refusal doesn't count: it may come from nearer. */
export function timeAnswer(): (answer: Pick<Response, 'ok'>) => void {
  const sentAt = Date.now();
  return ({ ok }) => {
    if (ok && latest.push(Date.now() - sentAt) > remembered) latest.shift();
  };
}
