import { memo, useState } from 'react';
import { View } from 'react-native';

import type { MediaItem } from '@/state/product/fetchMediaItems';

import { ProductPicture } from '../ProductCard/ProductPicture';
import { VideoPage } from './VideoPage';

interface MediaPageProps extends MediaItem {
  /** What a screen reader says. */
  label: string;
  still: string;
  width: number;
  height: number;
  isShown: boolean;
  /** Shown, or beside the page that is. */
  isNear: boolean;
}

/** A picture or a video. It loads nothing before somebody comes near, and keeps its picture from then on. */
export const MediaPage = memo(function MediaPage({ type, isNear, ...page }: MediaPageProps) {
  const { src, label, still, width, height, isShown } = page;
  const [wasNear, setWasNear] = useState(isNear);
  if (isNear && !wasNear) setWasNear(true);

  if (type === 'video') {
    return (
      <View style={{ width, height }}>
        {wasNear && <VideoPage {...{ src, title: label, still, width, height, isShown }} />}
      </View>
    );
  }
  return (
    <View
      style={{ width, height }}
      accessible={src !== ''}
      accessibilityRole="image"
      accessibilityLabel={label}
    >
      {wasNear && <ProductPicture src={src} isUpload width={width} height={height} />}
    </View>
  );
});
