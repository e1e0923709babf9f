import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { ShownProduct } from '@/state/catalog/types';
import type { FlagsByPosition } from '@/state/machines/cmsManager/types';

import { ProductPicture } from '../ProductCard/ProductPicture';

interface SliderImageProps {
  images: string[];
  /** The name of the page's sheet. */
  style: string;
  infoProduct: ShownProduct;
  flagsFiltered?: FlagsByPosition;
  /** Of the flags. */
  Style: Sheet;
}

/** The pictures and videos of a product. */
export function SliderImage({ images }: SliderImageProps) {
  return (
    <View>
      <ProductPicture src={images[0]} width={360} height={360} />
    </View>
  );
}
