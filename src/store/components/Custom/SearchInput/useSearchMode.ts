import { useEffect, useState } from 'react';

import { movingTime } from '@/device/modal/movingTime';

import type { SearchMode } from './SearchPanel';

/** What a search shows. An iPhone can't close it together with the scanner in it: it stays until that has gone. */
export function useSearchMode() {
  const [mode, setMode] = useState<SearchMode>('closed');
  const [hasScanner, setHasScanner] = useState(false);
  const isScanning = mode === 'scanning';
  if (isScanning && !hasScanner) setHasScanner(true);
  useEffect(() => {
    if (isScanning || !hasScanner) return undefined;
    const timer = setTimeout(() => setHasScanner(false), movingTime);
    return () => clearTimeout(timer);
  }, [isScanning, hasScanner]);

  const stays = mode === 'closed' && hasScanner && movingTime > 0;
  return [stays ? 'open' : mode, setMode] as const;
}
