import { Svg } from '@/device/svg';
import { Line } from '@/store/components/common/Icons/drawing';
import { ImageOr, type PictureProps } from '@/store/components/common/primitives/ImageOr';

/** The whole picture of a product on white, or the drawing of a bag if it has none. */
export const ProductPicture = (props: PictureProps) => (
  <ImageOr {...props}>
    <Svg width={40} height={40} viewBox="0 0 24 24" aria-hidden>
      <Line d="M5.5 8h13l1 12.25h-15ZM8.75 10.5V7a3.25 3.25 0 0 1 6.5 0v3.5" stroke="#A0A0A0" />
    </Svg>
  </ImageOr>
);
