/**
 * Calls back when something in the app fails and nobody catches it, before those who heard of such failures already.
 * Gives back what ends it.
 */
export function onUncaughtFailure(listener: (failure: unknown) => void): () => void {
  let isHeard = true;
  const earlier = ErrorUtils.getGlobalHandler();
  const handler: typeof earlier = (failure, isFatal) => {
    if (isHeard) listener(failure);
    earlier(failure, isFatal);
  };
  ErrorUtils.setGlobalHandler(handler);
  return () => {
    isHeard = false;
    // A handler that was set later stays. It still hands its failures on to this one.
    if (ErrorUtils.getGlobalHandler() === handler) ErrorUtils.setGlobalHandler(earlier);
  };
}
