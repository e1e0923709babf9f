import { type ReactNode } from 'react';
import { Text, View } from 'react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import type { CardLogos, FlagsByPosition } from '@/state/machines/cmsManager/types';
import { Image } from '@/store/components/common/primitives';

import type { ShownProduct } from '../ProductSearch/types';
import { flagMatches } from './flagMatches';
import { hasCardPrice } from './hasCardPrice';
import { PayXGetYFlag } from './PayXGetYFlag';
import { maxFontSizeMultiplier } from './shelfCardHeight';

interface FlagsContainerProps {
  product: ShownProduct;
  style: Sheet;
  /** In lists, whose sheets place the corners themselves. */
  isPLP?: boolean;
  flagsFiltered?: FlagsByPosition;
  /** Of the content team's flags. */
  width?: number;
  height?: number;
}

/** What lies over the corners of a product's picture. */
export function FlagsContainer(props: FlagsContainerProps) {
  const { product, style, isPLP, flagsFiltered, width = 35, height = 35 } = props;
  const pageSheet = useStyles('default-product-detail');
  const corners = isPLP ? style : pageSheet;

  const customFlags = (corner: keyof FlagsByPosition): ReactNode[] =>
    (flagsFiltered?.[corner] ?? [])
      .filter((flag) => flagMatches(flag, product))
      .map(({ imgUrl }, index) => (
        <Image
          key={index}
          src={imgUrl}
          width={width}
          height={height}
          style={style.productCustomFlag}
        />
      ));

  const flags = (
    <>
      <View style={corners.flagTopLeft}>
        <DiscountFlag product={product} style={style} isPLP={isPLP} />
        {customFlags('top-left')}
      </View>
      <View style={corners.flagTopRigth}>
        {isPLP && <PayXGetYFlag product={product} style={style} isPLP />}
        {customFlags('top-rigth')}
      </View>
      <View style={corners.flagBottomLeft}>{customFlags('bottom-left')}</View>
      <View style={corners.flagBottomRigth}>{customFlags('bottom-rigth')}</View>
    </>
  );
  return isPLP ? <View style={style.flagsContainer}>{flags}</View> : flags;
}

function DiscountFlag({ product, style, isPLP }: FlagsContainerProps) {
  const logos: CardLogos | undefined = useCmsConfigStore(
    ({ context }) => context?.tCardPromotionFlags,
  );
  const { price } = product;
  const discount = Number(price?.discountPercentage);
  if (!price || !(discount > 0)) return null;

  const text = (
    <Text style={style.discount} maxFontSizeMultiplier={maxFontSizeMultiplier}>
      -{discount}%
    </Text>
  );
  if (hasCardPrice(price)) {
    const isOwnCard = price.tcDiscount.id === 'tcnPrice';
    return (
      <View style={style.discountWrapper}>
        <View style={[style.discountContainer, style.tcDiscountContainer]}>
          {text}
          <View style={style.separatorTcDiscount} />
          <Image
            src={isOwnCard ? logos?.tabladepreciostcn : logos?.tabladeprecioscodensa}
            width={23}
            height={18}
          />
        </View>
      </View>
    );
  }
  // A product page says it beside the price.
  if (!isPLP) return null;
  return (
    <View style={style.discountWrapper}>
      <View style={style.discountContainer}>{text}</View>
    </View>
  );
}
