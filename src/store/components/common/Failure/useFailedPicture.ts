import { useEffect, useState } from 'react';

import { onConnectionReturn } from '@/device/reachability';

/**
 * Whether a picture failed to load, the function that notes it, and the address to load it from: the spare one once the
 * first has failed, and a large one only if the first was refused, as a weak signal loses many. Both are tried again
 * when the connection is back, unless the picture is there.
 */
export function useFailedPicture(
  src: string | undefined,
  spare = src,
  isSpareLarge = false,
): [hasFailed: boolean, fail: (isRefused?: boolean) => void, address: string | undefined] {
  const [failed, setFailed] = useState<(string | undefined)[]>([]);
  const address = failed.includes(src) ? spare : src;
  const hasFailed = failed.includes(address);
  useEffect(() => (hasFailed ? onConnectionReturn(() => setFailed([])) : undefined), [hasFailed]);
  const fail = (isRefused = true) => setFailed([src, isSpareLarge && !isRefused ? spare : address]);
  return [hasFailed, fail, address];
}
