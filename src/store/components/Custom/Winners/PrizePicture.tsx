import { icons } from '@/store/components/common/Icons/icons';
import { ImageOr, type PictureProps } from '@/store/components/common/primitives/ImageOr';

/** The picture of a prize; tickets where it is missing. */
export const PrizePicture = (picture: PictureProps) => (
  <ImageOr width="100%" resizeMode="cover" {...picture}>
    <icons.EmptyRaffleIcon width={72} height={72} />
  </ImageOr>
);
