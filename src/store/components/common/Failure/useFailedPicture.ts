import { useEffect, useState } from 'react';

import { onConnectionReturn } from '@/device/reachability';

/**
 * Whether a picture failed to load, the function that notes it, and the address to load it from: the spare one once the
 * first has failed. Both are tried again when the connection is back, unless the picture is there.
 */
export function useFailedPicture(
  src: string | undefined,
  spare = src,
): [hasFailed: boolean, fail: () => void, address: string | undefined] {
  const [failed, setFailed] = useState<(string | undefined)[]>([]);
  const address = failed.includes(src) ? spare : src;
  const hasFailed = failed.includes(address);
  useEffect(() => (hasFailed ? onConnectionReturn(() => setFailed([])) : undefined), [hasFailed]);
  return [hasFailed, () => setFailed([src, address]), address];
}
