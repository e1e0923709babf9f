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

/** What comes of the work, or `otherwise` once the limit ends the waiting. */
export const untilLimit = <Result>(
  limit: AbortSignal,
  work: Promise<Result>,
  otherwise: Result,
): Promise<Result> =>
  new Promise((resolve, reject) => {
    const end = () => resolve(otherwise);
    if (limit.aborted) end();
    limit.addEventListener('abort', end);
    work.then(resolve, reject);
  });
