import type { MachineDefinition } from '@/framework/documents';

/** A product that was put here, with what the customer has chosen of it. */
export interface ProductLine {
  /** The product, not the SKU. */
  id: string;
  price?: {
    /** The SKU. */
    itemId?: string;
    /** The price of one unit, as are the others. */
    value: number;
    listPrice?: number;
    discountPercentage?: number | string;
  };
  /** "Pay two, get three"; it applies when it has a name. */
  payXGetYFlag?: { name?: string; payX?: number | string; getY?: number | string };
  quantity?: number;
  selectedSku?: unknown;
  selectedSkuImage?: string;
  variantId?: string;
  /** The services that can be had with it, such as its installation. */
  offerings?: unknown[];
  selectedOffering?: { state: boolean; [field: string]: unknown };

  // What the platform's simulation of the cart says.
  unitPrice?: number;
  priceTotal?: number;
  quantityCartSimulation?: number;

  [field: string]: unknown;
}

export interface CartDetails {
  totalPrice: number;
  totalDiscount: number;
  totalPorcentage?: number;

  // What the platform's simulation of the cart says.
  totalPriceCartSimulation?: number;
  totalDiscountCartSimulation?: number;
  cannotBeDelivered?: boolean;
}

export interface OrderInProgressEntry {
  orderId: string;
  /** Whether it is still on its way. */
  value: boolean;
  /** Whether the customer has read that it is late. */
  isDelayed: boolean;
  /** The courier's status; 0 until there is one. */
  id: number;
  /** When the countdown to its delivery began. */
  startDate?: string;
}

export interface CartManagerContext {
  loading: boolean;
  count: number;
  cartId: string | null;
  products: ProductLine[];
  /** The lines before the last ones came from the cloud. */
  localProducts?: ProductLine[];
  details: CartDetails;
  customData: { customApps: unknown[] };
  /** The customer's note. */
  observation?: string;
  ordersStatuses: { isInProgress: OrderInProgressEntry[] };
  tabbarPrevState: number;
}

const inEveryState = {
  CLEAR_CART: { actions: ['clear-cart'] },
  FETCH_FROM_CLOUD: { actions: ['fetch-cloud'] },
  SET_USER_ORDER_IN_PROGRESS: { actions: ['setOrderInProgress'] },
  REMOVE_USER_ORDER_IN_PROGRESS: { actions: ['removeOrderFromProgress'] },
  SET_PREV_STATE: { actions: ['tabbar-prev-state'] },
};

/**
 * Not the customer's cart, which `useCartStore` holds. The app keeps its express orders under way here, and puts no
 * products in: only a document of the platform could.
 */
export const cartManager: MachineDefinition = {
  config: {
    id: 'cartManager',
    initial: 'cartEmpty',
    context: {
      loading: false,
      count: 0,
      cartId: null,
      products: [],
      details: { totalPrice: 0, totalDiscount: 0, totalPriceCartSimulation: 0 },
      customData: { customApps: [] },
      ordersStatuses: { isInProgress: [] },
      tabbarPrevState: 0,
    } satisfies CartManagerContext,
    states: {
      cartEmpty: {
        on: {
          ...inEveryState,
          ADD: { target: 'active', actions: ['add-product'] },
          'REMOVE-UNAVAILABLE': { actions: ['remove-products'] },
        },
      },
      active: {
        on: {
          ...inEveryState,
          CLEAR_CART: { target: 'cartEmpty', actions: ['clear-cart'] },
          REVALIDATE: { target: 'loading' },
          ADD: { actions: ['add-product'] },
          REMOVE: { actions: ['remove-product'] },
          'REMOVE-UNAVAILABLE': { actions: ['remove-products'] },
          INC: { actions: ['increment'] },
          DEC: { actions: ['decrement'] },
          MODIFY_QUANTITY: { actions: ['modify-quantity'] },
          'EDIT-VARIANT': { actions: ['edit-variant'] },
          EDIT_PRICE: { actions: ['refresh-price'] },
          OFFERINGS: { actions: ['set-offerings'] },
          'SELECTED-OFFERING': { actions: ['selected-offering'] },
          'DESELECTED-OFFERING': { actions: ['deselected-offering'] },
          OBSERVATION_ORDER: { actions: ['observation-order'] },
          SET_CUSTOM_DATA: { actions: ['set-custom-data'] },
          LOADING: { actions: ['loading'] },
        },
      },
      loading: {
        on: {
          ...inEveryState,
          FETCH_FROM_LOCAL: { actions: ['fetch-local'] },
        },
      },
    },
  },
  options: { actions: ['increment', 'decrement'] },
};
