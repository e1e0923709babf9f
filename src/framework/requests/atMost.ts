/** What comes of the work, or `otherwise` where that takes longer. The work itself goes on. */
export function atMost<Result>(
  ms: number,
  work: Promise<Result>,
  otherwise: Result,
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const enough = new Promise<Result>((resolve) => {
    timer = setTimeout(() => resolve(otherwise), ms);
  });
  return Promise.race([work, enough]).finally(() => clearTimeout(timer));
}

/** What comes of the work, or `otherwise` where it hasn't ended when the limit does. */
export const untilLimit = <Result>(
  limit: AbortSignal,
  work: Promise<Result>,
  otherwise: Result,
): Promise<Result> =>
  new Promise((resolve, reject) => {
    work.then(resolve, reject);
    // A moment later: an answer that is there already counts.
    const end = () => setTimeout(() => resolve(otherwise), 0);
    if (limit.aborted) end();
    limit.addEventListener('abort', end);
  });
