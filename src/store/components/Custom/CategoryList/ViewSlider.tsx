import { useEffect, useMemo, useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import { windowSize } from '@/device/window';
import type { JsonRecord } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { logBannerClick, logBannerView } from '@/store/components/common/Banners/logBannerEvent';
import { useOpenBanner } from '@/store/components/common/Banners/useOpenBanner';
import { InView } from '@/store/components/common/InView/InView';
import { Text } from '@/store/components/common/primitives';
import { texts } from '@/theme/looks';

import { CategoryPicture } from './CategoryPicture';
import { useGetData } from './useGetData';

export interface CarouselProps extends JsonRecord {
  style?: string;
  /** `href` is a list's path, as in "plp-search/supermercado". */
  data?: ({ name: string; href: string; urlImage?: string } & ItemState)[];
  /** A hook whose categories take the place of the items. */
  context?: string;
  autoplay?: boolean;
  analyticsTag?: string;
}

interface ItemState {
  analyticsTag?: string;
  /** Only items with a true `status` are shown. */
  status?: boolean;
}

interface CategoryCarouselItem extends ItemState {
  name: string;
  slug: string;
  image?: string;
}

const itemWidth = 100;

/** Pictures of categories in a strip. */
export function ViewSlider({ props }: { props: CarouselProps }) {
  const { data, analyticsTag, autoplay } = props;
  const sheet = useStyles(props.style);
  const openBanner = useOpenBanner();
  const categories = useGetData(props)?.CategorySearch;
  const items = useMemo(
    () => (Array.isArray(categories) ? categories : itemsOf(data)),
    [categories, data],
  );
  const strip = useAutoplay(items, autoplay);

  const open = (item: CategoryCarouselItem) => {
    const { slug, name, image } = item;
    if (image) logBannerClick(item.analyticsTag, slug, image);
    openBanner(slug, name);
  };
  return (
    <InView style={sheet.containerGralCarousel} onView={() => logBannerView(analyticsTag)}>
      <ScrollView
        ref={strip}
        horizontal
        snapToInterval={itemWidth}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
      >
        {items.map(
          (item, place) =>
            isShown(item) && (
              <TouchableOpacity
                key={place}
                style={[styles.item, sheet.containerItem]}
                accessibilityRole="link"
                accessibilityLabel={item.name}
                onPress={() => open(item)}
              >
                <CategoryPicture
                  src={item.image}
                  width={100}
                  height={100}
                  style={sheet.imageCarousel}
                />
                <Text
                  style={[styles.name, sheet.textCarousel]}
                  numberOfLines={1}
                  // The longest names just fit.
                  maxFontSizeMultiplier={1}
                >
                  {item.name}
                </Text>
              </TouchableOpacity>
            ),
        )}
      </ScrollView>
    </InView>
  );
}

const itemsOf = (data: CarouselProps['data'] = []): (CategoryCarouselItem | undefined)[] =>
  data.map((item) => item && { ...item, slug: item.href, image: item.urlImage });

const isShown = (item?: CategoryCarouselItem) => item?.status === true;

/** Moves on by itself, also over the places of items that aren't shown. */
function useAutoplay(items: (CategoryCarouselItem | undefined)[], isOn = false) {
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    if (!isOn || items.length === 0) return;
    let current = 0;
    const timer = setInterval(() => {
      if (prefersLessMotion()) return;
      current = (current + 1) % items.length;
      const middle = (items.slice(0, current).filter(isShown).length + 0.5) * itemWidth;
      strip.current?.scrollTo({ x: Math.max(0, middle - windowSize().width / 2) });
    }, 2000);
    return () => clearInterval(timer);
  }, [items, isOn]);
  return strip;
}

const styles = StyleSheet.create({
  item: { width: itemWidth, alignItems: 'center' },
  name: { ...texts.secondary, textAlign: 'center' },
});
