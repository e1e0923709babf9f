import type { CartProduct } from '@/state/cart/types';

/** What the platform's table of warranties knows for a product; every value is a text. */
export interface ExtendedWarrantyRecord {
  /** The SKU of the product. */
  plu?: string;
  /** The SKU that the warranty is sold as. */
  warrantyPlu?: string;
  /** Which prices of the product the warranty covers, in pesos, both included. */
  upperRange?: string;
  lowerRange?: string;
  /** In pesos. */
  warrantyPrice?: string;
  warrantyMonths?: string;
}

/** A SKU as the platform's catalogue keeps it, with capitals, or as the app knows products. */
export interface WarrantySku {
  Id?: number | string;
  NameComplete?: string;
  BrandName?: string;
  Images?: { ImageUrl: string }[];
  AvailableQuantity?: number;
  CategoriesFullPath?: string[];
  DetailUrl?: string;

  id?: number | string;
  name?: string;
  brand?: string;
  images?: { imageUrl: string }[];
  availableQuantity?: number;
  categories?: string[];
  path?: string;
  maximum_units_to_sell?: number | string;
  selectedSkuImage?: string;
}

/** The warranty as a line of the cart, below the product that it covers. */
export interface WarrantyCartItem extends CartProduct {
  images: { url: string; imageUrl: string }[];
}

export interface WarrantyOffer {
  warrantyPlu: string;
  productWarranty: WarrantyCartItem;
  productWarrantyMonths: string;
  productWarrantyPrice: string;
}
