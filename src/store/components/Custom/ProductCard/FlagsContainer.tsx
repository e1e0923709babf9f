import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { hasCardPrice } from '@/state/catalog/shownPrices';
import type { ProductPrice, ShownProduct } from '@/state/catalog/types';
import type { FlagsByPosition } from '@/state/machines/cmsManager/types';
import { Image } from '@/store/components/common/primitives';

import { flagMatches } from './flagMatches';
import { hasOffer, PayXGetYFlag } from './PayXGetYFlag';
import { maxFontSizeMultiplier } from './shelfCardHeight';

interface FlagsContainerProps {
  product: ShownProduct;
  style: Sheet;
  /** Whether it is on a card: the card's sheet then says where the corners are, and else that of the product page. */
  isPLP?: boolean;
  flagsFiltered?: FlagsByPosition;
  /** The width of the content team's flags. */
  width?: number;
  height?: number;
}

const corners = [
  ['top-left', 'flagTopLeft'],
  ['top-rigth', 'flagTopRigth'],
  ['bottom-left', 'flagBottomLeft'],
  ['bottom-rigth', 'flagBottomRigth'],
] as const;

/** The flags over the corners of a product's picture. Most products have none. */
export function FlagsContainer(props: FlagsContainerProps) {
  const { product, style, isPLP = false, flagsFiltered, width = 35, height = 35 } = props;
  const pageSheet = useStyles('default-product-detail');
  const { price } = product;

  const own: Partial<Record<keyof FlagsByPosition, ReactNode>> = {
    'top-left': price && saysDiscount(price, isPLP) && (
      <DiscountFlag key="discount" price={price} style={style} />
    ),
    'top-rigth': isPLP && hasOffer(product) && (
      <PayXGetYFlag key="offer" product={product} style={style} isPLP />
    ),
  };
  const drawn = corners.flatMap(([corner, key]) => {
    const custom = flagsFiltered?.[corner].filter((flag) => flagMatches(flag, product)) ?? [];
    if (!own[corner] && custom.length === 0) return [];
    return (
      <View key={corner} style={(isPLP ? style : pageSheet)[key]}>
        {own[corner]}
        {custom.map(({ imgUrl }, index) => (
          <Image
            key={index}
            src={imgUrl}
            width={width}
            height={height}
            style={style.productCustomFlag}
          />
        ))}
      </View>
    );
  });
  if (drawn.length === 0) return null;
  return isPLP ? <View style={style.flagsContainer}>{drawn}</View> : drawn;
}

/** On a product page a discount that needs no credit card stands beside the price, so it has no flag. */
const saysDiscount = (price: ProductPrice, isPLP: boolean) =>
  price.discountPercentage > 0 && (isPLP || hasCardPrice(price));

function DiscountFlag({ price, style }: { price: ProductPrice; style: Sheet }) {
  const logos = useCmsConfigStore(({ context }) => context?.tCardPromotionFlags);
  const hasLogo = hasCardPrice(price);
  const { id } = price.tcDiscount;
  return (
    <View style={style.discountWrapper}>
      <View style={[style.discountContainer, hasLogo && style.tcDiscountContainer]}>
        <Text style={style.discount} maxFontSizeMultiplier={maxFontSizeMultiplier}>
          -{price.discountPercentage}%
        </Text>
        {hasLogo ? (
          <>
            <View style={style.separatorTcDiscount} />
            <Image
              src={id === 'tcnPrice' ? logos?.tabladepreciostcn : logos?.tabladeprecioscodensa}
              width={23}
              height={18}
            />
          </>
        ) : null}
      </View>
    </View>
  );
}
