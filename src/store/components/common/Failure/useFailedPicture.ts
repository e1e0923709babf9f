import { useEffect, useState } from 'react';

import { onConnectionReturn } from '@/device/reachability';

/** Whether a picture couldn't be had, and what says so. It gets another chance once a lost connection is back. */
export function useFailedPicture(src: string | undefined): [hasFailed: boolean, fail: () => void] {
  const [failed, setFailed] = useState<string>();
  const hasFailed = src !== undefined && failed === src;
  useEffect(
    () => (hasFailed ? onConnectionReturn(() => setFailed(undefined)) : undefined),
    [hasFailed],
  );
  return [hasFailed, () => setFailed(src)];
}
