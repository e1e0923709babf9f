import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { lineTotal } from '@/state/cart/lines/lineTotal';
import { coveredBy } from '@/state/cart/lines/warrantiesOf';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { formatPrice } from '@/state/catalog/prices';
import { Button, Text } from '@/store/components/common/primitives';

import { QuantitySelector } from '../AddToCart/QuantitySelector';
import { useRemoveLine } from '../AddToCart/useRemoveLine';
import { pictureOf } from './CartMode';
import { ProductPicture } from './ProductPicture';
import { WholePrice } from './WholePrice';

/**
 * The line of an extended warranty, below its product's. It is added unless the customer declines it, so it says what
 * it is, what it costs and how to remove it.
 */
export function WarrantyMode({ line, style }: { line: CartItem; style?: string }) {
  const sheet = useStyles(style);
  const product = useCartStore(({ items }) => coveredBy(line, items)?.name);
  const remove = useRemoveLine(line.uniqueId);
  const { name = '', quantity } = line;
  const title = /garant/i.test(name) ? name : 'Garantía extendida';
  return (
    <View style={sheet.containerWarranty}>
      <ProductPicture src={pictureOf(line)} width={36} height={36} />
      <View style={sheet.textsWarranty}>
        <Text style={sheet.titleWarranty}>{title}</Text>
        {product ? (
          <Text style={sheet.productWarranty} numberOfLines={2}>{`De tu ${product}`}</Text>
        ) : null}
        <View style={sheet.footWarranty}>
          <WholePrice style={sheet.producPrice}>{formatPrice(lineTotal(line))}</WholePrice>
          <Button
            accessibilityLabel={`Quitar ${title} de ${product ?? 'tu carrito'}`}
            style={sheet.removeWarranty}
            onPress={remove}
          >
            <Text style={sheet.textRemoveWarranty}>Quitar garantía</Text>
          </Button>
        </View>
        {quantity > 1 ? (
          <View style={sheet.quantityWarranty}>
            <QuantitySelector variant="cart" style={style} product={line} />
          </View>
        ) : null}
      </View>
    </View>
  );
}
