/*
 * Takes in what customers say of themselves and of an order, by GraphQL mutations and by REST. The
 * handlers share one path: `findCart` gets the cart, a changed copy is made of it, and `keepCart`
 * stores that copy and returns the cart as it is told to the caller. Changes are merged into what
 * the cart has, so clients can send a few fields at a time. The REST route for the profile also
 * updates the signed-in customer, which the mutation doesn't.
 */
import { sendTo } from '../cart/sendTo';
import type { Buyer, Cart } from '../cart/types';
import { changeProfile } from '../customers/changeProfile';
import { emailOf } from '../customers/emailOf';
import { signedIn } from '../customers/signedIn';
import { json } from '../http/json';
import { addressFields, deliveryFields } from './addressFields';
import type { Area } from './area';
import { findCart, keepCart } from './carts';

/**
 * One list drives the fields of the GraphQL input, those of the GraphQL answer and what `asBuyer`
 * accepts by REST. A name added here opens in all three.
 */
const buyerNames = ['email', 'firstName', 'lastName', 'document', 'documentType', 'phone'] as const;
const buyerFields = buyerNames.map((name) => `${name}: String`).join('\n');

/**
 * Some mutations take `orderFormId` as an ID and others as a String. GraphQL refuses a variable
 * declared with the other type, so changing one of them breaks the documents that clients send.
 * `shipping` and `shippingData` both tell the addresses, the first with the narrower
 * `DeliveryAddress`.
 */
const schema = /* GraphQL */ `
  extend type Mutation {
    updateOrderFormProfile(orderFormId: ID, input: UserProfileInput!): OrderForm
    updateSelectedAddress(orderFormId: ID, input: AddressInput!): OrderForm
    updateOrderFormShipping(orderFormId: String, address: OrderFormAddressInput): OrderForm
    updateOrderFormOpenTextField(orderFormId: ID, input: OpenTextFieldInput!): OpenTextField
    setOrderFormCustomData(
      orderFormId: String
      appId: String
      field: String
      value: String
    ): OrderForm
  }

  input UserProfileInput { ${buyerFields} }
  input OrderFormAddressInput { ${addressFields} }
  input OpenTextFieldInput {
    value: String
  }

  extend type OrderForm {
    clientProfileData: ClientProfileData
    clientPreferencesData: ClientPreferencesData
    shipping: OrderFormShipping
    "The same as the platform's REST interface says it."
    shippingData: ShippingData
    isCheckedIn: Boolean
    checkedInPickupPointId: ID
    openTextField: OpenTextField
    customData: CustomData
  }
  type ClientProfileData { ${buyerFields} isValid: Boolean }
  type ClientPreferencesData {
    locale: String
    optInNewsletter: Boolean
  }
  type OrderFormAddress { id: ID isDisposable: Boolean ${addressFields} }
  "It has no other fields: who asks for one is refused."
  type DeliveryAddress { isDisposable: Boolean ${deliveryFields} }
  type OrderFormShipping {
    countries: [String]
    selectedAddress: DeliveryAddress
    availableAddresses: [DeliveryAddress]
    deliveryOptions: [DeliveryOption]
    pickupOptions: [PickupOption]
    isValid: Boolean
  }
  type DeliveryOption {
    id: ID
    deliveryChannel: String
    price: Float
    estimate: String
    isSelected: Boolean
  }
  type PickupOption {
    id: ID
    deliveryChannel: String
    price: Float
    estimate: String
    isSelected: Boolean
    address: DeliveryAddress
    friendlyName: String
    additionalInfo: String
    storeDistance: Float
    transitTime: String
    businessHours: [PickupHours]
  }
  type PickupHours {
    dayNumber: Int
    closed: Boolean
    openingTime: String
    closingTime: String
  }
  type ShippingData {
    address: OrderFormAddress
    availableAddresses: [OrderFormAddress]
  }
  type OpenTextField {
    value: String
  }
  type CustomData {
    customApps: [CustomApp]
  }
  type CustomApp {
    id: ID
    major: Int
    fields: Json
  }
`;

