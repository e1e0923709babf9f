/** The catalogue as the platform answers it; documents ask for some of the fields alone. */

export interface Teaser {
  name?: string;
  effects?: { parameters?: { name: string; value: string }[] };
}

export interface CommercialOffer {
  /** In pesos, for a whole unit of measure such as a kilo. */
  Price: number;
  ListPrice: number;
  AvailableQuantity?: number;
  teasers?: Teaser[];
  discountHighlights?: { name?: string }[];
}

export interface CatalogSeller {
  sellerId: string;
  sellerName: string;
  commertialOffer: CommercialOffer;
}

export interface CatalogSku {
  itemId: string;
  name?: string;
  /** The SKU's name with that of its product. */
  nameComplete?: string;
  ean?: string;
  /** What it is measured in, and how much of that one buys at a time: half a "kg". */
  measurementUnit?: string;
  unitMultiplier?: number;
  images?: ({ imageUrl?: string } & Record<string, unknown>)[];
  variations?: { name: string; values: string[] }[];
  sellers?: CatalogSeller[];
  /** The parts of a kit, and the products that they are of. */
  kitItems?: { sku?: CatalogSku | null; product?: CatalogProduct | null }[];
}

export interface CatalogProperty {
  name: string;
  originalName?: string;
  values?: string[];
}

export interface CatalogProduct {
  productId: string;
  productName?: string;
  productReference?: string;
  brand?: string;
  link?: string;
  linkText?: string;
  description?: string;
  categoryId?: string;
  /** Paths of names, such as "/Supermercado/Despensa/". */
  categories?: string[];
  categoryTree?: { href?: string }[];
  productClusters?: { id: string; name: string }[];
  skuSpecifications?: CatalogSkuSpecification[];
  specificationGroups?: { name: string; specifications: CatalogProperty[] }[];
  properties?: CatalogProperty[];
  items?: CatalogSku[];
}

export interface CatalogSkuSpecification {
  field: { name: string; originalName?: string };
  values: { name: string; originalName?: string }[];
}

/** A page of a search, or the plain list of products that were looked up by their ids. */
export type CatalogAnswer =
  { recordsFiltered?: number; products?: CatalogProduct[] } | CatalogProduct[];

/** Products as the app's screens know them. */

export interface ProductPrice<CardPrice = number | string> {
  /** The SKU that has this price. */
  itemId: string;
  /** In pesos. */
  value: number;
  listPrice: number;
  sellerName: string;
  AvailableQuantity?: number;
  sellerId: string;
  /** In whole per cent; not a number without a list price. */
  discountPercentage: number;
  /** The price with a credit card. It counts where it is lower than `value`. */
  tcDiscount: { id: CardTable; value: CardPrice };
}

/** The price tables of the chain's own card, and of its partner's. */
export type CardTable = 'tcnPrice' | 'codensaPrice' | 'codensaElectroPrice';

export interface ProductImage {
  url: string;
  [field: string]: unknown;
}

/** "Paga 2 - Lleva 3". */
export interface PayXGetYOffer {
  name: string;
  payX: string;
  getY: string;
  /** The part of the offer's name after its second dash. */
  getPerc?: string;
}

export interface PayXGetYOffers {
  buyOneGetOne?: PayXGetYOffer;
  moreForLess?: PayXGetYOffer;
}

/** One SKU of a product. */
export interface ProductVariant {
  id: string;
  name?: string;
  images?: ProductImage[];
  options: {
    id: string;
    displayName: string;
    values: { label: string; hexColors?: string }[];
  }[];
  availableForSale: boolean;
  availableQuantity?: number;
}

/** What all forms of a product have. */
export interface ShownProduct {
  /** The SKU whose price is shown; in suggestions and related products the product's own id. */
  id: string;
  brand?: string;
  name?: string;
  vendor?: string;
  path?: string;
  slug?: string;
  price?: ProductPrice;
  images?: ProductImage[];
  /** A whole number as text. */
  maximum_units_to_sell?: string;
  unitMeasurement?: string;
  /** The price of one unit of measure. */
  pum?: number;
  variants: ProductVariant[];
  payXGetYFlagItem?: PayXGetYOffers;
  categoryId?: string;
  categories?: string[];
  productClusters?: { id: string; name: string }[];
}

/** A product as lists and shelves show it. */
export interface NormalizedProduct extends ShownProduct {
  productId?: string;
  description?: string;
  availableQuantityInfo: number;
  skuSpecifications?: CatalogSkuSpecification[];
  /** The express store sells it too. */
  isVrumo?: boolean;
  /** Whether somebody pays for its place. */
  isSponsored?: boolean;
}

export interface ProductPage {
  /** How many products match in all. */
  recordsFiltered?: number;
  products?: NormalizedProduct[];
}

export interface NormalizedProductDetail extends ShownProduct {
  productReference?: string;
  description?: string;
  availableQuantityInfo: number;
  specifications?: CatalogProperty[];
  characteristic?: CatalogProperty[];
  skuSpecifications: SkuSpecification[];
  items: CatalogSku[];
}

/** Something that the customer chooses, such as the size, with the stock behind each choice. */
export interface SkuSpecification {
  id: string;
  displayName: string;
  values: { label: string; quantity?: number }[];
}

/** What a list of the catalogue is narrowed down by, and which part of it is asked for. */
export interface CatalogSearchParams {
  department?: string;
  category?: string;
  subCategory?: string;
  brand?: string;
  collection?: string;
  /** In pesos. */
  priceRange?: { from: number; to: number };
  regionId?: string;
  term?: string;
  /** Positions in the whole list, both included. */
  from?: number;
  to?: number;
  orderBy?: string;
  /** "5" for the express store. */
  salesChannel?: string;
}
