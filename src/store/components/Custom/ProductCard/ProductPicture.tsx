import { PixelRatio } from 'react-native';

import { Svg } from '@/device/svg';
import { pictureInSize } from '@/state/catalog/pictureInSize';
import { Line } from '@/store/components/common/Icons/drawing';
import { ImageOr, type PictureProps } from '@/store/components/common/primitives/ImageOr';

interface ProductPictureProps extends Omit<PictureProps, 'placeholder'> {
  /** As it was uploaded, for where it is large. Until that has come, a card's stands there if the phone has it. */
  isUpload?: boolean;
}

/**
 * The whole picture of a product on white, or the drawing of a bag if it has none. Wherever it is small it has the same
 * size, so that a phone loads it once.
 */
export function ProductPicture({ src = '', isUpload = false, ...picture }: ProductPictureProps) {
  const small = pictureInSize(src, 150 * Math.ceil(PixelRatio.get()));
  const addresses = isUpload
    ? { src, spare: small, placeholder: small }
    : { src: small, spare: src, isSpareLarge: true };
  return (
    <ImageOr {...picture} {...addresses}>
      <Svg width={40} height={40} viewBox="0 0 24 24" aria-hidden>
        <Line d="M5.5 8h13l1 12.25h-15ZM8.75 10.5V7a3.25 3.25 0 0 1 6.5 0v3.5" stroke="#A0A0A0" />
      </Svg>
    </ImageOr>
  );
}
