import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { prefersLessMotion } from '@/device/motion';
import { TouchableOpacity } from '@/device/touchable';
import { windowSize } from '@/device/window';
import type { Sheet } from '@/framework/documents';
import { useBeforePaint } from '@/framework/screens/useBeforePaint';
import { useHasPainted } from '@/framework/screens/useHasPainted';
import { useStyles } from '@/framework/styles/useStyles';
import { skuOf } from '@/state/cart/productLine';
import type { ShownProduct } from '@/state/catalog/types';
import type { FlagsByPosition } from '@/state/machines/cmsManager/types';
import type { MediaItem } from '@/state/product/fetchMediaItems';
import { useMediaItems } from '@/state/product/useMediaItems';
import { touchSize } from '@/theme/looks';

import { FlagsContainer } from '../ProductCard/FlagsContainer';
import { usePages } from '../Slider/usePages';
import { MediaPage } from './MediaPage';
import { dotsHeight, picturesHeight } from './picturesHeight';

interface SliderImageProps {
  images: string[];
  /** The name of the page's sheet. */
  style: string;
  infoProduct: ShownProduct;
  flagsFiltered?: FlagsByPosition;
  /** The sheet of the flags. */
  Style: Sheet;
  /** The size of the pictures, where they aren't as wide as the window. */
  size?: { width: number; height: number };
  hasVideos?: boolean;
}

/** The pictures and videos of a product, one beside the other. Without any there is its drawing. */
export function SliderImage(props: SliderImageProps) {
  const { images, style, infoProduct, flagsFiltered, Style, size, hasVideos = true } = props;
  const sheet = useStyles(style);
  const sku = skuOf(infoProduct);
  // The videos of a product without pictures aren't looked for.
  const found = useMediaItems(hasVideos && images.length > 0 ? sku : '', images);
  const media = found.length > 0 ? found : [drawing];
  const count = media.length;
  const [width, setWidth] = useState(() => size?.width ?? windowSize().width);
  // The height stays while a browser's own bars come and go.
  const ownHeight = size?.height;
  const height = useMemo(() => ownHeight ?? picturesHeight(width), [ownHeight, width]);
  const { position, turnTo, scrolling } = usePages({ count, width });

  // The first page stands where a strip begins: sending it there would lay out the whole page once more.
  const show = (page: number) => position > 0 && turnTo(page, false);
  // A turned phone keeps the page that it shows, and another SKU begins at its first picture.
  useBeforePaint(() => show(position), width);
  useBeforePaint(() => show(0), sku);
  const hasPainted = useHasPainted();

  return (
    // In a browser a covered screen has no width.
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      <ScrollView
        {...scrolling}
        horizontal
        pagingEnabled
        scrollEventThrottle={32}
        showsHorizontalScrollIndicator={false}
        // The arrow keys turn the pages.
        tabIndex={count > 1 ? 0 : undefined}
        role="group"
        aria-label="Imágenes del producto"
        style={{ height }}
      >
        {media.map(({ type, src }, index) => (
          <MediaPage
            key={`${index} ${src}`}
            type={type}
            src={src}
            label={`${names[type]} ${index + 1} de ${count}`}
            still={images[0] ?? ''}
            width={width}
            height={height}
            isShown={index === position}
            isNear={index === position || (hasPainted && Math.abs(index - position) <= 1)}
          />
        ))}
      </ScrollView>
      <View style={[styles.flags, { height }]}>
        <FlagsContainer
          product={infoProduct}
          style={Style}
          flagsFiltered={flagsFiltered}
          width={85}
          height={85}
        />
      </View>
      <View style={styles.dots}>
        {count > 1 &&
          hasPainted &&
          media.map(({ type }, index) => (
            <TouchableOpacity
              key={index}
              accessibilityRole="button"
              accessibilityLabel={`Ver ${names[type].toLowerCase()} ${index + 1}`}
              accessibilityState={{ selected: index === position }}
              aria-current={index === position}
              style={styles.dot}
              onPress={() => turnTo(index, !prefersLessMotion())}
            >
              <View style={index === position ? sheet.activeDot : sheet.dot} />
            </TouchableOpacity>
          ))}
      </View>
    </View>
  );
}

/** A picture without an address is a drawing. */
const drawing: MediaItem = { type: 'image', src: '' };

const names: Record<MediaItem['type'], string> = { image: 'Imagen', video: 'Video' };

const styles = StyleSheet.create({
  /** A tap on the flags is meant for the picture beneath. */
  flags: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  /** The dots can be pressed in a larger area than they take, which reaches over the pictures' lower edge. */
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    height: touchSize,
    marginTop: dotsHeight - touchSize,
  },
  dot: {
    flexShrink: 1,
    width: touchSize,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 6,
  },
});
