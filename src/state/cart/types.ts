import type { Reply } from '@/framework/requests/Reply';

import type { ProductPrice } from '../catalog/types';

/** What a line knows of its product's price. Once the platform has the line, `value` is what all of it costs. */
interface LinePrice
  extends Pick<ProductPrice, 'value'>, Partial<Omit<ProductPrice, 'value' | 'sellerId'>> {
  /** The chain itself is 1. */
  sellerId?: string | number;
}

/** What only the device knows of a line: it outlives every answer of the platform. */
interface DeviceFields {
  /** A whole number as text. */
  maximum_units_to_sell?: string;
  availableQuantity?: number;
  payXGetYFlag?: Record<string, unknown>;
  /** The price of a unit of measure: "Gramo a $ 12". */
  pum?: string;
  isFractional?: boolean;
  isWarranty?: boolean;
  /** The `uniqueId` or `id` of the line that a warranty covers. */
  parentItemId?: string;
}

/** A product on its way into the cart. */
export interface CartProduct extends DeviceFields {
  /** The SKU, as everywhere in the cart. */
  id: string;
  productId?: string;
  uniqueId?: string;
  quantity?: number;
  name?: string;
  brand?: string;
  /** Paths such as "/Supermercado/Despensa/". */
  categories?: string[];
  price?: LinePrice;
  images?: { url: string }[];
  path?: string;
  selectedSku?: { displayName: string; value: string }[];
  selectedSkuImage?: string;
}

/** A line of the cart. The fields of the second part come from the platform. */
export interface CartItem extends CartProduct {
  /** The platform's name for the line; "temp-…" until it has given one. */
  uniqueId: string;
  quantity: number;

  availability?: string;
  /** The services that can be had with the product, such as its installation. */
  offerings?: ItemOffering[];
  /** The one of `offerings` that the customer has chosen. */
  selectedOffering?: ItemOffering;
  priceDefinition?: PriceDefinition | null;
  /** How many units the platform sells, where the line has more. */
  quantityCartSimulation?: number;
  isGift?: boolean;
  isFree?: boolean;
  /** In cents. */
  unitPrice?: number;
  /** What a unit costs before the offers of the platform, in cents. */
  basePrice?: number;
  seller?: string | number;
  index?: number;
  idGiftList?: string;
}

/** A service that the platform adds to a line. */
export interface ItemOffering {
  id: string;
  name: string;
  /** In cents, for each unit of the line. */
  price: number;
  type?: string;
  attachmentOfferings?: { name: string; required: boolean; schema: unknown }[];
}

/** A service that a line is sold with. Money is in cents. */
export interface BundleItem extends ItemOffering {
  quantity: number;
  priceDefinition?: { total: number } | null;
}

/** Has the platform add a service to a line, or take it away. `positionProduct` is the line's place in the cart. */
export type OfferingRequest = (change: {
  isWanted: boolean;
  orderFormId: string;
  positionProduct: number;
  offeringId: string;
}) => Promise<Reply<unknown>>;

/** Gifts that belong to one offer, of which the customer takes one. */
export interface SelectableGifts {
  id: string;
  availableGifts: { id: string; name: string; imageUrl: string }[];
}

/** What the platform charges for a line: so many units at each price, in cents. */
interface PriceDefinition {
  calculatedSellingPrice: number;
  total: number;
  sellingPrices: { value: number; quantity: number }[];
}

/** A line as both cart mutations take it. */
export interface ItemInput {
  id: string;
  quantity: number;
  seller: string | number;
  uniqueId: string;
}

/** A line as the platform answers it. Money is in cents. */
export interface OrderFormLine {
  id: string;
  uniqueId: string;
  quantity: number;
  name: string;
  availability: string;
  /** Before offers. */
  price?: number;
  sellingPrice: number;
  listPrice: number;
  seller: string;
  detailUrl?: string;
  imageUrl?: string;
  imageUrls?: { at3x?: string };
  additionalInfo?: { brandName?: string };
  productCategories?: Record<string, string>;
  skuSpecifications?: { fieldName?: string; fieldValues?: string[] }[];
  offerings?: ItemOffering[];
  /** What the customer has wished for with this line, such as a name on it. */
  attachments?: { name: string; content: unknown }[];
  // The answers to changes of the cart lack these four.
  bundleItems?: BundleItem[];
  priceDefinition?: PriceDefinition | null;
  isGift?: boolean;
  priceTags?: { name: string; identifier?: string | null }[];
}

export interface CartMessage {
  code: string;
  text: string;
  status: string;
}

/** The whole cart as a mutation answers it. */
export interface CartAnswer {
  id: string;
  items: OrderFormLine[];
  messages?: { generalMessages?: CartMessage[]; couponMessages?: CartMessage[] };
}

export interface CartSeller {
  id: string;
  name: string;
}

export interface OrderForm {
  orderFormId: string;
  /** Stands in the place of a cart: the platform has none under that id. */
  isUnknown?: boolean;
  items: OrderFormLine[];
  /** Who sells the lines. */
  sellers?: CartSeller[] | null;
  shippingData?: {
    address?: Record<string, any> | null;
    /** The order goes to the first. */
    selectedAddresses?: Record<string, any>[] | null;
    /** All that the cart knows, such as those of the customer's profile. */
    availableAddresses?: Record<string, any>[] | null;
    [field: string]: unknown;
  } | null;
  /** What the customer says about the order. */
  openTextField?: { value?: string | null } | string | null;
  /** Whether the platform knows whose cart it is, and who that is. */
  loggedIn?: boolean;
  userProfileId?: string | null;
  clientProfileData?: { email?: string | null; [field: string]: unknown } | null;
  [field: string]: unknown;
}

/** A cart that the platform has forgotten after it was in the checkout: perhaps because it is paid. */
export interface PerhapsPaidCart {
  orderFormId: string;
  /** When the cart first went to the checkout. */
  since: number;
  items: CartItem[];
  note?: string;
}

/** The cart on the device, and the changes of it that the platform hasn't got: 0 units remove a line. */
export interface CartLines {
  items: CartItem[];
  queuedItems: CartItem[];
}
