/*
 * Shows orders at each stage, from the purchase just confirmed to tracking, delivery and
 * cancellation. Raw orders are built by small helpers and passed through the same normalizers that
 * the state modules export, so the components get data in the shape those functions produce.
 * Factories then turn an order, or the few fields that differ, into a component for the gallery.
 * The purchases and the followed order are normalized while the module loads, so an exception
 * there would keep the section from loading at all.
 */
import { View } from 'react-native';

import { testPicture } from '@/content/pictures';
import { settings } from '@/device/settings';
import { useStyles } from '@/framework/styles/useStyles';
import type { GeoManagerContext } from '@/state/machines/geoManager/definition';
import { getOrderDetails } from '@/state/orders/getOrderDetails';
import { NormalizeOrderPlaced } from '@/state/orders/NormalizeOrderPlaced';
import normalizeOrderStatus from '@/state/orders/normalizeOrderStatus';
import type { OrderListEntry } from '@/state/orders/readOrderList';
import type { PlacedOrder } from '@/state/orders/types';
import type { OpenOrder } from '@/state/tracking/useOpenOrders';
import type { OrderTracking } from '@/state/tracking/useOrderTracking';
import { OrderCard } from '@/store/components/Custom/ActiveOrders/OrderCard';
import { CurrentStatusCard } from '@/store/components/Custom/CurrentOrders/CurrentStatusCard';
import { ChatActionSheet } from '@/store/components/Custom/OrderChat/ChatActionSheet';
import { TrackingWebView } from '@/store/components/Custom/OrderChat/TrackingWebView';
import { Item } from '@/store/components/Custom/OrderList/Item';
import { DeliveredNotice } from '@/store/components/Custom/OrderNotices/DeliveredNotice';
import { OrderNotice } from '@/store/components/Custom/OrderNotices/OrderNotice';
import {
  OrderDetail,
  type OrderDetailProps,
} from '@/store/components/Custom/OrderPlaced/OrderDetail';
import { CardItems } from '@/store/components/Custom/OrderProducts/CardItems';
import { DeliveryPromise } from '@/store/components/Custom/OrderStatus/DeliveryPromise';
import { ExpressOrder } from '@/store/components/Custom/OrderStatus/ExpressOrder';
import { MainStoreOrder } from '@/store/components/Custom/OrderStatus/MainStoreOrder';
import { PaymentData } from '@/store/components/Custom/OrderStatus/PaymentData';
import { PaymentDataIcon } from '@/store/components/Custom/OrderStatus/PaymentDataIcon';
import { PaymentDataNorvanta } from '@/store/components/Custom/OrderStatus/PaymentDataNorvanta';

import { opening } from '../opening';
import type { Section } from '../Section';

const picture = (name: string) => testPicture(name).replace(/^\w+:/, '');
/**
 * Takes whole pesos and stores hundredths, so 5450 becomes a listPrice of 545000. The extra fields
 * are spread last, which lets them replace the quantity of 1.
 */
const item = (id: number, name: string, pesos: number, more: object = {}) => ({
  id: String(id),
  name,
  quantity: 1,
  listPrice: pesos * 100,
  ...more,
});
/**
 * The order of this list matters: strip takes the first one, two, three or seven entries, and the
 * second delivery takes the first one. There must be seven or more for the longest strip to be
 * what its title says.
 */
const goods = [
  item(1, 'Arroz blanco premium Granavera x 1 kg', 5450, {
    quantity: 2,
    imageUrl: picture('arroz-blanco-premium-granavera-x-1-kg'),
  }),
  item(2, 'Huevo rojo AA Gallinita Azul x 30 un', 19900, {
    imageUrl: picture('huevo-rojo-aa-gallinita-azul-x-30-un'),
  }),
  item(3, 'Lavadora secadora Hogarix carga frontal, 22 kg, con vapor y tambor de acero', 4599900, {
    imageUrl: picture('sanduchera-antiadherente-hogarix'),
    bundleItems: [{ name: 'Instalación básica' }],
  }),
  item(4, 'Garantía extendida 24 meses', 389900),
  item(5, 'Panela', 4200, { quantity: 12 }),
  item(6, 'Leche entera x 1 L', 5100, { quantity: 6 }),
  item(7, 'Pan tajado', 7900),
];

/**
 * Only the starting hour is padded, so 8 becomes 08, and the closing hour must already have two
 * digits to give a valid date. The estimate is the end of the window: hours(8, 12) promises 12:00
 * UTC.
 */
