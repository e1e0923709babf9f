import { StyleSheet, View } from 'react-native';

import { settings } from '@/device/settings';
import type { Sheet } from '@/framework/documents';
import { withoutAccents } from '@/framework/utilities/withoutAccents';
import { hasCardPrice } from '@/state/catalog/shownPrices';
import type { ShownProduct } from '@/state/catalog/types';
import { formatPrice } from '@/state/product/formatPrice';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Image, Text } from '@/store/components/common/primitives';

interface ProductPricesProps {
  product: Pick<ShownProduct, 'price'>;
  sheet: Sheet;
  /** Says in words too what the prices are. */
  inWords?: boolean;
}

/** The best price first, then the others that it is better than, and who asks it. */
export function ProductPrices({ product: { price }, sheet, inWords }: ProductPricesProps) {
  if (!price?.AvailableQuantity) {
    return (
      <View style={sheet.wrapperPrice}>
        <Text style={sheet.textPrice}>Agotado</Text>
      </View>
    );
  }
  const { value, listPrice, discountPercentage, tcDiscount } = price;
  const isCheaperByCard = hasCardPrice(price);
  const seller = sellerNameOf(price.sellerName);
  const before = listPrice > value && formatPrice(listPrice);
  return (
    <>
      {inWords && before && (
        <View style={sheet.priceBeforeDctoWrapper}>
          <Text style={sheet.textPriceList}>{before} Antes</Text>
        </View>
      )}
      <View style={[sheet.wrapperPrice, styles.line]}>
        <View style={styles.best}>
          <Text
            style={[sheet.textPrice, isCheaperByCard && sheet.textPriceTC, styles.amount]}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {formatPrice(isCheaperByCard ? tcDiscount.value : value)}
          </Text>
          {isCheaperByCard && inWords && (
            <Text style={sheet.textDiscountTCN}>Con tarjeta Norvanta</Text>
          )}
          {isCheaperByCard && (
            <Image src={cardLogoOf(tcDiscount.id)} width={25} height={25} label="con tarjeta" />
          )}
        </View>
        {!inWords && discountPercentage > 0 && (
          <Text style={sheet.textDiscount}>- {discountPercentage}%</Text>
        )}
      </View>
      <View style={[sheet.wrapperNormalPrice, styles.line, inWords && styles.told]}>
        {isCheaperByCard && <Text style={sheet.textNormalPrice}>{formatPrice(value)}</Text>}
        {isCheaperByCard && inWords && (
          <Text style={sheet.textDiscountTCN}>Con otros medios de pago</Text>
        )}
        {!inWords && before && <Text style={[sheet.textPriceList, styles.before]}>{before}</Text>}
      </View>
      {seller ? (
        <View style={sheet.sellerContainer}>
          <Text style={sheet.textSellerDescription}>
            Vendido por: <Text style={sheet.textSellerName}>{seller}</Text>
          </Text>
        </View>
      ) : null}
    </>
  );
}

export const AwaitedPrices = () => (
  <GreyShapes style={styles.awaited}>
    <View style={[grey, { width: 120, height: 25 }]} />
    <View style={[grey, { width: 150, height: 14 }]} />
  </GreyShapes>
);

const cardLogoOf = (id: string) =>
  id === 'codensaPrice'
    ? `${settings.NORVANTA_IMAGE_HOST}/arquivos/Tcodensa.png`
    : `${settings.NORVANTA_ASSET_HOST}/arquivos/TC-norvanta.svg`;

/** The chain sells under several names of its own. */
const sellerNameOf = (name = '') => (withoutAccents(name).includes('norvanta') ? 'Norvanta' : name);

const styles = StyleSheet.create({
  awaited: { gap: 4, marginTop: 8, marginBottom: 7 },
  /** With larger texts the next line takes what would cut a price short. */
  line: { flexWrap: 'wrap' },
  best: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: { flexShrink: 1 },
  told: { justifyContent: 'flex-start', alignItems: 'baseline' },
  /** As far from the best price as the one beside it. */
  before: { marginTop: 7 },
});
