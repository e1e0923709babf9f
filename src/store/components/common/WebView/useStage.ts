import { useEffect, useState } from 'react';

/** The stage that follows by itself, and after how many milliseconds. */
const next = {
  loading: ['failed', 30_000],
  // The page's script reports each change. Without any the page is shown as it is.
  loaded: ['shown', 4_000],
  tidy: ['shown', 80],
} as const;

type Stage = keyof typeof next | 'shown' | 'failed';

/** How far a page has come. It may be seen once it is "shown". */
export function useStage(hasScript: boolean) {
  const [stage, setStage] = useState<Stage>('loading');

  useEffect(() => {
    if (stage === 'shown' || stage === 'failed') return;
    const [following, wait] = next[stage];
    const timer = setTimeout(() => setStage(following), wait);
    return () => clearTimeout(timer);
  }, [stage]);

  return {
    stage,
    onLoaded: () => setStage((now) => (now !== 'loading' ? now : hasScript ? 'loaded' : 'shown')),
    onTidy: () => setStage((now) => (now === 'loading' || now === 'loaded' ? 'tidy' : now)),
    onFailed: () => setStage('failed'),
    retry: () => setStage('loading'),
  };
}
