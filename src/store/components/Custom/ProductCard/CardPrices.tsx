import { StyleSheet, Text, type TextProps, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { formatPrice } from '@/state/catalog/prices';
import { isReduced, shownPrices } from '@/state/catalog/shownPrices';
import type { NormalizedProduct } from '@/state/catalog/types';
import { colours } from '@/theme/looks';

import { CardLogo } from './CardLogo';
import { OldPrice } from './OldPrice';
import { maxFontSizeMultiplier } from './shelfCardHeight';

interface CardPricesProps {
  product: NormalizedProduct;
  sheet: Sheet;
  /** Says the list price once more at the end, also when the product is sold out. */
  isRelated: boolean;
  /** The card stands in a list of favourites. */
  isSaved?: boolean;
}

export function CardPrices({ product, sheet, isRelated, isSaved }: CardPricesProps) {
  const { before, card, price } = shownPrices(product);
  return (
    <View style={[sheet.containerPrices, product.isVrumo && sheet.containerPricesVrumo]}>
      {before !== undefined && (
        <OneLine style={sheet.productPrice}>
          {!isSaved && 'Antes: '}
          <Text style={styles.struck}>{formatPrice(before)}</Text>
          {isSaved && ' Antes'}
        </OneLine>
      )}
      {card && (
        <View style={sheet.productTcPriceContainer}>
          <OneLine style={sheet.productTcPrice}>{formatPrice(card.price)}</OneLine>
          <CardLogo isOwn={card.isOwn} style={sheet.productTcPriceFlag} />
        </View>
      )}
      {card ? (
        <View style={sheet.productTcPriceContainer}>
          <OneLine style={sheet.tcProductPricePrevious}>{formatPrice(price!)}</OneLine>
          <Text
            style={sheet.textProductPricePrevious}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
          >
            {'Otros\nmedios'}
          </Text>
        </View>
      ) : (
        <OneLine style={[sheet.productPricePrevious, price === undefined && styles.soldOut]}>
          {price === undefined ? 'Agotado' : formatPrice(price)}
        </OneLine>
      )}
      {isRelated && isReduced(product) ? (
        <OldPrice
          style={[sheet.productPrice, styles.struck]}
          numberOfLines={1}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        >
          {formatPrice(product.price!.listPrice)}
        </OldPrice>
      ) : null}
    </View>
  );
}

export const OneLine = (props: TextProps) => (
  <Text
    numberOfLines={1}
    ellipsizeMode="tail"
    maxFontSizeMultiplier={maxFontSizeMultiplier}
    {...props}
  />
);

const styles = StyleSheet.create({
  struck: { textDecorationLine: 'line-through' },
  soldOut: { color: colours.quiet },
});
