import type { PushMessage } from '@/device/pushMessages';

/** The app path that a push message names, in the store with that sales channel. */
export function pushTarget(
  data: NonNullable<PushMessage['data']>,
  channel: number,
): string | undefined {
  const store = channel === 5 ? '/vrumo' : '';
  if (data.slug) return `/product/${data.slug}/p`;
  if (data.category) return `${store}/plp-search/${data.category}`;
  if (data.collectionId) return `${store}/plp-search?collection=${data.collectionId}`;
  return undefined;
}
