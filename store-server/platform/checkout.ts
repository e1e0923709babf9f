/*
 * Serves the cart over GraphQL and REST: opening, reading, changing and emptying it, and
 * estimating the shipping of goods outside a cart. A change finds the cart, applies the wishes to
 * it, and passes the result to keepCart, whose answer is the cart as the client sees it. Reads go
 * through findCart and presentCart and keep nothing. The sales channel is settled when a cart is
 * opened, and later changes take the shelf of that channel from the cart itself.
 */
import { addToCart } from '../cart/addToCart';
import { openCart } from '../cart/openCart';
import { sendTo } from '../cart/sendTo';
import { soldBy } from '../cart/soldBy';
import { splitOffers } from '../cart/splitOffers';
import type { Cart, Change, ItemInput } from '../cart/types';
import { updateItems } from '../cart/updateItems';
import type { Assortments, Shelf } from '../catalog/types';
import { signedIn } from '../customers/signedIn';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import type { Area } from './area';
import { sessionChannel } from './assortmentFor';
import { cartOfCookie, findCart, keepCart } from './carts';
import { homeDelivery } from './homeDelivery';
import { presentCart } from './presentCart';

const schema = /* GraphQL */ `
  extend type Query {
    orderForm(orderFormId: ID, refreshOutdatedData: Boolean): OrderForm
    "What goods would cost, and how they would come."
    shipping(items: [ShippingItem], geoCoordinates: [String], country: String): Simulation
  }
  extend type Mutation {
    "The cart has its own sales channel, so the one given here changes nothing."
    addToCart(
      orderFormId: ID
      items: [ItemInput]
      marketingData: MarketingDataInput
      salesChannel: String
      allowedOutdatedData: [String!]
    ): OrderForm
    updateItems(orderFormId: ID, orderItems: [ItemInput]): OrderForm
  }

  input ItemInput {
    id: ID!
    quantity: Int!
    seller: ID!
    uniqueId: String
  }
  input ShippingItem {
    id: ID!
    quantity: Int!
    seller: ID!
  }
  input MarketingDataInput {
    coupon: String
  }

  type OrderForm {
    id: ID
    orderFormId: ID
    canEditData: Boolean
    allowManualPrice: Boolean
    loggedIn: Boolean
    userProfileId: ID
    userType: String
    marketingData: MarketingData
    value: Float
    totalizers: [Totalizer]
    items: [OrderFormItem]
    messages: OrderFormMessages
  }
  type MarketingData {
    utmCampaign: String
    utmMedium: String
    utmSource: String
    utmiCampaign: String
    utmiPart: String
    utmiPage: String
    coupon: String
    marketingTags: [String]
  }
  type Totalizer {
    id: ID
    name: String
    value: Float
  }
  "Money is in cents. Only REST says whether it is a gift: who asks for that here is refused."
  type OrderFormItem {
    id: ID
    productId: ID
    uniqueId: String
    quantity: Int
    seller: ID
    availability: String
    name: String
    skuName: String
    skuSpecifications: [FieldSpecification]
    additionalInfo: AdditionalInfo
    "Names by their ids."
    productCategories: Json
    detailUrl: String
    imageUrls: ImageUrls
    measurementUnit: String
    unitMultiplier: Float
    price: Float
    listPrice: Float
    sellingPrice: Float
    attachments: [Attachment]
    offerings: [Offering]
    "The services that the customer takes with it."
    bundleItems: [BundleItem]
  }
  type FieldSpecification {
    fieldName: String
    fieldValues: [String]
  }
  type AdditionalInfo {
    brandName: String
  }
  type ImageUrls {
    at1x: String
    at2x: String
    at3x: String
  }
  type Attachment {
    name: String
    content: Json
  }
  type Offering {
    id: ID
    name: String
    price: Float
    type: String
    attachmentOfferings: [AttachmentOffering]
  }
  type BundleItem {
    id: ID
    name: String
    price: Float
    quantity: Int
    attachments: [Attachment]
  }
  type AttachmentOffering {
    name: String
    required: Boolean
    schema: Json
  }
  type Simulation {
    items: [SimulatedItem]
    logisticsInfo: [LogisticsInfo]
  }
  type SimulatedItem {
    id: ID
    availability: String
    quantity: Int
    price: Float
    listPrice: Float
    sellingPrice: Float
    seller: ID
    sellerChain: [ID]
  }
  type LogisticsInfo {
    slas: [DeliverySla]
  }
  type DeliverySla {
    id: ID
    name: String
    deliveryChannel: String
    friendlyName: String
  }
  type OrderFormMessages {
    generalMessages: [OrderFormMessage]
    couponMessages: [OrderFormMessage]
  }
  type OrderFormMessage {
    code: String
    text: String
    status: String
  }
`;

