import { sellerId } from '../catalog/sellerId';
import type { Order } from '../customers/types';
import type { Call } from '../http/types';
import { homeDelivery } from './homeDelivery';
import { presentCart } from './presentCart';

/** An order as the platform answers it, in GraphQL and REST alike. Money is in cents. */
export function presentOrder(order: Order, call: Call) {
  const { group, id, sequence, email, customer, seller, payment, cart, address, date } = order;
  const { items, totalizers, value, salesChannel, shippingData, clientProfileData } = presentCart(
    { ...cart, addresses: [address] },
    call,
  );
  const { firstName, lastName, document, documentType, homePhone } = customer?.profile ?? {};
  const creationDate = date.toISOString();
  const delivery = planDelivery(order);

  return {
    orderId: id,
    sequence: String(sequence),
    status: 'payment-approved',
    statusDescription: 'Pago aprobado',
    allowCancellation: true,
    creationDate,
    authorizedDate: creationDate,
    salesChannel,
    value,
    // Apps read them by their places.
    totals: [
      ['Items', 'Total de los items'],
      ['Discounts', 'Total de los descuentos'],
      ['Shipping', 'Costo total del envío'],
      ['Tax', 'Costo total de los impuestos'],
    ].map(([id, name]) => ({
      id,
      name,
      value: totalizers.find((totalizer) => totalizer.id === id)?.value ?? 0,
    })),
    items,
    sellers: [seller],
    clientProfileData: {
      firstName,
      lastName,
      document,
      documentType,
      phone: homePhone,
      ...clientProfileData,
      email,
    },
    shippingData: {
      address: shippingData?.address,
      logisticsInfo: items.map((_, itemIndex) => ({ itemIndex, ...delivery })),
    },
    paymentData: {
      transactions: [
        {
          transactionId: group,
          payments: [{ id, ...payment, value }],
        },
      ],
    },
    storePreferencesData: { countryCode: 'COL', currencyCode: 'COP' },
    // GraphQL alone has this view of it.
    deliveryParcels: () => [
      {
        ...delivery,
        address: shippingData?.address,
        items,
        seller: seller.id,
        selectedSlaObj: { ...delivery, id: homeDelivery.id, name: homeDelivery.name },
      },
    ],
    pickUpParcels: [],
    takeAwayParcels: [],
  };
}

/**
 * The express store needs 15 minutes. The main one comes on the next morning, and a partner on the one after,
 * between eight and twelve: apps show the hours as they stand here.
 */
function planDelivery({ date, seller, cart }: Order) {
  const isExpress = cart.salesChannel === '5';
  const days = seller.id === sellerId ? 1 : 2;
  const start = new Date(date);
  const end = new Date(date);
  if (isExpress) {
    end.setUTCMinutes(end.getUTCMinutes() + 15);
  } else {
    start.setUTCHours(24 * days + 8, 0, 0, 0);
    end.setUTCHours(24 * days + 12, 0, 0, 0);
  }
  return {
    selectedSla: homeDelivery.id,
    deliveryChannel: homeDelivery.deliveryChannel,
    price: homeDelivery.price,
    shippingEstimate: isExpress ? '15m' : `${days}d`,
    shippingEstimateDate: end.toISOString(),
    deliveryWindow: { startDateUtc: start.toISOString(), endDateUtc: end.toISOString() },
  };
}
