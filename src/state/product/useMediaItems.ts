import { useEffect, useEffectEvent, useState } from 'react';

import { useHasPainted } from '@/framework/screens/useHasPainted';

import { asPictures, fetchMediaItems, type MediaItem } from './fetchMediaItems';

/** What a SKU looks like: its pictures at once, and its videos when they have come. */
export function useMediaItems(sku: string, images: string[]): MediaItem[] {
  const [loaded, setLoaded] = useState<{ shown: string; items: MediaItem[] }>();
  // Callers make the list anew each time that they draw.
  const shown = [sku, ...images].join('\n');
  const load = useEffectEvent(() => fetchMediaItems(sku, images));
  const hasPainted = useHasPainted();
  useEffect(() => {
    // Late videos disturb nobody, unlike a late page.
    if (!hasPainted) return;
    let isCurrent = true;
    load().then((items) => isCurrent && setLoaded({ shown, items }));
    return () => {
      isCurrent = false;
    };
  }, [shown, hasPainted]);
  return loaded?.shown === shown ? loaded.items : asPictures(images);
}
