/*
 * Shows signed-in customers their own orders, through a GraphQL query for one purchase and REST
 * routes for a page of the list or a single order. Both ways start from ownOrders or ownOrder,
 * which demand a sign-in and leave out the orders of others, and pass what they find through
 * presentOrder. That shared step keeps the amounts and states alike in all interfaces. Nothing
 * here changes the store.
 */
import { json } from '../http/json';
import type { Area } from './area';
import { ownOrder, ownOrders, unknownOrder } from './ownOrders';
import { presentOrder } from './presentOrder';

/**
 * The fields of Order are filled by name from what presentOrder returns, so a field renamed here
 * must be renamed there as well. Fields that get no value, such as analyticsData, come out as
 * null.
 */
const schema = /* GraphQL */ `
  extend type Query {
    "All orders of one purchase."
    orderGroup(orderGroup: String): OrderGroup
  }

  type OrderGroup {
    orders: [Order]
    totalDeliveryParcels: [Parcel]
    totalPickUpParcels: [Parcel]
    totalTakeAwayParcels: [Parcel]
    analyticsData: Json
  }
  "Money is in cents."
  type Order {
    orderId: ID
    allowCancellation: Boolean
    creationDate: String
    value: Float
    totals: [Totalizer]
    items: [OrderItem]
    sellers: [OrderSeller]
    clientProfileData: ClientProfileData
    paymentData: PaymentData
    storePreferencesData: StorePreferencesData
    deliveryParcels: [Parcel]
    pickUpParcels: [Parcel]
    takeAwayParcels: [Parcel]
  }
  type OrderSeller {
    id: ID
    name: String
  }
  type OrderItem {
    id: ID
    productId: ID
    name: String
    skuName: String
    price: Float
    sellingPrice: Float
    listPrice: Float
    quantity: Int
    isGift: Boolean
    parentItemIndex: Int
    attachments: [Attachment]
    bundleItems: [OrderItem]
    seller: ID
    imageUrl: String
    detailUrl: String
    measurementUnit: String
    unitMultiplier: Float
  }
  type StorePreferencesData {
    countryCode: String
    currencyCode: String
  }

  type PaymentData {
    transactions: [Transaction]
  }
  type Transaction {
    transactionId: ID
    payments: [Payment]
  }
  type Payment {
    id: ID
    paymentSystem: ID
    paymentSystemName: String
    group: String
    value: Float
    installments: Int
    lastDigits: String
    dueDate: String
    url: String
    bankIssuedInvoiceBarCodePNG: String
    bankIssuedInvoiceIdentificationNumber: String
    connectorResponses: Json
  }

  type Parcel {
    address: OrderFormAddress
    items: [OrderItem]
    seller: ID
    price: Float
    pickupFriendlyName: String
    selectedSla: ID
    selectedSlaType: String
    selectedSlaObj: ServiceLevel
    shippingEstimate: String
    shippingEstimateDate: String
    deliveryWindow: DeliveryWindow
    deliveryChannel: String
  }
  type ServiceLevel {
    id: ID
    name: String
    price: Float
    shippingEstimate: String
    deliveryWindow: DeliveryWindow
    deliveryChannel: String
    pickupStoreInfo: PickupStoreInfo
  }
  type DeliveryWindow {
    startDateUtc: String
    endDateUtc: String
  }
  type PickupStoreInfo {
    additionalInfo: String
    address: OrderFormAddress
    friendlyName: String
    isPickupStore: Boolean
  }
`;

/** The search tells so many orders at a time. */
const perPage = 15;

/** What customers have bought. */
export const orders: Area = {
  schema,

  resolvers: {
    // Takes either the id of a purchase, which gives the orders of all its sellers, or the id of
    // one order. A purchase from two sellers gives two orders by its group, but one by the id of
    // either.
    orderGroup({ orderGroup }, call) {
      // An order's own id means that one alone.
      const found = ownOrders(call).filter(({ group, id }) => [group, id].includes(orderGroup));
      // An unknown purchase and one of another customer end in the same refusal, so the answer
      // doesn't reveal that the other exists.
      if (!found.length) throw unknownOrder(orderGroup);
      const presented = found.map((order) => presentOrder(order, call));
      // deliveryParcels is a function on each presented order. It has to be called here to gather
      // the parcels of all sellers, while GraphQL calls it by itself for the single orders.
      return {
        orders: presented,
        totalDeliveryParcels: presented.flatMap(({ deliveryParcels }) => deliveryParcels()),
        totalPickUpParcels: [],
        totalTakeAwayParcels: [],
      };
    },
  },

  routes: {
    'GET /api/oms/user/orders': (call) => {
      // ownOrders builds a new array for each call, so reversing it in place leaves the store's
      // own list alone.
      const newestFirst = ownOrders(call).reverse();
      // A page that is missing, zero, negative or not a number becomes page 1.
      const page = Math.max(1, Number(call.url.searchParams.get('page')) || 1);
      // Page 2 takes the orders from index 15 up to, but not including, 30. A page past the end
      // gives an empty list, not an error. With 31 orders there are 3 pages and the last holds
      // one; with none, pages is 0.
      return json({
        list: newestFirst.slice((page - 1) * perPage, page * perPage).map((order) => {
          const presented = presentOrder(order, call);
          return {
            orderId: presented.orderId,
            creationDate: presented.creationDate,
            sequence: presented.sequence,
            status: presented.status,
            statusDescription: presented.statusDescription,
            totalValue: presented.value,
            salesChannel: presented.salesChannel,
          };
        }),
        paging: {
          total: newestFirst.length,
          pages: Math.ceil(newestFirst.length / perPage),
          currentPage: page,
          perPage,
        },
      });
    },
    'GET /api/oms/user/orders/:id': (call) =>
      json(presentOrder(ownOrder(call, call.params.id!), call)),
  },
};