const hours = (from: number, to: number) => ({
  shippingEstimateDate: `2026-05-09T${to}:00:00+00:00`,
  deliveryWindow: {
    startDateUtc: `2026-05-09T${String(from).padStart(2, '0')}:00:00+00:00`,
    endDateUtc: `2026-05-09T${to}:00:00+00:00`,
  },
});
const address = { street: 'Calle 10 # 43-12', city: 'Medellín', complement: 'Apartamento 301' };
/**
 * Builds a raw order around one payment. The value is the sum of the totals, in hundredths:
 * 505040000 - 12500050 + 0 = 492539950, so a change to one needs a change to the other. The extra
 * fields replace whole entries and are not merged into them, so an empty deliveryParcels removes
 * the delivery.
 */
const order = (payment: object, more: object = {}) => ({
  orderId: '1050-01',
  items: goods,
  totals: [
    { id: 'Items', value: 505040000 },
    { id: 'Discounts', value: -12500050 },
    { id: 'Shipping', value: 0 },
  ],
  paymentData: { transactions: [{ payments: [payment] }] },
  deliveryParcels: [{ ...hours(8, 12), address }],
  value: 492539950,
  ...more,
});
/**
 * Wraps the orders in the object that NormalizeOrderPlaced reads. The casts switch off type
 * checking on the way in and rule out a missing result on the way out, so a malformed order shows
 * up only when the code runs.
 */
const read = (...orders: object[]): PlacedOrder[] => NormalizeOrderPlaced({ orders } as never)!;

const cash = { paymentSystemName: 'Cash', group: 'cash' };
/**
 * The names also serve as React keys in the list of payment signs, so they must not repeat.
 */
const waysToPay = [
  'Visa',
  'Mastercard',
  'Diners',
  'American Express',
  'Tarjeta de Crédito',
  'cardPromissory',
  'Codensa',
  'PSE',
  'Cash',
];
const card = { paymentSystemName: 'Visa', group: 'creditCard', lastDigits: '4242' };
/**
 * Spread over a full order to make the other half of a purchase in two deliveries, and it keeps
 * that order's payment. Its figures agree with each other: two bags of rice at 545000 are 1090000,
 * and 590000 for shipping makes 1680000.
 */
const second = {
  orderId: '1050-02',
  items: goods.slice(0, 1),
  totals: [
    { id: 'Items', value: 1090000 },
    { id: 'Shipping', value: 590000 },
  ],
  deliveryParcels: [{ ...hours(14, 18), address }],
  value: 1680000,
};

const user = {
  firstName: 'Ana',
  email: 'ana@example.co',
  typeDocument: 'CC',
  document: '1020304050',
  homePhone: '3001234567',
};
/**
 * Fills in only the address form of the context; the cast hides that the rest is absent. The
 * address type is what separates a home delivery from a pickup here.
 */
const goingTo = (addressType: string) =>
  ({ addAddressForm: { ...address, addressType } }) as GeoManagerContext;
const geoData = goingTo('residential');

/** A purchase as the screen shows it that confirms it. */
const purchase = (data: PlacedOrder[], more: Partial<OrderDetailProps> = {}) =>
  function Purchase() {
    // Hooks run here, inside the component, and the totals are worked out once for all the orders
    // of the purchase.
    const styles = useStyles('default-order-placed');
    const totals = getOrderDetails(data)!;
    return (
      <View style={{ gap: 24 }}>
        {data.map(({ orderId, deliveryParcels, pickUpParcels, value }, index) => {
          // Totals are matched to orders by position, so both lists must have the same order and
          // length. The zeros replace only undefined amounts, and whatever else getOrderDetails
          // returns travels on in rest. Since more is spread last on OrderDetail, a geoData of
          // undefined in it also wins over the default address.
          const { itemsValue = 0, discountsValue = 0, shippingValue = 0, ...rest } = totals[index]!;
          return (
            <OrderDetail
              key={orderId}
              {...{ data, index, deliveryParcels, pickUpParcels, styles, geoData }}
              {...{ itemsValue, discountsValue, shippingValue, ...rest }}
              valueAmount={value}
              userOrderData={{ user } as OrderDetailProps['userOrderData']}
              {...more}
            />
          );
        })}
      </View>
    );
  };
const express = { validateActiveVrumo: true };

/**
 * Draws an order cut down to its first lines. Here the order is normalized at each render, not as
 * the module loads.
 */
