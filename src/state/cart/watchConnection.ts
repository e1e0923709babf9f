export type OnReachabilityChange = (listener: (connected: boolean | null) => void) => unknown;

/** Gives a function whose promise resolves as soon as there is a connection. */
export function watchConnection(
  onReachabilityChange: OnReachabilityChange,
  onReturn: () => void,
): () => Promise<void> {
  let connection = Promise.resolve();
  let reconnect: (() => void) | undefined;
  onReachabilityChange((connected) => {
    // Only a connection that is known to be missing is waited for.
    if (connected === false && !reconnect) {
      connection = new Promise((resolve) => (reconnect = resolve));
    }
    if (!connected || !reconnect) return;
    reconnect();
    reconnect = undefined;
    onReturn();
  });
  return () => connection;
}
