import type { MachineAction } from '@/framework/documents';

import { computeCartDetails } from './computeCartDetails';
import type { CartManagerContext, OrderInProgressEntry, ProductLine } from './definition';

const actions: Record<string, MachineAction> = {
  'add-product'(context: CartManagerContext, event) {
    const { product, quantity, selectedSku, selectedSkuImage } = event;
    const lines = linesOf(context);
    if (event.isCustomList) {
      setLines(context, [...lines, ...(event.products[0]?.products ?? [])]);
    } else if (event.isFractional) {
      setLines(context, [...lines, ...event.products]);
    } else if (event.isOrderDetail) {
      context.products = mergeById(lines, product);
    } else if (product) {
      setLines(context, [...lines, { ...product, quantity, selectedSku, selectedSkuImage }]);
    }
  },

  increment(context: CartManagerContext, { product, maximum, cartMode }) {
    const line = findLine(context, product.id);
    if (line) line.quantity = maximum ?? unitsOf(cartMode ? product : line) + 1;
    setLines(context);
    context.loading = false;
  },

  /** A line that has no units left stays. */
  decrement(context: CartManagerContext, { product, cartMode }) {
    const line = findLine(context, product.id);
    // Half a kilo is less than one unit.
    if (line?.quantity) {
      line.quantity = Math.max(0, unitsOf(cartMode ? product : line) - 1);
    }
    setLines(context);
    context.loading = false;
  },

  'modify-quantity'(context: CartManagerContext, { product }) {
    const line = linesOf(context).find(({ price }) => price?.itemId === product.price.itemId);
    if (line && line.quantity !== 0) line.quantity = product.quantity;
    setLines(context);
    context.loading = false;
  },

  'edit-variant'(context: CartManagerContext, { product, variantId }) {
    const line = findLine(context, product.id);
    if (line) line.variantId = variantId;
    setLines(context);
  },

  'remove-product'(context: CartManagerContext, { product }) {
    removeLines(context, [product]);
  },

  'remove-products'(context: CartManagerContext, { products }) {
    removeLines(context, products);
  },

  /** Forgets the orders in progress too, as a sign-out must. `keepsOrders` is for who only empties the cart. */
  'clear-cart'(context: CartManagerContext, { keepsOrders }) {
    Object.assign(context, {
      products: [],
      localProducts: [],
      count: 0,
      observation: '',
      details: {
        totalPrice: 0,
        totalPriceCartSimulation: 0,
        totalDiscount: 0,
        totalPorcentage: 0,
        cannotBeDelivered: false,
      },
      ordersStatuses: { isInProgress: keepsOrders ? ordersOf(context) : [] },
    } satisfies Partial<CartManagerContext>);
  },

  'fetch-cloud'(context: CartManagerContext, { count, products }) {
    context.count = count;
    context.localProducts = linesOf(context);
    context.products = products ?? context.localProducts;
  },

  'fetch-local'() {},

  'refresh-price'(context: CartManagerContext, { prices, cannotBeDelivered, priceDefinition }) {
    if (prices) {
      context.details = {
        ...context.details,
        totalPriceCartSimulation: prices.price,
        totalDiscountCartSimulation: Math.abs(prices.discount),
        cannotBeDelivered,
      };
    }
    if (priceDefinition) {
      context.products = linesOf(context).map((line) => simulate(line, priceDefinition));
    }
  },

  'set-offerings'(context: CartManagerContext, { offerings: found }) {
    for (const { id, offerings } of found) {
      const line = findLine(context, id);
      if (!line) continue;
      line.offerings = offerings;
      line.selectedOffering ??= { state: false };
    }
  },

  'selected-offering'(context: CartManagerContext, { idProduct, offering }) {
    const line = findLine(context, idProduct);
    if (line) line.selectedOffering = { ...offering, state: true };
  },

  'deselected-offering'(context: CartManagerContext, { idProduct }) {
    const line = findLine(context, idProduct);
    if (line) line.selectedOffering = { state: false };
  },

  loading(context: CartManagerContext, { loading }) {
    context.loading = loading;
  },

  'set-custom-data'(context: CartManagerContext, { customData }) {
    context.customData = customData;
  },

  'observation-order'(context: CartManagerContext, { observation }) {
    context.observation = observation;
  },

  'tabbar-prev-state'(context: CartManagerContext, { state }) {
    context.tabbarPrevState = state;
  },

  /** Only an order that was just placed is added: other news of an unknown one come too late. */
  setOrderInProgress(context: CartManagerContext, event) {
    const { orderId, value, isDelayed, id, startDate, orderPlaced } = event;
    const orders = ordersOf(context).map((order) =>
      order.orderId === orderId ? updateOrder(order, { value, isDelayed, id, startDate }) : order,
    );
    const isKnown = orders.some((order) => order.orderId === orderId);
    if (orderPlaced === true && !isKnown) orders.push({ orderId, value, isDelayed, id });
    context.ordersStatuses = { isInProgress: orders };
  },

  removeOrderFromProgress(context: CartManagerContext, { orderId }) {
    const orders = ordersOf(context).filter((order) => order.orderId !== orderId);
    context.ordersStatuses = { isInProgress: orders };
  },
};

