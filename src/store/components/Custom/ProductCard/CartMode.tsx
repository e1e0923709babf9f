import { PixelRatio, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { skuWithoutPage } from '@/state/cart/productLine';
import type { CartItem } from '@/state/cart/types';
import { openProductRoute, slugOf } from '@/state/catalog/openProduct';
import type { ShownProduct } from '@/state/catalog/types';
import { choiceName } from '@/state/product/choiceName';
import { Button, Text } from '@/store/components/common/primitives';

import { QuantitySelector } from '../AddToCart/QuantitySelector';
import { RemoveButton } from '../AddToCart/RemoveButton';
import type { CardModeProps } from '../AddToCart/types';
import { CartLinePrices } from './CartLinePrices';
import { LimitNotice } from './LimitNotice';
import { PayXGetYFlag } from './PayXGetYFlag';
import { ProductPicture } from './ProductPicture';
import { shortName } from './shortName';

type OfferedLine = Pick<ShownProduct, 'payXGetYFlagItem'>;
type CartModeProps = Omit<CardModeProps<CartItem>, 'image' | 'onOpen'>;

/** A line of the cart. A tap beside its buttons opens the product. */
export function CartMode(card: CartModeProps) {
  const { product: line, unavailable } = card;
  const sheet = useStyles(card.style);
  const isNarrow = useWindowDimensions().width <= 365;
  const isDense = isNarrow && PixelRatio.get() >= 2.2;
  const open = line.id === skuWithoutPage ? undefined : () => openLine(line);

  return (
    // Screen readers find the picture first, as a button with the product's name, and then the prices.
    <TouchableOpacity
      style={sheet.containerCard}
      activeOpacity={0.7}
      accessible={false}
      focusable={false}
      disabled={!open}
      onPress={open}
    >
      <View
        style={unavailable && [sheet.containerCardMain, isNarrow && sheet.containerCardMainZoom]}
      >
        <View style={sheet.card}>
          <Button
            style={sheet.containerImage}
            accessibilityLabel={line.name}
            disabled={!open}
            onPress={open}
          >
            <ProductPicture src={pictureOf(line)} width={100} height={80} />
          </Button>
          <View style={sheet.containerDescription}>
            <CartLinePrices line={line} sheet={sheet} />
            <Text style={[sheet.titleProduct, isDense && sheet.titleProductZoom]} aria-hidden>
              {shortName(line.name, 30)}
            </Text>
            {line.pum ? <Text style={sheet.textPum}>{line.pum}</Text> : null}
            {line.selectedSku?.length ? (
              <View style={sheet.containerSku}>
                <Text style={[sheet.textBrandProduct, isDense && sheet.textBrandProductZoom]}>
                  {line.selectedSku
                    .map(({ displayName, value }) => `${displayName}: ${choiceName(value)}`)
                    .join(' - ')}
                </Text>
              </View>
            ) : null}
            <PayXGetYFlag product={line as OfferedLine} style={sheet} />
            <QuantitySelector variant="cart" style={card.style} product={line} />
          </View>
          <RemoveButton style={card.style} product={line} />
        </View>
        {unavailable ? (
          <Text
            style={[sheet.alertUnavailableProduct, isNarrow && sheet.alertUnavailableProductZoom]}
          >
            {line.availability === 'withoutStock'
              ? '⚠️ No hay suficientes unidades de este producto.'
              : '⚠️ Este producto no se puede entregar a su dirección.'}
          </Text>
        ) : null}
        <LimitNotice line={line} sheet={sheet} />
      </View>
    </TouchableOpacity>
  );
}

/** The picture of a line. Those that come from the catalogue name theirs as it does. */
export function pictureOf({ images }: CartItem): string | undefined {
  const [picture]: { url?: string; imageUrl?: string }[] = images ?? [];
  return picture?.imageUrl ?? picture?.url;
}

const depth = (path: string) => path.split('/').filter(Boolean).length;

function openLine({ id, path = '', categories = [] }: CartItem): void {
  const slug = slugOf(path);
  if (!slug) return console.warn('No se pudo extraer el slug del path:', path);
  const productCategories = [...categories].sort((one, other) => depth(other) - depth(one));
  openProductRoute({ slug, productCategories, lineSku: id });
}
