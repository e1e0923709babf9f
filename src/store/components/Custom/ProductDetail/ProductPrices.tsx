import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { withoutAccents } from '@/framework/utilities/withoutAccents';
import { hasCardPrice } from '@/state/catalog/shownPrices';
import type { ProductPrice, ShownProduct } from '@/state/catalog/types';
import { formatPrice } from '@/state/product/formatPrice';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Text } from '@/store/components/common/primitives';

import { CardLogo } from '../ProductCard/CardLogo';
import { OldPrice } from '../ProductCard/OldPrice';
import { WholePrice } from '../ProductCard/WholePrice';

interface ProductPricesProps {
  product: Pick<ShownProduct, 'price'>;
  sheet: Sheet;
  /** Says in words what the prices are. */
  inWords?: boolean;
}

/** The best price first, then the others that it is better than. */
export function ProductPrices({ product: { price }, sheet, inWords }: ProductPricesProps) {
  if (!price?.AvailableQuantity) {
    return (
      <View style={sheet.wrapperPrice}>
        <Text style={sheet.textPrice}>Agotado</Text>
      </View>
    );
  }
  const Amounts = inWords ? AmountsInWords : BareAmounts;
  return <Amounts price={price} sheet={sheet} />;
}

/** Who sells the product, unless it is sold out. */
export function SoldBy({ product: { price }, sheet }: Omit<ProductPricesProps, 'inWords'>) {
  const seller = sellerNameOf(price?.sellerName);
  if (!price?.AvailableQuantity || !seller) return null;
  return (
    <View style={sheet.sellerContainer}>
      <Text style={sheet.textSellerDescription}>
        Vendido por: <Text style={sheet.textSellerName}>{seller}</Text>
      </Text>
    </View>
  );
}

interface AmountsProps {
  price: ProductPrice;
  sheet: Sheet;
}

function BareAmounts({ price, sheet }: AmountsProps) {
  const { value, listPrice, discountPercentage } = price;
  return (
    <>
      <View style={[sheet.wrapperPrice, styles.line]}>
        <BestPrice price={price} sheet={sheet} />
        {discountPercentage > 0 && <Text style={sheet.textDiscount}>- {discountPercentage}%</Text>}
      </View>
      <View style={[sheet.wrapperNormalPrice, styles.line]}>
        {hasCardPrice(price) && <Text style={sheet.textNormalPrice}>{formatPrice(value)}</Text>}
        {listPrice > value && (
          <OldPrice style={[sheet.textPriceList, styles.before]}>{formatPrice(listPrice)}</OldPrice>
        )}
      </View>
    </>
  );
}

function AmountsInWords({ price, sheet }: AmountsProps) {
  const { value, listPrice } = price;
  return (
    <>
      {listPrice > value && (
        <View style={sheet.priceBeforeDctoWrapper}>
          <Text style={sheet.textPriceList}>{formatPrice(listPrice)} Antes</Text>
        </View>
      )}
      <View style={[sheet.wrapperPrice, styles.line]}>
        <BestPrice price={price} sheet={sheet} withCard="Con tarjeta Norvanta" />
      </View>
      {hasCardPrice(price) && (
        <View style={[sheet.wrapperNormalPrice, styles.line, styles.told]}>
          <Text style={sheet.textNormalPrice}>{formatPrice(value)}</Text>
          <Text style={sheet.textDiscountTCN}>Con otros medios de pago</Text>
        </View>
      )}
    </>
  );
}

function BestPrice({ price, sheet, withCard }: AmountsProps & { withCard?: string }) {
  const { value, tcDiscount } = price;
  const isByCard = hasCardPrice(price);
  const isOwn = tcDiscount.id === 'tcnPrice';
  const side = withCard ? 28 : 25;
  return (
    <View style={styles.best}>
      <WholePrice style={[sheet.textPrice, isByCard && sheet.textPriceTC]}>
        {formatPrice(isByCard ? tcDiscount.value : value)}
      </WholePrice>
      {isByCard && isOwn && withCard && <Text style={sheet.textDiscountTCN}>{withCard}</Text>}
      {isByCard && (
        <CardLogo
          isOwn={isOwn}
          hasOwnLogo={tcDiscount.id !== 'codensaPrice'}
          width={side}
          height={side}
        />
      )}
    </View>
  );
}

export const AwaitedPrices = () => (
  <GreyShapes style={styles.awaited}>
    <View style={[grey, { width: 120, height: 25 }]} />
    <View style={[grey, { width: 150, height: 14 }]} />
  </GreyShapes>
);

/** The chain has several sellers of its own, which are all shown as "Norvanta". */
const sellerNameOf = (name = '') => (withoutAccents(name).includes('norvanta') ? 'Norvanta' : name);

const styles = StyleSheet.create({
  awaited: { gap: 4, marginTop: 8, marginBottom: 7 },
  /** Large prices go on to the next line instead of being cut short. */
  line: { flexWrap: 'wrap' },
  best: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  told: { justifyContent: 'flex-start', alignItems: 'baseline' },
  /** As far below the best price as the price beside it. */
  before: { marginTop: 7 },
});
