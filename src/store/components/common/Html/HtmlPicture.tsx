import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import type { PictureSize } from '@/device/picture/types';
import { followLink } from '@/state/links/followLink';

import { useFailedPicture } from '../Failure/useFailedPicture';
import { WhenNear } from '../InView/WhenNear';
import { Image } from '../primitives';
import type { PictureBlock } from './types';

/** A picture at its own size, or as wide as the page if that is less. Left out when it can't be loaded. */
export function HtmlPicture({ src, alt, link, isCentred, ...told }: Omit<PictureBlock, 'kind'>) {
  const [hasFailed, fail] = useFailedPicture(src);
  const [own, setOwn] = useState<PictureSize>();
  if (hasFailed) return null;

  const place = [styles.place, isCentred && styles.centred, placeOf(told, own)];
  const picture = (
    <Image src={src} label={alt} keepsColours onImageLoad={setOwn} onImageError={fail} />
  );
  return (
    <WhenNear placeholder={<View style={place} />}>
      {link ? (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={alt || 'Abrir enlace'}
          style={place}
          onPress={() => followLink(link)}
        >
          {picture}
        </TouchableOpacity>
      ) : (
        <View style={place}>{picture}</View>
      )}
    </WhenNear>
  );
}

/** The author's size may be wrong or lack a side: once the picture is loaded, its own proportions count. */
function placeOf(told: Partial<PictureSize>, own?: PictureSize): ViewStyle {
  const { width, height } = own ?? told;
  if (!width || !height)
    return { width: told.width ?? '100%', height: told.height ?? heightUntilKnown };
  const aspectRatio = width / height;
  return { width: told.width ?? (told.height ? told.height * aspectRatio : width), aspectRatio };
}

const heightUntilKnown = 200;

const styles = StyleSheet.create({
  place: { maxWidth: '100%' },
  centred: { alignSelf: 'center' },
});