const strip = (lines: number) =>
  function Strip() {
    return <CardItems data={read(order(cash, { items: goods.slice(0, lines) }))} />;
  };

/**
 * An undefined progress is the card that is still loading, while an object without a label is an
 * order whose state is unknown. The people, a picker or a driver, are merged into the chat next to
 * its address.
 */
const openOrder = (progress: OpenOrder['progress'], people = {}, isCancelling = false) =>
  function Card() {
    const chat = { chatUrl: 'https://chat.example', ...people };
    const item = { id: '1050-01', progress, chat, isCancelling };
    return <OrderCard item={item} cardWidth={306} isVrumo={false} />;
  };

const coming = (minutesAgo: number, name = 'LLEGADA A PUNTO') =>
  function Card() {
    // Counted back from the moment of rendering, so the card shows the same delay on whatever day
    // the gallery is opened. With 8 minutes, the start is 480000 milliseconds ago.
    const start_date = new Date(Date.now() - minutesAgo * 60_000).toISOString();
    const status = { name, checked: false, start_date, end_date: '', id: 1 };
    const order = {
      value: true,
      isDelayed: false,
      id: 1,
      isLate: false,
      isListed: true,
      status,
      isCancelling: false,
    };
    const sheet = useStyles('current-order-status');
    return (
      <CurrentStatusCard order={{ ...order, orderId: '1400000500060-01' }} isAlone sheet={sheet} />
    );
  };

/**
 * Starts from a confirmed order with statusId 1 and lets the given fields replace its own. Passing
 * orderDate as undefined therefore removes the date, where leaving it out would keep it.
 */
const listed = (order: Partial<OrderListEntry>) =>
  function Card() {
    const sheet = useStyles('order-list');
    const bought = { orderId: '1400000500060-01', orderDate: '24 de septiembre de 2026' };
    const place = { orderMedia: 'Vrumo Norvanta', orderTotal: 4599900, salesChannel: '1' };
    return <Item order={{ ...bought, ...place, statusId: 1, ...order }} sheet={sheet} />;
  };

/**
 * One normalized order shared by the express and the main store pieces. The fields after the
 * spread add what a placed order lacks, such as its status and the date of its authorization, and
 * the phone is copied from homePhone.
 */
const followed = normalizeOrderStatus({
  ...order({ ...card, installments: 12 }),
  status: 'handling',
  authorizedDate: '2026-05-08T15:04:00+00:00',
  shippingData: { address },
  clientProfileData: { ...user, lastName: 'de la Espriella y Montoya', phone: user.homePhone },
})!;
/**
 * The empty step comes first so that a given one replaces it. The cast allows a partial tracking,
 * which the pieces fill with a stage and, for another seller, a record.
 */
const tracking = (more: Partial<OrderTracking>) => ({ step: '', ...more }) as OrderTracking;
const stage = { orderStatusStep: 2, orderStatus: 'En camino', colorStatus: '#2C91E5' } as const;
const sentByPartner = {
  statusId: 3,
  originType: 'App Norvanta',
  seller: 'hogarix',
  guia: '3126018300',
  transportadora: 'Envíos del Valle',
  seguimiento: 'https://carrier.example/3126018300',
  documentType: 'Cédula de ciudadanía (CC)',
  city: 'MEDELLÍN - ANTIOQUIA',
  paymentData: { ...card, installments: 12 },
  shippingData: { logisticsInfo: [{ shippingEstimate: '5bd' }] },
};

/**
 * The same close serves the sheet and the page inside it, so either of them can end the piece.
 * Without an address, the web view gets undefined and has to show its own answer to that.
 */
const chat = (chatUrl?: string) =>
  opening(({ isShown, close }) => (
    <ChatActionSheet
      displayActionSheet={isShown}
      closeActionSheet={close}
      actionSheetContent={<TrackingWebView chatUrl={chatUrl} setIsVisible={close} />}
      style="chat-delivery"
    />
  ));

