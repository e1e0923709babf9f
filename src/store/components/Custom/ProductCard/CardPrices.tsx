import { StyleSheet, Text, type TextProps, View } from 'react-native';

import { settings } from '@/device/settings';
import type { Sheet } from '@/framework/documents';
import { formatPrice } from '@/state/catalog/prices';
import { isReduced, shownPrices } from '@/state/catalog/shownPrices';
import type { NormalizedProduct } from '@/state/catalog/types';
import { Image } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { maxFontSizeMultiplier } from './shelfCardHeight';

/** Of the chain's own credit card, and of its partner's. */
export const cardLogos = {
  own: `${settings.NORVANTA_ASSET_HOST}/arquivos/TC-norvanta.svg`,
  partner: `${settings.NORVANTA_IMAGE_HOST}/arquivos/Tcodensa.png`,
};

interface CardPricesProps {
  product: NormalizedProduct;
  sheet: Sheet;
  /** Says the list price once more at the end, also when the product is sold out. */
  isRelated: boolean;
}

export function CardPrices({ product, sheet, isRelated }: CardPricesProps) {
  const { before, card, price } = shownPrices(product);
  return (
    <View style={[sheet.containerPrices, product.isVrumo && sheet.containerPricesVrumo]}>
      {before !== undefined && (
        <OneLine style={sheet.productPrice}>
          Antes: <Text style={styles.struck}>{formatPrice(before)}</Text>
        </OneLine>
      )}
      {card && (
        <View style={sheet.productTcPriceContainer}>
          <OneLine style={sheet.productTcPrice}>{formatPrice(card.price)}</OneLine>
          <Image
            src={card.isOwn ? cardLogos.own : cardLogos.partner}
            width={23}
            height={18}
            label="con tarjeta"
            style={sheet.productTcPriceFlag}
          />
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
        <OneLine style={[sheet.productPrice, styles.struck]}>
          {formatPrice(product.price!.listPrice)}
        </OneLine>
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
