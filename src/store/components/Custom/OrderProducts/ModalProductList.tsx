import { StyleSheet, View } from 'react-native';

import { snapping } from '@/device/snapping';
import { useStyles } from '@/framework/styles/useStyles';
import { formatPrice } from '@/state/catalog/prices';
import type { OrderItem, PlacedOrderItem } from '@/state/orders/types';
import { icons } from '@/store/components/common/Icons/icons';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { List } from '@/store/components/common/List/List';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, Text } from '@/store/components/common/primitives';

import { ProductPicture } from '../ProductCard/ProductPicture';

export type BoughtProduct = OrderItem | PlacedOrderItem;

interface ModalProductListProps {
  orderId: string;
  /** Units of all products together. */
  quantities: number;
  products: BoughtProduct[];
  showProductsList: boolean;
  setShowProductsList: (isShown: boolean) => void;
}

const sheetName = 'modal-products-list';
const rowHeight = 110;

/** All that was bought with an order. */
export function ModalProductList(props: ModalProductListProps) {
  const { orderId, quantities, products, showProductsList, setShowProductsList } = props;
  const sheet = useStyles(sheetName);
  const title = `Pedido #${orderId}`;
  const close = () => setShowProductsList(false);

  return (
    <NoticeModal
      isShown={showProductsList}
      title={title}
      sheet={{ overlay: sheet.overlayModalProductsList }}
      onClose={close}
    >
      <View style={sheet.modalContainerProductsList}>
        <View style={sheet.containerButtonExitProductsList}>
          <Button style={sheet.buttonExitProductsList} accessibilityLabel="Cerrar" onPress={close}>
            <icons.ExitIcon />
          </Button>
        </View>
        <Text style={sheet.titleText} accessibilityRole="header">
          {title}
        </Text>
        <Text style={sheet.subTitleText}>
          {quantities} {quantities > 1 ? 'productos comprados' : 'producto comprado'}
        </Text>
        <DividerLine style={sheetName} />
        <List
          style={[styles.list, { flexBasis: products.length * rowHeight }]}
          data={products}
          keyExtractor={(_, index) => String(index)}
          estimatedItemSize={rowHeight}
          {...snapping(rowHeight)}
          // Nothing within the list takes the focus: without this a keyboard couldn't scroll it.
          {...{ tabIndex: 0 }}
          renderItem={({ item, index }) => (
            <Row product={item} isLast={index === products.length - 1} />
          )}
        />
      </View>
    </NoticeModal>
  );
}

function Row({ product, isLast }: { product: BoughtProduct; isLast: boolean }) {
  const sheet = useStyles(sheetName);
  const { name, quantity, images, services = [] } = product;
  return (
    <View style={styles.row}>
      <View style={[styles.card, sheet.cardProductList]}>
        <ProductPicture
          src={images[0]?.url}
          width={55}
          height={55}
          resizeMode="cover"
          style={sheet.cardImageProduct}
        />
        <View style={sheet.containerTextModal}>
          <Text style={sheet.priceModal}>{priceText(product)}</Text>
          <Text style={sheet.productNameModal} numberOfLines={2}>
            {name}
          </Text>
          <Text style={sheet.productUnitesModal} numberOfLines={1}>
            {[`${quantity}und`, ...services].join(' · ')}
          </Text>
        </View>
      </View>
      {!isLast && <DividerLine style={sheetName} />}
    </View>
  );
}

/** What one unit cost after all offers; its price before them, or its list price, where the order doesn't tell. */
function priceText({ price, isGift }: BoughtProduct): string {
  if (isGift || price.sellingPrice === formatPrice(0)) return 'Gratis';
  if (price.sellingPrice) return price.sellingPrice;
  if (typeof price.value === 'string' && price.value) return price.value;
  const amount = price.value || price.listPrice;
  return amount ? formatPrice(amount) : '';
}

const styles = StyleSheet.create({
  // As high as its rows, and no higher than the screen lets it be.
  list: { flexGrow: 0, flexShrink: 1 },
  row: { height: rowHeight },
  card: { flex: 1 },
});