export const orders: Section = {
  title: 'Pedidos',
  pieces: {
    'OrderCard, mientras carga': openOrder(undefined),
    'OrderCard, sin estado conocido': openOrder({ deliveryDay: '' }),
    'OrderCard, confirmado': openOrder({ label: 'Confirmado', step: 0, deliveryDay: '10 may' }),
    'OrderCard, en alistamiento': openOrder(
      { label: 'En alistamiento', step: 1, deliveryDay: '23 sept' },
      { picker: 'Luz Marina Ospina' },
    ),
    'OrderCard, en camino': openOrder(
      { label: 'En camino', step: 2, deliveryDay: '' },
      { driver: 'Andrés Felipe Quintero' },
    ),
    'OrderCard, por cancelar': openOrder(
      { label: 'En alistamiento', step: 1, deliveryDay: '23 sept' },
      { picker: 'Luz Marina Ospina' },
      true,
    ),
    'CurrentStatusCard, en alistamiento': coming(2, 'ALISTAMIENTO'),
    'CurrentStatusCard, a tiempo': coming(8),
    'CurrentStatusCard, tarde': coming(20),
    'OrderNotice, del retraso': opening(
      ({ isShown, close }) =>
        isShown && <OrderNotice store="ordersStatuses" about="Delayed" onClose={close} />,
    ),
    'DeliveredNotice, en la tienda Vrumo': opening(
      ({ isShown, close }) =>
        isShown && (
          <DeliveredNotice
            store="ordersStatuses"
            orderId="1400000500060-01"
            minutes={13}
            onClose={close}
          />
        ),
    ),
    // Any page of the courier's stands for that of an order.
    'ChatActionSheet, con su página': chat(`${settings.NORVANTA_COURIER_HOST}/derecho-de-retracto`),
    'ChatActionSheet, sin la dirección del chat': chat(),
    'Item, confirmado': listed({}),
    'Item, en alistamiento, con quien alista': listed({ statusId: 2, seller: 'norvantaswl1013' }),
    'Item, en camino': listed({ statusId: 3 }),
    'Item, entregado': listed({ statusId: 4 }),
    'Item, cancelado': listed({ statusId: 6 }),
    'Item, en un estado sin nombre y sin fecha': listed({ statusId: 5, orderDate: undefined }),
    'DeliveryPromise, hace 5 minutos': () => (
      <View style={{ height: 150 }}>
        <DeliveryPromise paid={new Date(Date.now() - 5 * 60_000).toISOString()} />
      </View>
    ),
    'PaymentData, con tarjeta a cuotas': () => (
      <PaymentData paymentMethod="Visa" paymentData={{ ...card, installments: 3 }} />
    ),
    'PaymentDataNorvanta, con sus signos': () => (
      <View style={{ gap: 12 }}>
        {waysToPay.map((paymentSystemName) => {
          // One object feeds both the sign and the text, so a row can't pair the sign of one
          // method with the name of another.
          const order = { paymentData: { paymentSystemName, installments: 1 } };
          return (
            <View key={paymentSystemName} style={{ flexDirection: 'row', gap: 12 }}>
              <PaymentDataIcon {...order} />
              <PaymentDataNorvanta {...order} />
            </View>
          );
        })}
      </View>
    ),
    ExpressOrder: () => (
      <View style={{ gap: 12 }}>
        <ExpressOrder order={followed} tracking={tracking({ stage })} />
      </View>
    ),
    'MainStoreOrder, de otro vendedor': () => (
      <View style={{ gap: 12 }}>
        <MainStoreOrder order={followed} tracking={tracking({ stage, record: sentByPartner })} />
      </View>
    ),
    'CardItems, un producto': strip(1),
    'CardItems, dos productos': strip(2),
    'CardItems, tres productos': strip(3),
    'CardItems, siete productos': strip(7),
    'OrderDetail, dos entregas': purchase(read(order(cash), { ...order(cash), ...second })),
    'OrderDetail, para recoger': purchase(
      read(order(card, { deliveryParcels: [], pickUpParcels: [hours(10, 18)] })),
      { geoData: goingTo('pickup') },
    ),
    'OrderDetail, una parte para recoger': purchase(
      read(
        order(card, {
          pickUpParcels: [{ ...hours(10, 18), address: { ...address, street: 'Calle 80' } }],
        }),
      ),
    ),
    'OrderDetail, sin lo que falta en pedidos viejos': purchase(
      read({ orderId: '7-01', value: 1090000 }),
      { geoData: undefined },
    ),
    'OrderDetail de Vrumo, con tarjeta a cuotas': purchase(
      read(order({ ...card, paymentSystemName: 'Mastercard', installments: 3 })),
      express,
    ),
    'OrderDetail de Vrumo, en efectivo': purchase(read(order(cash)), express),
    'OrderDetail de Vrumo, por PSE': purchase(
      read(order({ paymentSystemName: 'PSE', group: 'PSE', installments: 1 })),
      express,
    ),
  },
};
