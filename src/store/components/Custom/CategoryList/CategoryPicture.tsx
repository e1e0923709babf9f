import { icons } from '@/store/components/common/Icons/icons';
import { ImageOr, type PictureProps } from '@/store/components/common/primitives/ImageOr';
import { colours } from '@/theme/looks';

/** A drawing stands where a category has no picture. */
export const CategoryPicture = (props: PictureProps) => (
  <ImageOr {...props}>
    <icons.CategoriesIcon width={32} height={32} color={colours.quiet} />
  </ImageOr>
);
