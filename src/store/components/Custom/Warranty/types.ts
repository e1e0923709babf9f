import type { CartProduct } from '@/state/cart/types';

/** What the platform's table of warranties knows for a product; every value is a text. */
export interface ExtendedWarrantyRecord {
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

/** A SKU as the platform's catalogue keeps it, or as a list knows it. */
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
  maximum_units_to_sell?: number;
  selectedSkuImage?: string;
}

/** The warranty as a line of the cart, below the product that it covers. */
export type WarrantyCartItem = CartProduct;
