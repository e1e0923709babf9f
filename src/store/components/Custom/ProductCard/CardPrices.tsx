import { Text, type TextProps, View } from 'react-native';

import { settings } from '@/device/settings';
import type { Sheet } from '@/framework/documents';
import { Image } from '@/store/components/common/primitives';

import { formatPrice } from '../ProductSearch/prices';
import type { NormalizedProduct } from '../ProductSearch/types';
import { shownPrices } from './shownPrices';
import { maxFontSizeMultiplier } from './shelfCardHeight';

const cardLogos = {
  own: `${settings.NORVANTA_ASSET_HOST}/arquivos/TC-norvanta.svg`,
  partner: `${settings.NORVANTA_IMAGE_HOST}/arquivos/Tcodensa.png`,
};

interface CardPricesProps {
  product: NormalizedProduct;
  sheet: Sheet;
}

export function CardPrices({ product, sheet }: CardPricesProps) {
  const { before, card, price } = shownPrices(product);
  return (
    <View style={[sheet.containerPrices, product.isVrumo && sheet.containerPricesVrumo]}>
      <OneLine style={sheet.productPrice}>
        {before !== undefined && (
          <>
            Antes: <Text style={struck}>{formatPrice(before)}</Text>
          </>
        )}
      </OneLine>
      {card && (
        <View style={sheet.productTcPriceContainer}>
          <OneLine style={sheet.productTcPrice}>{formatPrice(card.price)}</OneLine>
          <Image
            src={card.isOwn ? cardLogos.own : cardLogos.partner}
            width={23}
            height={18}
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
        <OneLine style={sheet.productPricePrevious}>
          {price === undefined ? 'Agotado' : formatPrice(price)}
        </OneLine>
      )}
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

const struck = { textDecorationLine: 'line-through' } as const;
