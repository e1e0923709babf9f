import { settings } from '@/device/settings';
import { ask } from '@/framework/requests/ask';
import { askOnce } from '@/framework/requests/askOnce';
import { readPart } from '@/framework/requests/Reply';

import { getProductBySkuFetch } from './getProductBySkuFetch';

export interface MediaItem {
  type: 'image' | 'video';
  /** The address of the picture, or of the page that plays the video. */
  src: string;
}

const readVideos = askOnce(async (sku) =>
  readPart(
    await ask((signal) => getProductBySkuFetch(sku, signal)),
    ([product]) => product?.items?.[0]?.Videos ?? [],
  ),
);

export const asPictures = (images: string[]): MediaItem[] =>
  images.map((src) => ({ type: 'image', src }));

/** The pictures of a SKU, and behind them its videos as far as these can be had. Never rejects. */
export async function fetchMediaItems(sku: string, images: string[] = []): Promise<MediaItem[]> {
  const pictures = asPictures(images);
  if (!sku) return pictures;
  try {
    const videos = await readVideos(sku);
    if (videos.came !== 'answer') return pictures;
    const pages = videos.answer.map(watchPage).filter((page) => page !== undefined);
    return [...pictures, ...pages.map((src) => ({ type: 'video' as const, src }))];
  } catch (error) {
    console.error('❌ Error fetching media items:', error);
    return pictures;
  }
}

/** The address that plays a video, from the short link that the catalogue has. Nothing for any other link. */
function watchPage(link: string): string | undefined {
  const start = `${settings.NORVANTA_VIDEO_LINKS}/`;
  const [id] = link.startsWith(start) ? link.slice(start.length).split(/[?&#/]/) : [];
  return id && `${settings.NORVANTA_VIDEO_HOST}/watch?v=${id}`;
}
