import * as cart from './cart';
import * as customers from './customers';
import * as orders from './orders';
import * as organizations from './organizations';
import * as products from './products';
import * as search from './search';

/** The GraphQL documents that hook templates name. */
export const vtexDefaultQueries = {
  getPickup: cart.getPickup,
  cartSimulation: cart.cartSimulation,
  getCategories: products.getCategories,
  getCustomerQuery: customers.getCustomerQuery,
  createOrganization: organizations.createOrganization,
  getOrganizationsByEmail: organizations.getOrganizationsByEmail,
  getCostCenterById: organizations.getCostCenterById,
  redefinePassword: customers.redefinePassword,
  oAuth: customers.oAuth,
  topSearches: search.topSearches,
  productSearch: search.productSearch,
  productQuery: products.productQuery,
  productRecommendations: products.productRecommendations,
  updateSelectedAddress: cart.updateSelectedAddress,
  updateProfile: customers.updateProfile,
  orderForm: cart.orderForm,
  updateOrderFormShipping: cart.updateOrderFormShipping,
  addCommentsOrderForm: cart.addCommentsOrderForm,
  addToCart: cart.addToCart,
  updateItemsOrderForm: cart.updateItemsOrderForm,
  orderFormQuery: cart.orderFormQuery,
  updateProfileOrderForm: cart.updateProfileOrderForm,
  orderPlaced: orders.orderPlaced,
  autocompleteSearchSuggestions: search.autocompleteSearchSuggestions,
  productSuggestions: search.productSuggestions,
  reviews: products.reviews,
  getUserAddresses: customers.getUserAddresses,
  saveUserAddress: customers.saveUserAddress,
  deleteAddress: customers.deleteAddress,
  updateAddress: customers.updateAddress,
  setOrderFormCustomData: cart.setOrderFormCustomData,
} satisfies Record<string, string>;
