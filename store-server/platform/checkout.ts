import { addToCart } from '../cart/addToCart';
import { newId } from '../cart/newId';
import type { Cart, Change, ItemInput } from '../cart/types';
import { updateItems } from '../cart/updateItems';
import type { Shelf } from '../catalog/types';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import type { Store } from '../openStore';
import type { Area } from './area';
import { presentCart } from './presentCart';

const schema = /* GraphQL */ `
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
  input MarketingDataInput {
    coupon: String
  }

  type OrderForm {
    id: ID
    totalizers: [Totalizer]
    items: [OrderFormItem]
    messages: OrderFormMessages
  }
  type Totalizer {
    id: ID
    name: String
    value: Float
  }
  "Money is in cents."
  type OrderFormItem {
    id: ID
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
  type AttachmentOffering {
    name: String
    required: Boolean
    schema: Json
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

function findCart({ carts }: Store, id: string): Cart {
  const cart = carts.get(id);
  if (!cart) throw new Refusal(404, `No existe el carrito "${id}"`, 'ORD002');
  return cart;
}

/** Applies wishes to a cart, and answers it whole with what there is to say about them. */
function change(
  { store, url }: Call,
  id: string,
  wishes: ItemInput[],
  apply: (cart: Cart, wishes: ItemInput[], shelf: Shelf) => Change,
) {
  const { cart, messages } = apply(findCart(store, id), wishes, store.shelf);
  store.carts.set(id, cart);
  return {
    ...presentCart(cart, store.shelf, url.origin),
    messages: { generalMessages: messages, couponMessages: [] },
  };
}

const answerCart = (cart: Cart, { store, url }: Call) =>
  json(presentCart(cart, store.shelf, url.origin));

export const checkout: Area = {
  schema,

  resolvers: {
    addToCart: ({ orderFormId, items }, call) => change(call, orderFormId, items, addToCart),
    updateItems: ({ orderFormId, orderItems }, call) =>
      change(call, orderFormId, orderItems, updateItems),
  },

  routes: {
    'POST /api/checkout/pub/orderForm': (call) => {
      const { store, url, cookies } = call;
      const known = store.carts.get(cookies['checkout.vtex.com']?.replace('__ofid=', '') ?? '');
      if (known && url.searchParams.get('forceNewCart') !== 'true') return answerCart(known, call);

      const salesChannel = url.searchParams.get('sc') ?? '1';
      if (!['1', '5'].includes(salesChannel)) {
        throw new Refusal(400, `There is no sales channel "${salesChannel}"`);
      }
      const cart: Cart = { id: newId(), salesChannel, lines: [] };
      store.carts.set(cart.id, cart);
      return {
        ...answerCart(cart, call),
        setCookies: [`checkout.vtex.com=__ofid=${cart.id}; Path=/`],
      };
    },
    'GET /api/checkout/pub/orderForm/:id': (call) =>
      answerCart(findCart(call.store, call.params.id!), call),
    'POST /api/checkout/pub/orderForm/:id/items/removeAll': (call) => {
      const cart = { ...findCart(call.store, call.params.id!), lines: [] };
      call.store.carts.set(cart.id, cart);
      return answerCart(cart, call);
    },
  },
};
