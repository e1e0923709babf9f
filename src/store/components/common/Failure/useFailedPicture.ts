import { useState } from 'react';

import { useRetryOnline } from './useRetryOnline';

/**
 * Whether a picture failed to load, the function that notes it, and the address to load it from: the spare one once the
 * first has failed, and a large one only if the first was refused, as a weak signal loses many. Both are tried again by
 * themselves, unless the picture is there.
 */
export function useFailedPicture(
  src: string | undefined,
  spare = src,
  isSpareLarge = false,
): [hasFailed: boolean, fail: (isRefused?: boolean) => void, address: string | undefined] {
  const [failed, setFailed] = useState<(string | undefined)[]>([]);
  const address = failed.includes(src) ? spare : src;
  const hasFailed = failed.includes(address);
  useRetryOnline(() => setFailed([]), hasFailed);
  const fail = (isRefused = true) => setFailed([src, isSpareLarge && !isRefused ? spare : address]);
  return [hasFailed, fail, address];
}
