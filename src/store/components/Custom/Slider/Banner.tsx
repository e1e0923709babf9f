import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { logBannerClick } from '@/store/components/common/Banners/logBannerEvent';
import { useOpenBanner } from '@/store/components/common/Banners/useOpenBanner';
import { useFailedPicture } from '@/store/components/common/Failure/useFailedPicture';
import { Image, Text } from '@/store/components/common/primitives';
import { colours, corners, texts } from '@/theme/looks';

import type { BannerItem } from './BannerItem';

interface BannerProps {
  banner: BannerItem;
  opens: boolean;
  /** Whether the banner stands on its own, with room around it and round corners. */
  isCard: boolean;
  style: StyleProp<ViewStyle>;
  sheet: Sheet;
}

export const Banner = memo(function Banner(props: BannerProps) {
  const { banner, opens, isCard, style, sheet } = props;
  const open = useOpen(banner);
  const picture = banner.imageUrl ?? banner.image ?? '';
  const [hasFailed, fail] = useFailedPicture(picture);
  return (
    <TouchableOpacity
      accessibilityRole={opens ? 'link' : 'image'}
      accessibilityLabel={banner.name}
      activeOpacity={opens ? 0.8 : 1}
      style={style}
      onPress={opens ? open : undefined}
    >
      {hasFailed ? (
        <View style={[styles.missing, isCard && styles.card]}>
          <Text style={texts.sectionTitle}>{banner.name}</Text>
        </View>
      ) : (
        <Image
          src={picture}
          resizeMode="stretch"
          keepsColours
          style={[isCard && styles.card, sheet.imageSlider]}
          onImageError={fail}
        />
      )}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: corners.card },
  /** Without its picture a banner shows its name, which still tells where it leads. */
  missing: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colours.grouped,
  },
});

function useOpen({ href, name, image, analyticsTag }: BannerItem) {
  const openBanner = useOpenBanner();
  return () => {
    openBanner(href, name);
    logBannerClick(analyticsTag || 'slider', href, image, 'Evento de CLICK BANNER registrado:');
  };
}
