import { startTransition, useEffect, useState } from 'react';

import { afterFrame } from './afterFrame';

/**
 * Whether a screen has been seen for the first time. What has its place kept, or stands below all that is seen at
 * first, can wait that long: a tap shows its screen the sooner.
 */
export function useHasPainted(): boolean {
  const [hasPainted, setHasPainted] = useState(false);
  useEffect(() => afterFrame(() => startTransition(() => setHasPainted(true))), []);
  return hasPainted;
}
