import { useEffect, useEffectEvent, useState } from 'react';

import { afterFrame } from '@/framework/screens/afterFrame';

import { asPictures, fetchMediaItems, type MediaItem } from './fetchMediaItems';

/** What a SKU looks like: its pictures at once, and its videos when they have come. */
export function useMediaItems(sku: string, images: string[]): MediaItem[] {
  const [loaded, setLoaded] = useState<{ shown: string; items: MediaItem[] }>();
  // Callers make the list anew each time that they draw.
  const shown = [sku, ...images].join('\n');
  const load = useEffectEvent(() => fetchMediaItems(sku, images));
  useEffect(() => {
    let isCurrent = true;
    // Videos are asked for once the page is drawn, which the request would hold up.
    const callOff = afterFrame(() => {
      load().then((items) => isCurrent && setLoaded({ shown, items }));
    });
    return () => {
      isCurrent = false;
      callOff();
    };
  }, [shown]);
  return loaded?.shown === shown ? loaded.items : asPictures(images);
}
