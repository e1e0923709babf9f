export function onUncaughtFailure(listener: (failure: unknown) => void): () => void {
  const hear = ({ error }: ErrorEvent) => listener(error);
  window.addEventListener('error', hear);
  return () => window.removeEventListener('error', hear);
}
