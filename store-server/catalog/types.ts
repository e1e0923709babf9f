/** The goods of the store, as its people would describe them; the platform's shapes are made from these. */

export interface Category {
  id: string;
  name: string;
  slug: string;
  children: Category[];
}

export interface Collection {
  id: string;
  name: string;
}

/** What customers save with a certain credit card: a share of the list price, or pesos off the price. */
export type CardDiscount = { table: string } & ({ percent: number } | { amount: number });

export interface Offer {
  /** What one unit costs, in pesos; of what is weighed, one step of the scale. */
  price: number;
  /** What it cost before the discount; equal to the price without one. People forget it when the price goes up. */
  listPrice: number;
  cards?: CardDiscount[];
  /** "Paga 2 lleva 3", or as somebody has called it. With a percentage the third one isn't free, but costs less. */
  payLess?: { pay: number; get: number; percent?: number; name?: string };
  stock: number;
}

/** Who sells something, and how. */
export interface SellerOffer {
  sellerId: string;
  sellerName: string;
  offer: Offer;
}

/** What the store does for a buyer of the product, at a price in pesos. */
export interface Service {
  id: string;
  name: string;
  price: number;
}

export interface Sku {
  id: string;
  name: string;
  ean: string;
  /** Name of the picture, as the picture route serves it. */
  pictures: string[];
  /** The pictures that there is a video of. */
  videos?: string[];
  /** "un", or "kg" for what is weighed. */
  measurementUnit: string;
  /** The smallest step that is sold: 1, or for instance 0.5 kg. */
  unitMultiplier: number;
  /** What tells this SKU from its siblings, such as Talla: M. */
  variations: { name: string; values: string[] }[];
  /** The offer of the chain itself. */
  offer: Offer;
  /** The offer of another shop that sells it here too. */
  partner?: SellerOffer;
  /** The parts of a kit, one of each. */
  parts?: ShelfItem[];
}

export interface Product {
  id: string;
  name: string;
  brand: { id: string; name: string };
  slug: string;
  description: string;
  /** The product's categories, from the department down to the leaf. */
  categories: Category[];
  collections: Collection[];
  /** Further facts, such as "Edad mínima": ["18"]. */
  properties: { name: string; values: string[] }[];
  services: Service[];
  /** How well it sells: the higher, the earlier in a list sorted by relevance. */
  rank: number;
  releaseDate: string;
  skus: Sku[];
  /** Whoever changes a cart that has it gets errors beside the lines. */
  hasBrokenDetails?: boolean;
}

/** An extended warranty for a SKU, as long as its price lies in the range. */
export interface Warranty {
  sku: string;
  /** What the customer buys. */
  warranty: Sku;
  lowerRange: number;
  upperRange: number;
  months: number;
}

export interface Catalog {
  departments: Category[];
  collections: Collection[];
  /** What the main store sells, which is everything. */
  products: Product[];
  /** The part of it that the express store sells, at its own prices and from its own stock. */
  expressProducts: Product[];
  /** What people search most, the first first. */
  topSearches: string[];
}

/** One SKU, and the product that it is of. */
export interface ShelfItem {
  product: Product;
  sku: Sku;
}

/** SKUs by their ids. */
export type Shelf = Map<string, ShelfItem>;

/** What one store sells. */
export interface Assortment {
  products: Product[];
  /** All that the store has, also what no list shows. */
  shelf: Shelf;
}

/** The platform's names for the two stores: the main one, and the one that comes in 15 minutes. */
export type SalesChannel = '1' | '5';

export type Assortments = Record<SalesChannel, Assortment>;