/** A change is answered with details from the catalogue. Where it can't tell them, errors stand beside the lines. */
const lookUpDetails = <Line extends { id: string }>(line: Line, shelf: Shelf) =>
  shelf.get(line.id)?.product.hasBrokenDetails
    ? {
        ...line,
        // GraphQL calls a function that stands in a field only when the query selects that field.
        // The throw then makes this one field null and adds an error, while the rest of the line
        // is still answered.
        skuSpecifications() {
          throw new Refusal(500, 'Cannot read the specifications');
        },
      }
    : line;

/** Applies wishes to a cart, and answers it whole with what there is to say about them. */
function change(
  call: Call,
  id: string,
  wishes: ItemInput[],
  apply: (cart: Cart, wishes: ItemInput[], assortments: Assortments) => Change,
) {
  // A call that carries a leftOut code has its wishes passed over: the cart is kept as it was
  // found, and the code goes back as an error message. Otherwise apply decides, and if it throws,
  // keepCart is not reached and no part of the change is kept.
  const { leftOut: code } = call;
  const known = findCart(call, id);
  const { cart, messages } = code
    ? { cart: known, messages: [{ code, text: 'No se puede agregar', status: 'error' }] }
    : apply(known, wishes, call.store.assortments);
  // The channel is that of the cart and not of the session, so the details come from the
  // assortment that the cart was opened for.
  const { shelf } = call.store.assortments[cart.salesChannel];
  // Kept before the details are looked up, so specifications that can't be read don't undo the
  // change.
  const kept = keepCart(cart, call);
  return {
    ...kept,
    items: kept.items.map((line) => lookUpDetails(line, shelf)),
    messages: { generalMessages: messages, couponMessages: [] },
  };
}

export const checkout: Area = {
  schema,

  resolvers: {
    orderForm: ({ orderFormId }, call) => presentCart(findCart(call, orderFormId), call),
    addToCart: ({ orderFormId, items }, call) => change(call, orderFormId, items, addToCart),
    updateItems: ({ orderFormId, orderItems }, call) =>
      change(call, orderFormId, orderItems, updateItems),
    shipping({ items }: { items: ItemInput[] }, call) {
      // The answer has the form of a cart, so one is made for it and not kept.
      const cart = openCart(sessionChannel(call));
      // The shelf must be of the same channel as the temporary cart, since the lines are split by
      // it and then presented in that cart.
      const { shelf } = call.store.assortments[cart.salesChannel];
      // Goods that the named seller does not sell are dropped without an error, so the answer can
      // have fewer items than were asked for. The SKU serves as uniqueId, which is enough for
      // lines that nobody will change later.
      const wanted = items
        .filter(({ id, seller }) => soldBy(seller, id, shelf))
        .map(({ id, seller, quantity }) => ({
          uniqueId: id,
          sku: id,
          seller,
          quantity,
          services: [],
        }));
      // Splitting can give other lines than were wanted, so logisticsInfo is built from its result
      // and not from the request.
      const lines = splitOffers(wanted, shelf);
      return {
        items: presentCart({ ...cart, lines }, call).items,
        logisticsInfo: lines.map(() => ({ slas: [homeDelivery] })),
      };
    },
  },

  routes: {
    'POST /api/checkout/pub/orderForm': (call) => {
      const { searchParams } = call.url;
      const known = cartOfCookie(call);
      // A known cart wins over the sc of the query: a cookie for a cart of channel 5 with sc=1
      // still gets the cart of channel 5. Only forceNewCart with the exact text 'true' gets past
      // this.
      if (known && searchParams.get('forceNewCart') !== 'true') {
        return json(presentCart(known, call));
      }
      // The session's channel stands in only where sc is absent. An empty sc, as in "?sc=", is an
      // empty string and is refused below.
      const salesChannel = searchParams.get('sc') ?? sessionChannel(call);
      // This also narrows the text to the two channels for the type checker before openCart gets
      // it.
      if (salesChannel !== '1' && salesChannel !== '5') {
        throw new Refusal(400, `There is no sales channel "${salesChannel}"`);
      }
      const empty = openCart(salesChannel);
      // The first saved address of a signed-in customer becomes the destination at once. A guest,
      // or a customer without addresses, gets the cart without one.
      const home = signedIn(call)?.addresses[0];
      const cart = home ? sendTo(empty, home) : empty;
      // The cart has to be kept as well as named in the cookie, because the next call looks it up
      // by that id.
      return {
        ...json(keepCart(cart, call)),
        setCookies: [`checkout.vtex.com=__ofid=${cart.id}; Path=/`],
      };
    },
    'GET /api/checkout/pub/orderForm/:id': (call) =>
      json(presentCart(findCart(call, call.params.id), call)),
    'POST /api/checkout/pub/orderForm/:id/items/removeAll': (call) =>
      json(keepCart({ ...findCart(call, call.params.id), lines: [] }, call)),
  },
};
