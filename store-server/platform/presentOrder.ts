/*
 * Turns an order into the platform's answer by presenting the cart that was bought once more, then
 * adding status, totals, payment and delivery. Items are therefore looked up on the store's shelf
 * at the time of the call. `planDelivery` splits the lines into parts, and the `uniqueId` of each
 * line ties the presented items to their part, both in `logisticsInfo` and in the parcels.
 */
import { canCancel } from '../courier/cancelOrder';
import { colombianTime } from '../courier/colombianTime';
import { merchantOf } from '../courier/merchantOf';
import { isExpress, isPartners, type Part, planDelivery } from '../courier/planDelivery';
import type { Order } from '../customers/types';
import type { Call } from '../http/types';
import { homeDelivery } from './homeDelivery';
import { presentCart } from './presentCart';
import { presentDetails } from './presentDetails';
import { presentStatus } from './presentStatus';

/** An order as the platform answers it, in GraphQL and REST alike. Money is in cents. */
export function presentOrder(order: Order, call: Call) {
  const { group, id, sequence, email, customer, seller, payment, cart, address, date } = order;
  // The address of the order takes the place of the cart's list, so that availability and the
  // selected address follow where the order goes. It is a copy, and the order's own cart keeps its
  // addresses.
  const bought = { ...cart, addresses: [address] };
  const { items, totalizers, value, salesChannel } = presentCart(bought, call);
  // Taken from the order directly, without the `maskFor` that `presentCart` applies to its own
  // details.
  const { shippingData, clientProfileData } = presentDetails(bought);
  // An order may have no customer, and then these are undefined. They are only a fallback:
  // `clientProfileData` is spread over them below, and the order's own `email` comes last and
  // wins.
  const { firstName, lastName, document, documentType, homePhone } = customer?.profile ?? {};
  const creationDate = date.toISOString();
  // Keeps just the ids of the lines, as `items` already holds them presented. Each line must fall
  // into some part, since `logisticsInfo` looks up the part of every item and counts on finding
  // it.
  const parts = planDelivery(order, call.store).map(({ lines, ...part }) => ({
    ids: lines.map(({ uniqueId }) => uniqueId),
    delivery: presentDelivery(order, part),
  }));

  // All four totals are listed even at 0. `presentCart` drops totalizers of 0 and has none for
  // `Shipping` and `Tax`, so what is not found becomes 0 here.
  return {
    orderId: id,
    orderFormId: cart.id,
    sequence: String(sequence),
    ...presentStatus(order, call.store),
    merchantName: merchantOf(order),
    allowCancellation: canCancel(order, call.store),
    creationDate,
    authorizedDate: creationDate,
    salesChannel,
    value,
    // Apps read the totals by their places in the list.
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
      logisticsInfo: items.map(({ uniqueId }, itemIndex) => ({
        itemIndex,
        ...parts.find(({ ids }) => ids.includes(uniqueId))!.delivery,
      })),
    },
    paymentData: {
      transactions: [
        {
          transactionId: payment ? group : 'NO-PAYMENT',
          payments: payment ? [{ id, ...payment, value }] : [],
        },
      ],
    },
    storePreferencesData: { countryCode: 'COL', currencyCode: 'COP' },
    // GraphQL alone has this view of it.
    deliveryParcels: () =>
      parts.map(({ ids, delivery }) => ({
        ...delivery,
        address: shippingData?.address,
        items: items.filter(({ uniqueId }) => ids.includes(uniqueId)),
        seller: seller.id,
        selectedSlaObj: { ...delivery, id: homeDelivery.id, name: homeDelivery.name },
      })),
    pickUpParcels: [],
    takeAwayParcels: [],
  };
}

/**
 * Describes how one part of an order comes. The estimate is `15m` for an express order and
 * otherwise the days of the part, so 3 days give `3d`. The estimated date is the end of the part's
 * window, and it is given even where the window itself is null.
 */
function presentDelivery(order: Order, { start, end, days }: Omit<Part, 'lines'>) {
  return {
    selectedSla: homeDelivery.id,
    deliveryChannel: homeDelivery.deliveryChannel,
    price: homeDelivery.price,
    shippingEstimate: isExpress(order) ? '15m' : `${days}d`,
    shippingEstimateDate: end.toISOString(),
    // Nobody knows at which hour a partner's goods come.
    deliveryWindow: isPartners(order) ? null : presentWindow({ start, end }),
  };
}

/** The hours between which an order comes. They are Colombia's, though they are written as if they were UTC. */
export const presentWindow = ({ start, end }: { start: Date; end: Date }) => ({
  startDateUtc: colombianTime(start).toISOString(),
  endDateUtc: colombianTime(end).toISOString(),
});
