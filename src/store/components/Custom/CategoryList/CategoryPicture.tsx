import { icons } from '@/store/components/common/Icons/icons';
import { ImageOr, type PictureProps } from '@/store/components/common/primitives/ImageOr';
import { colours } from '@/theme/looks';

/** The picture of a category, or a drawing where it has none. */
export const CategoryPicture = (props: PictureProps) => (
  <ImageOr {...props}>
    <icons.CategoriesIcon width={32} height={32} color={colours.quiet} />
  </ImageOr>
);
