import { graphql, rest } from './requests';
import { given } from './steps';
import { template } from './template';

const offerings = 'checkout/pub/orderForm/{orderFormId}/items/{positionProduct}/offerings';

export const useAddOffering = template({
  name: 'useAddOffering',
  ...rest('POST', offerings),
  exec: [{ name: 'useAddOffering', params: [{ id: 'offeringId' }] }],
});

export const useRemoveOffering = template({
  name: 'useRemoveOffering',
  ...rest('POST', `${offerings}/{offeringId}/remove`),
  exec: [{ name: 'useRemoveOffering', params: [{ id: 'offeringId' }] }],
});

/** Changes the quantities of a cart's lines. */
export const useUpdateItemToCart = template({
  name: 'useUpdateItemToCart',
  ...graphql('updateItemsOrderForm'),
  requires: ['updateItems'],
  parseResponse: { to: { updateItems: given('updateItems') } },
  exec: [{ name: 'useUpdateItemToCart' }],
});

/** Has a cart take products, each of which joins the line of its SKU if there is one. */
export const useAddToCart = template({
  name: 'useAddToCart',
  ...graphql('addToCart', '?sc={sc}'),
  requires: ['addToCart'],
  exec: [{ name: 'useAddToCart' }],
});

/** Keeps what a customer says about their order. */
export const useObservationOrder = template({
  name: 'useObservationOrder',
  ...rest('POST', 'checkout/pub/orderForm/{orderFormId}/attachments/openTextField'),
  requires: ['orderFormId'],
  exec: [{ name: 'useObservationOrder' }],
});

/** Takes the gifts that a customer has chosen from one of the lists that their cart offers. */
export const useSelectableGifts = template({
  name: 'useSelectableGifts',
  ...rest('POST', 'checkout/pub/orderForm/{orderFormId}/selectable-gifts/{selectableGifts}'),
  requires: ['orderFormId'],
  exec: [{ name: 'useSelectableGifts', params: ['{input}'] }],
});

/** Has a cart's order delivered to the first of these addresses. */
export const useSelectedAddress = template({
  name: 'useSelectedAddress',
  ...rest('POST', 'checkout/pub/orderForm/{orderFormId}/attachments/shippingData'),
  requires: ['orderFormId'],
  exec: [{ name: 'useSelectedAddress', params: ['{selectedAddress}'] }],
});

/** Notes in a cart that its order comes from the app. */
export const useCustomDataOrderForm = template({
  name: 'useCustomDataOrderForm',
  ...rest('PUT', 'checkout/pub/orderForm/{orderId}/customData/app/origin'),
  requires: ['orderFormId'],
  exec: [{ name: 'useCustomDataOrderForm', params: [{ value: 'norvanta-app' }] }],
});

/** What a cart holds beside its lines. Without an `orderFormId` it is the cart of the customer's cookie. */
export const useOrderForm = template({
  name: 'useOrderForm',
  ...graphql('orderForm'),
  requires: ['orderForm'],
  parseResponse: { to: { customData: given('orderForm.customData') } },
  exec: [{ name: 'useOrderForm', params: ['{input}'] }],
});

/** Notes in a cart that its customer is an adult, with what they have said of themselves. */
export const useSetOrderFormValidationAge = template({
  name: 'useSetOrderFormValidationAge',
  ...rest('PUT', 'checkout/pub/orderForm/{orderFormId}/customData/validation-age'),
  requires: ['orderFormId'],
  exec: [{ name: 'useSetOrderFormValidationAge' }],
});

/** Keeps for the chain that a customer is an adult, once for each cart however often it is sent. */
export const useCreateNewValidationAge = template({
  name: 'useCreateNewValidationAge',
  ...rest('PUT', 'dataentities/VE/documents/{orderFormId}'),
  requires: ['DocumentId'],
  exec: [{ name: 'useCreateNewValidationAge' }],
});

/** The platform's cart as it is at this moment. */
export const useCart = template({
  name: 'useCart',
  ...graphql('orderFormQuery'),
  requires: ['orderForm'],
  parseResponse: {
    to: {
      productsCart: {
        pathValue: 'orderForm',
        parseFunction: 'CartList',
        function: 'NormalizeCartProducts',
        sync: true,
      },
    },
  },
  exec: [{ name: 'useCart', params: ['{inputCart}'] }],
});

/** Opens an empty cart in the customer's store. The app goes on with the one that it has. */
export const useGenerateCart = template({
  name: 'useGenerateCart',
  ...rest('POST', 'checkout/pub/orderForm?forceNewCart=true'),
  requires: ['orderFormId'],
  parseResponse: {
    to: {
      idCart: {
        pathValue: 'orderFormId',
        parseFunction: 'Geolocalization',
        function: 'normalizeIdCart',
        sync: true,
      },
    },
  },
  exec: [{ name: 'useGenerateCart' }],
});

const emptyCart = <const Name extends string>(name: Name) =>
  template({
    name,
    ...rest('POST', 'checkout/pub/orderForm/{orderFormId}/items/removeAll'),
    requires: ['orderFormId'],
    exec: [{ name }],
  });

/** Take all products out of a cart. */
export const useRemoveAllProductsCart = emptyCart('useRemoveAllProductsCart');
export const useDeleteAllProductsToCart = emptyCart('useDeleteAllProductsToCart');

/** What `items` would cost, and how they would come, without a cart that holds them. */
export const useCartSimulation = template({
  name: 'useCartSimulation',
  ...graphql('cartSimulation'),
  requires: ['shipping'],
  exec: [{ name: 'useCartSimulation', params: ['{input}'] }],
});

/** Has a cart's order delivered to an `address`. */
export const useUpdateOrderFormShipping = template({
  name: 'useUpdateOrderFormShipping',
  ...graphql('updateOrderFormShipping'),
  requires: ['updateOrderFormShipping'],
  exec: [{ name: 'useUpdateOrderFormShipping', params: ['{input}'] }],
});

/** Notes a `value` in a cart, under a `field` of the app that the platform knows as `appId`. */
export const useCustomDataOrderFormPersonalize = template({
  name: 'useCustomDataOrderFormPersonalize',
  ...graphql('setOrderFormCustomData'),
  requires: ['setOrderFormCustomData'],
  exec: [{ name: 'useCustomDataOrderFormPersonalize', params: ['{input}'] }],
});
