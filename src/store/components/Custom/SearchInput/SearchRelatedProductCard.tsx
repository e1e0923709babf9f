/*
 * Draws a suggested product as one pressable card with its picture, name, chosen options, prices
 * and offer. A press opens the product's page and then reports the name through `onSubmit`.
 * `Prices` handles both forms of a product: amounts in cents from a cart item come first, and
 * `price.value` fills in where they are absent. The flags over the picture appear only with a
 * discount above 0.
 */
import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import type { CartItem } from '@/state/cart/types';
import { openProduct } from '@/state/catalog/openProduct';
import { formatCents, formatPrice } from '@/state/catalog/prices';
import { hasCardPrice, isReduced } from '@/state/catalog/shownPrices';
import type { NormalizedProduct } from '@/state/catalog/types';
import { useProductFlags } from '@/state/catalog/useProductFlags';
import { cardLogos } from '@/state/machines/cmsManager/content/cardLogos';
import { choiceName } from '@/state/product/choiceName';
import { Button, Image, Text } from '@/store/components/common/primitives';

import { FlagsContainer } from '../ProductCard/FlagsContainer';
import { OldPrice } from '../ProductCard/OldPrice';
import { PayXGetYFlag } from '../ProductCard/PayXGetYFlag';
import { ProductPicture } from '../ProductCard/ProductPicture';

/** A product in the form of the lists, or in that of the cart, whose amounts are in cents. */
type SearchedProduct = NormalizedProduct &
  Partial<Pick<CartItem, 'selectedSku' | 'unitPrice'>> & { priceTotal?: number };

interface SearchRelatedProductCardProps {
  product: SearchedProduct;
  /**
   * `fromProductCard` tells the search that a page has been opened already, so that it doesn't
   * open the list for the name as well.
   */
  onSubmit: (name: string, fromProductCard: boolean) => void;
}

/** A product that the search suggests. */
export function SearchRelatedProductCard({ product, onSubmit }: SearchRelatedProductCardProps) {
  // Two sheets: the search's own for the card, and that of the product lists for the flags, which
  // `FlagsContainer` takes as its style.
  const sheet = useStyles('search-input-styles');
  const flagSheet = useStyles('home-product-list-slider');
  const flagsFiltered = useProductFlags();
  // The defaults let a sparse product render: a `pum` of 0 and an empty `selectedSku` leave out
  // their lines, and a missing name becomes an empty string.
  const { name = '', path = '', images, price, pum = 0, selectedSku = [] } = product;

  return (
    <Button
      accessibilityRole="link"
      style={sheet.containerCard}
      onPress={() => {
        // `openProduct` gets the whole product along with its path as the slug. It comes before
        // `onSubmit`, which in `SearchModal` closes the search that holds this card.
        openProduct(product, { slug: path });
        onSubmit(name, true);
      }}
    >
      <View style={sheet.card}>
        <View style={sheet.containerImage}>
          <ProductPicture src={images?.[0]?.url} width={90} height={90} style={sheet.imageSearch} />
          {price && price.discountPercentage > 0 && (
            <View style={[StyleSheet.absoluteFill, sheet.containerDiscount]}>
              <FlagsContainer
                // The offer stands beside the picture, which is too small for both.
                product={{ ...product, payXGetYFlagItem: undefined }}
                style={flagSheet}
                isPLP
                flagsFiltered={flagsFiltered}
              />
            </View>
          )}
        </View>
        <View style={sheet.containerDescription}>
          <View style={sheet.containerNameProduct}>
            <Text style={sheet.titleProduct} numberOfLines={2}>
              {name}
            </Text>
          </View>
          {selectedSku.length > 0 && (
            <View style={sheet.containerSku}>
              {selectedSku.map(({ displayName, value }, index) => (
                <Text key={displayName} style={sheet.textBrandProduct}>
                  {`${displayName}: ${choiceName(value)}${index === 0 ? ' - ' : ''}`}
                </Text>
              ))}
            </View>
          )}
          <View style={sheet.containerPrice}>
            <Prices product={product} sheet={sheet} />
          </View>
          {pum > 0 && <Text style={sheet.textPum}>{formatPrice(pum)}</Text>}
          <PayXGetYFlag product={product} style={sheet} />
        </View>
      </View>
    </Button>
  );
}

/**
 * Shows the price of one unit, then the card price if there is one, the price to pay, and the
 * former price if the product is reduced. A value of 5000 with a card price of 4000 and a list
 * price of 5000 gives "$ 5.000 por 1 un.", "$ 4.000" and "$ 5.000", without a former price.
 */
function Prices({ product, sheet }: { product: SearchedProduct; sheet: Sheet }) {
  const { price, unitPrice, priceTotal } = product;
  // No price, or a value of 0, counts as sold out. The negated comparison also catches undefined
  // and NaN, which `price.value <= 0` would let through.
  if (!price || !(price.value > 0)) return <Text style={sheet.producPrice}>Agotado</Text>;

  const { value, listPrice, tcDiscount } = price;
  // Cart amounts are divided down from cents: 1234550 is shown as "$ 12.345,5". Without one, or
  // with 0, `price.value` is shown, which is not in cents: 5000 gives "$ 5.000". The card price
  // and the former price don't pass through here.
  const amount = (cents: number | undefined) => (cents ? formatCents(cents) : formatPrice(value));
  return (
    <>
      <Text style={sheet.productPriceUnit}>{amount(unitPrice)} por 1 un.</Text>
      <View style={sheet.containerPrices}>
        {hasCardPrice(price) && (
          <View style={sheet.productTcPriceContainer}>
            <Text style={sheet.productPriceTc} numberOfLines={1}>
              {formatPrice(tcDiscount.value)}
            </Text>
            <Image
              src={
                tcDiscount.id === 'tcnPrice'
                  ? cardLogos.tabladepreciostcn
                  : cardLogos.tabladeprecioscodensa
              }
              width={23}
              height={18}
              style={sheet.imageSearchTc}
              label="con tarjeta"
            />
          </View>
        )}
        <Text style={sheet.producPrice}>{amount(priceTotal)}</Text>
        {isReduced(product) && (
          <OldPrice style={sheet.productPricePrevious}>{formatPrice(listPrice)}</OldPrice>
        )}
      </View>
    </>
  );
}
