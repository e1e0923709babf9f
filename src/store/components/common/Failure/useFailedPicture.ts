import { useEffect, useState } from 'react';

import { onConnectionReturn } from '@/device/reachability';

/** Whether a picture failed to load, and the function that notes it. It is tried again once the connection is back. */
export function useFailedPicture(src: string | undefined): [hasFailed: boolean, fail: () => void] {
  const [failed, setFailed] = useState<string>();
  const hasFailed = src !== undefined && failed === src;
  useEffect(
    () => (hasFailed ? onConnectionReturn(() => setFailed(undefined)) : undefined),
    [hasFailed],
  );
  return [hasFailed, () => setFailed(src)];
}
