/**
 * Does work that may have to wait for others. It asks `begin` once its turn has come: where that took too long the
 * answer is no, and whoever waited has got `otherwise` already.
 */
export function beginWithin<Result>(
  ms: number,
  work: (begin: () => boolean) => Promise<Result>,
  otherwise: Result,
): Promise<Result> {
  let isLate = false;
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<Result>((resolve) => {
    timer = setTimeout(() => {
      isLate = true;
      resolve(otherwise);
    }, ms);
  });
  const begin = () => {
    clearTimeout(timer);
    return !isLate;
  };
  return Promise.race([work(begin), late]).finally(() => clearTimeout(timer));
}