/** What a customer says of themselves and of the order, beside the goods. */
export const orderDetails: Area = {
  schema,

  resolvers: {
    updateOrderFormProfile({ orderFormId, input }: { orderFormId?: string; input: Buyer }, call) {
      const cart = findCart(call, orderFormId);
      const customer = signedIn(call);
      // A cart that learns here who its customer is goes to the first address of their profile.
      const home = customer?.email !== cart.buyer?.email && customer?.addresses[0];
      // `home` is an address only if the signed-in customer has one and their email differs from
      // the cart's. Once the cart has that email, later calls leave the chosen destination alone.
      // For someone not signed in it is false or undefined, and the cart stays where it was going.
      const sent = home ? sendTo(cart, home) : cart;
      // The input goes last, so it wins field by field: {email, firstName} followed by {lastName,
      // document} leaves all four.
      return keepCart({ ...sent, buyer: { ...cart.buyer, ...input } }, call);
    },
    updateSelectedAddress: ({ orderFormId, input }, call) =>
      keepCart(sendTo(findCart(call, orderFormId), input), call),
    updateOrderFormShipping({ orderFormId, address }, call) {
      const cart = findCart(call, orderFormId);
      // The address is optional here. Without one the cart is kept and answered with the same
      // destination.
      return keepCart(address ? sendTo(cart, address) : cart, call);
    },
    updateOrderFormOpenTextField({ orderFormId, input }, call) {
      const cart = findCart(call, orderFormId);
      // The mutation answers with the field alone and not the whole cart, so it is picked from
      // what `keepCart` returns. A null value clears the note to an empty text.
      return keepCart({ ...cart, note: input.value ?? '' }, call).openTextField;
    },
    // What remains beside the cart's id is the app, the field and the value, just what `withNote`
    // takes.
    setOrderFormCustomData: ({ orderFormId, ...note }, call) =>
      keepCart(withNote(findCart(call, orderFormId), note), call),
  },

  routes: {
    'POST /api/checkout/pub/orderForm/:id/attachments/clientProfileData': (call) => {
      const cart = findCart(call, call.params.id);
      // Fields that were left out are absent here and not undefined, so the merge further down
      // can't wipe what the cart already knows.
      const buyer = asBuyer(call.body);
      const customer = signedIn(call);
      // Customers who buy for themselves say who they are, and their profile has it from then on.
      if (customer && buyer.email && emailOf(buyer.email) === customer.email) {
        // The email is what ties the customer to this cart, so it isn't passed on as a change. The
        // phone is set apart because a profile calls it `homePhone`.
        const { email, phone, ...facts } = buyer;
        // An empty or missing phone adds no key, so the number in the profile stays.
        changeProfile(customer, { ...facts, ...(phone && { homePhone: phone }) });
      }
      // The cart takes the data whoever sends it. Only the profile above depends on a sign-in.
      return json(keepCart({ ...cart, buyer: { ...cart.buyer, ...buyer } }, call));
    },
    'POST /api/checkout/pub/orderForm/:id/attachments/openTextField': (call) => {
      // A request without a body or a value clears the note.
      const note = String(call.body?.value ?? '');
      return json(keepCart({ ...findCart(call, call.params.id), note }, call));
    },
    'PUT /api/checkout/pub/orderForm/:id/customData/:appId/:field': (call) => {
      // The cast relies on the names in the route's pattern, so the two must change together.
      const { id, appId, field } = call.params as Record<'id' | 'appId' | 'field', string>;
      const note = { appId, field, value: String(call.body?.value) };
      return json(keepCart(withNote(findCart(call, id), note), call));
    },
    // Several fields at once.
    'PUT /api/checkout/pub/orderForm/:id/customData/:appId': (call) => {
      const { id, appId } = call.params as Record<'id' | 'appId', string>;
      // Each step gets the cart that the one before returned, so {number: "1020", terms: true}
      // ends with both fields, the second as the text "true". Without a body there are no steps
      // and the cart stays as it was.
      const noted = Object.entries(call.body ?? {}).reduce(
        (cart, [field, value]) => withNote(cart, { appId, field, value: String(value) }),
        findCart(call, id),
      );
      // The cart is kept once, after all fields are in.
      return json(keepCart(noted, call));
    },
  },
};

/** What a cart has room for, of all that was sent. */
const asBuyer = (body: any): Buyer =>
  Object.fromEntries(
    buyerNames.flatMap((name) => (name in (body ?? {}) ? [[name, body[name]]] : [])),
  );

/** The cart with what an app keeps under one of its fields. */
const withNote = (
  cart: Cart,
  { appId, field, value }: { appId: string; field: string; value: string },
): Cart => {
  // An app without notes gives undefined, which spreads to nothing, so its first field needs no
  // special case. A field noted before is overwritten.
  const fields = { ...cart.customData[appId], [field]: value };
  // Copies are made at each level, so the cart passed in doesn't change and other apps keep their
  // notes. With {age: {number: "1020"}}, noting terms as "yes" gives {age: {number: "1020", terms:
  // "yes"}}.
  return { ...cart, customData: { ...cart.customData, [appId]: fields } };
};