export default actions;

const linesOf = (context: CartManagerContext): ProductLine[] => context.products ?? [];

const findLine = (context: CartManagerContext, productId: string) =>
  linesOf(context).find(({ id }) => id === productId);

const unitsOf = ({ quantity }: ProductLine) => quantity ?? 0;

function setLines(context: CartManagerContext, lines = linesOf(context)): void {
  context.products = [...lines];
  context.details = computeCartDetails(lines);
}

/** Removes one line for each of these, though a product can have several. With the last line the note goes too. */
function removeLines(context: CartManagerContext, products: ProductLine[]): void {
  const lines = [...linesOf(context)];
  if (lines.length === 1) context.observation = '';
  for (const { id } of products) {
    const index = lines.findIndex((line) => line.id === id);
    if (index >= 0) lines.splice(index, 1);
  }
  setLines(context, lines);
}

/** Each product once; what comes later wins field by field. */
function mergeById(lines: ProductLine[], incoming: ProductLine[]): ProductLine[] {
  const merged = new Map<string, ProductLine>();
  for (const line of [...lines, ...incoming]) {
    merged.set(line.id, { ...merged.get(line.id), ...line });
  }
  return [...merged.values()];
}

interface SimulatedPrice {
  /** The SKU. */
  id: string;
  /** None for a product that can't be had. */
  priceDefinition?: {
    calculatedSellingPrice: number;
    total: number;
    sellingPrices: { quantity: number }[];
  } | null;
}

function simulate(line: ProductLine, prices: SimulatedPrice[]): ProductLine {
  const price = prices.find(({ id }) => id === line.price?.itemId)?.priceDefinition;
  if (!price) return line;
  const quantity = price.sellingPrices.reduce((units, part) => units + part.quantity, 0);
  return {
    ...line,
    unitPrice: price.calculatedSellingPrice,
    priceTotal: price.total,
    quantityCartSimulation: quantity,
    quantity,
  };
}

const ordersOf = (context: CartManagerContext): OrderInProgressEntry[] =>
  context.ordersStatuses?.isInProgress ?? [];

/** News may lack fields. An order that has ended doesn't begin again. */
const updateOrder = (
  order: OrderInProgressEntry,
  { value, isDelayed, id, startDate }: Partial<OrderInProgressEntry>,
): OrderInProgressEntry => ({
  ...order,
  value: order.value && value !== false,
  isDelayed: typeof isDelayed === 'boolean' ? isDelayed : order.isDelayed,
  id: id || order.id,
  startDate: startDate || order.startDate,
});
