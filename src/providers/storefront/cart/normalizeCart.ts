/**
 * Turns the service's checkout into the cart that the hooks hand out. normalizeCart maps the
 * checkout itself and gives its edges to normalizeLineItem, which fills the gaps where a line's
 * variant is missing. The exported cart and line types are derived from what these two functions
 * return, so a changed field there changes the types for those who use them. Amounts arrive as
 * strings, and only the subtotal is made a number here.
 */
export interface Money {
  amount: string;
  currencyCode: string;
}

/** The service's cart, as the documents ask for it. */
export interface Checkout {
  id: string;
  webUrl?: string;
  subtotalPriceV2: Money;
  totalPriceV2: Money;
  /**
   * Set once the checkout has been completed; useCart's fetcher then gives no cart for it.
   */
  completedAt?: string | null;
  createdAt: string;
  taxesIncluded: boolean;
  lineItems: { edges: LineEdge[] };
}

interface LineEdge {
  node: {
    id: string;
    title: string;
    quantity: number;
    /** Missing once the shop has given it up. */
    variant: Variant | null;
  };
}

interface Variant {
  id: string;
  sku: string | null;
  title: string;
  selectedOptions: { name: string; value: string }[];
  image: { originalSrc: string } | null;
  priceV2: Money;
  compareAtPriceV2: Money | null;
  requiresShipping?: boolean;
  product: { handle: string };
}

export type StorefrontCart = ReturnType<typeof normalizeCart>;
export type StorefrontLineItem = ReturnType<typeof normalizeLineItem>;

export function normalizeCart(checkout: Checkout) {
  const subtotal = Number(checkout.subtotalPriceV2.amount);
  return {
    id: checkout.id,
    url: checkout.webUrl,
    customerId: '',
    email: '',
    createdAt: checkout.createdAt,
    currency: { code: checkout.totalPriceV2.currencyCode },
    taxesIncluded: checkout.taxesIncluded,
    lineItems: checkout.lineItems.edges.map(normalizeLineItem),
    lineItemsSubtotalPrice: subtotal,
    subtotalPrice: subtotal,
    totalPrice: checkout.totalPriceV2.amount,
    discounts: [],
  };
}

/**
 * A line whose variant is null still becomes an item: its variant id and sku are '', the image is
 * the placeholder, the options are empty, and the variant's name and prices are undefined.
 */
function normalizeLineItem({ node: { id, title, quantity, variant } }: LineEdge) {
  const variantId = variant?.id ?? '';
  return {
    id,
    variantId,
    productId: variantId,
    name: title,
    quantity,
    variant: {
      id: variantId,
      sku: variant?.sku ?? '',
      name: variant?.title,
      image: { url: variant?.image?.originalSrc ?? '/product-img-placeholder.svg' },
      requiresShipping: variant?.requiresShipping ?? false,
      price: variant?.priceV2.amount,
      listPrice: variant?.compareAtPriceV2?.amount,
    },
    path: variant?.product.handle ?? '',
    discounts: [],
    // The service's name for the only variant of a product, which leaves nothing to choose.
    options: variant?.title === 'Default Title' ? [] : (variant?.selectedOptions ?? []),
  };
}
