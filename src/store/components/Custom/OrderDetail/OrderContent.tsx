import type { ReactNode } from 'react';
import { PixelRatio, ScrollView, useWindowDimensions, View } from 'react-native';

import { RefreshControl } from '@/device/refreshControl';
import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { fullName } from '@/state/customer/fullName';
import { orderPath } from '@/state/orders/orderPath';
import { paymentName } from '@/state/orders/payment';
import { countUnits } from '@/state/orders/sortOrder';
import { status_messages } from '@/state/orders/statusLabels';
import type { FollowedOrder, useOrder } from '@/state/orders/useOrder';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { icons } from '@/store/components/common/Icons/icons';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Button, Link, Text } from '@/store/components/common/primitives';

import { CardItems } from '../OrderProducts/CardItems';
import { ListFromOrder } from './ListFromOrder';
import { usePurchaseAgain, wholeOrder } from './usePurchaseAgain';

interface OrderContentProps extends ReturnType<typeof useOrder> {
  order: FollowedOrder;
  sheet: Sheet;
  /** More buttons, below those that every order has. */
  children: ReactNode;
}

type PartProps = Pick<OrderContentProps, 'order' | 'sheet'>;

/** An order's details, with the buttons for what the customer can do with it. */
export function OrderContent({ order, sheet, came, readAgain, children }: OrderContentProps) {
  const { items = [] } = order;
  const purchaseAgain = usePurchaseAgain(items, wholeOrder);

  return (
    <View style={sheet.mainContainerOrderDetail}>
      <ScrollView
        contentContainerStyle={sheet.contentOrderDetail}
        keyboardShouldPersistTaps="handled"
        refreshControl={
          <RefreshControl title="Cargando..." refreshing={!came} onRefresh={readAgain} />
        }
      >
        {came && came !== 'answer' && (
          <RetryNote text="No pudimos actualizar tu pedido." retry={readAgain} />
        )}
        <NumberAndStatus order={order} sheet={sheet} />
        <Products order={order} sheet={sheet} />
        <Facts order={order} sheet={sheet} />
        <View style={sheet.containerButtons}>
          {order.isOpen && (
            <Link
              href={orderPath(order.id, true)}
              style={{ container: sheet.buttonContainerSecondary }}
            >
              <Text style={sheet.buttonTextSecondary}>Ver seguimiento</Text>
            </Link>
          )}
          <ListFromOrder items={items} sheet={sheet} />
          {children}
        </View>
        <Costs order={order} sheet={sheet} />
      </ScrollView>
      <FootRoom style={[sheet.footOrderDetail, { paddingBottom: 12 }]}>
        <Button style={sheet.purchageAgainButton} {...purchaseAgain}>
          <Text style={sheet.purchageAgainButtonText}>Volver hacer pedido</Text>
        </Button>
      </FootRoom>
    </View>
  );
}

function NumberAndStatus({ order, sheet }: PartProps) {
  const { width } = useWindowDimensions();
  const isZoomed = PixelRatio.get() >= 2.2 && width < 350;
  return (
    <View style={sheet.containerHeaderIdAndStatus}>
      <View style={sheet.wrapperTextId}>
        <icons.OrderIcon />
        <Text
          style={[sheet.textIdOrder, isZoomed && sheet.textIdOrderZoom]}
          accessibilityRole="header"
        >
          #{order.id}
        </Text>
      </View>
      <Text style={[sheet.textStatusOrder, isZoomed && sheet.textStatusOrderZoom]}>
        {status_messages[order.status]?.toUpperCase()}
      </Text>
    </View>
  );
}

function Products({ order, sheet }: PartProps) {
  const units = countUnits(order.items ?? []);
  if (units === 0) return null;
  return (
    <View style={sheet.containerItemsOrder}>
      <View style={sheet.countOrder}>
        <Text style={sheet.orderTitleText}>{units > 1 ? 'Items comprados' : 'Item comprado'}</Text>
        <Text style={sheet.orderSubTitleText}>
          {units} {units > 1 ? 'PRODUCTOS' : 'PRODUCTO'}
        </Text>
      </View>
      <CardItems data={[{ orderId: order.id, items: order.items }]} />
    </View>
  );
}

function Facts({ order, sheet }: PartProps) {
  const { address, laterDeliveries } = order;
  const receiver = fullName(useCommons().StateMachine.getData('authentication')?.context.user);
  const facts = [
    { line: 'lineDottedFirst', title: 'Fecha del pedido', texts: [order.creationDate] },
    {
      line: 'lineDottedSecond',
      title: 'Fecha de entrega',
      texts: [order, ...laterDeliveries].flatMap(
        ({ estimateDate, estimateTimeStart: from, estimateTimeEnd: to }) => [
          estimateDate,
          from && to && `Entre ${from} a ${to}`,
        ],
      ),
    },
    {
      line: 'lineDottedThird',
      title: 'Método de pago',
      texts: [paymentName(order.paymentMethod)],
    },
    {
      line: 'lineDottedFourth',
      title: 'Dirección de entrega',
      texts: [
        [address.street, address.city].filter(Boolean).join(', '),
        receiver && `Entrega a ${receiver}`,
      ],
    },
  ];
  return facts.map(({ line, title, texts }) => {
    const known = texts.filter(Boolean);
    if (known.length === 0) return null;
    return (
      <View key={title} style={sheet.containerDate}>
        <View style={sheet[line]} />
        <Text style={sheet.textTitleFirst}>{title}</Text>
        {known.map((text, place) => (
          <Text key={place} style={sheet.textDescriptionFirst}>
            {text}
          </Text>
        ))}
      </View>
    );
  });
}

function Costs({ order, sheet }: PartProps) {
  const rows = [
    ['Precio de los productos', order.productsPrice],
    ['Costo del envío', order.shippingPrice],
  ];
  return (
    <View style={sheet.containerMethod}>
      <View style={sheet.lineDottedFifth} />
      <Text style={sheet.textTitleFirst}>Resumen de pago</Text>
      {rows.map(([title, price]) => (
        <View key={title} style={sheet.containerTotalValue}>
          <Text style={sheet.textPriceItems}>{title}</Text>
          <Text style={sheet.textPriceValue}>{price}</Text>
        </View>
      ))}
      <View style={sheet.containerTotalValue}>
        <Text style={sheet.textTotal}>Total</Text>
        <Text style={sheet.textTotalValue}>{order.totalValue}</Text>
      </View>
    </View>
  );
}
