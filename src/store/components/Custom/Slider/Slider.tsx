import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { windowSize } from '@/device/window';
import type { BlockNode } from '@/framework/documents';
import { useHasBeenSeen } from '@/framework/screens/FirstSight';
import { useStyles } from '@/framework/styles/useStyles';
import { logBannerView } from '@/store/components/common/Banners/logBannerEvent';

import { Banner } from './Banner';
import type { BannerItem } from './BannerItem';
import { Dots } from './Dots';
import { normalizeSize } from './normalizeSize';
import { useTurning } from './useTurning';

interface SliderNode extends BlockNode {
  /** The first value holds the banners, whatever its key. */
  props?: Record<string, unknown>;
  style?: string;
  autoplay?: boolean;
  autoplayInterval?: number;
  /** How many banners one turn passes: 0.7 leaves a piece of the last one. */
  indexImage?: number;
  widthImages?: number;
  heightImages?: number;
  /** Height of the banners when `heightImages` is absent. */
  height?: number;
  /** The dots stand under the strip, not on it. */
  paginationOutside?: boolean;
  visibleDots?: boolean | 'true' | 'false';
  /** Whether a tap opens a banner's target. */
  isRedirect?: boolean;
}

/** A strip of banners that turns by itself. Without banners there is none. */
export function Slider(node: SliderNode) {
  const banners = Object.values(node.props ?? {})[0];
  return Array.isArray(banners) && banners.length > 0 ? (
    <Strip {...node} banners={banners} />
  ) : null;
}

function Strip({ banners, ...node }: SliderNode & { banners: BannerItem[] }) {
  const { autoplay = false, autoplayInterval = 5000, isRedirect = true } = node;
  const sheet = useStyles(node.style);
  const [width, setWidth] = useState(() => windowSize().width);
  const bannerWidth = node.widthImages ?? width;
  const height = node.heightImages ?? node.height ?? normalizeSize(207.5);
  const { position, scrolling } = useTurning({
    count: banners.length,
    width,
    bannerWidth,
    autoplay,
    interval: autoplayInterval,
    step: node.indexImage,
  });
  useViewEvent(banners, position);
  const near = useNear(position + Math.ceil(width / bannerWidth) + 1);
  const isCard = !!node.widthImages;
  const place = useMemo(
    () => [
      sheet.containerFlat,
      isCard && sheet.containerFlatMargin,
      { width: bannerWidth, height },
    ],
    [sheet, isCard, bannerWidth, height],
  );

  return (
    <View
      style={[sheet.containerSliderImages, sheet.container]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <ScrollView
        {...scrolling}
        horizontal
        // For browsers, which don't know `snapToInterval`: there the strip stops at each banner.
        pagingEnabled
        snapToInterval={bannerWidth}
        decelerationRate={0}
        scrollEventThrottle={32}
        showsHorizontalScrollIndicator={false}
        style={{ height }}
      >
        {banners.map((banner, index) =>
          index < near ? (
            <Banner
              key={index}
              banner={banner}
              opens={isRedirect === true}
              isCard={isCard}
              style={place}
              sheet={sheet}
            />
          ) : (
            <View key={index} style={place} />
          ),
        )}
      </ScrollView>
      {[undefined, true, 'true'].includes(node.visibleDots) && (
        <Dots
          count={banners.length}
          position={position}
          width={width}
          isOutside={node.paginationOutside}
          sheet={sheet}
        />
      )}
    </View>
  );
}

/** Reports each banner that becomes the current one. */
function useViewEvent(banners: BannerItem[], position: number) {
  const report = useEffectEvent(() => {
    const banner = banners[position];
    if (!banner) return;
    logBannerView(banner.analyticsTag || 'slider');
  });
  const hasBeenSeen = useHasBeenSeen();
  useEffect(() => {
    if (hasBeenSeen) report();
  }, [position, hasBeenSeen]);
}

/** How many banners are drawn: those that came near stay. */
function useNear(wanted: number): number {
  const [near, setNear] = useState(wanted);
  if (wanted > near) setNear(wanted);
  return Math.max(near, wanted);
}
