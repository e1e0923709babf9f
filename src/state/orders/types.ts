import type { BackupAddress } from '../address/useOrderAddressBackupStore';

/** A line of an order, as all screens of orders hold it: a product of the catalogue with a quantity. */
export interface OrderItem {
  /** The SKU. */
  id: string;
  name: string;
  price: {
    itemId: string;
    /** The price of one unit, ready to be shown. */
    value: string;
    /** In cents. */
    listPrice: number;
    sellerName: string;
    /** 1 for the chain's own sellers, on the screens that follow an order. */
    sellerId: string | number;
    /** What a unit cost after all offers, in the same way. */
    sellingPrice: string;
  };
  brand?: string;
  images: { url: string; imageId: string; imageText: string }[];
  path?: string;
  quantity: number;
  selectedSku: never[];
  selectedSkuImage: '';
  /** A gift of the store. */
  isGift?: boolean;
  /** Paid services for the product, such as its installation. */
  services?: string[];
}

export interface Parcel {
  address?: BackupAddress | null;
  deliveryWindow?: { startDateUtc?: string; endDateUtc?: string } | null;
  shippingEstimateDate?: string | null;
}

/** One order of a purchase: there is one for each seller. Money is in cents where nothing else is said. */
export interface PlacedOrder {
  /** The purchase's group, "-" and two digits. */
  orderId: string;
  creationDate?: string;
  items: PlacedOrderItem[];
  totals: { id: string; name: string; value: number }[];
  sellers?: { id: string; name: string }[];
  paymentData?: {
    transactions?: {
      payments?: {
        paymentSystemName?: string;
        group?: string;
        lastDigits?: string | null;
        installments?: number | null;
      }[];
    }[];
  };
  deliveryParcels?: (Parcel & {
    items?: {
      id: string;
      name: string;
      quantity: number;
      price: number;
      sellingPrice?: number;
      unitMultiplier?: number;
    }[];
  })[];
  pickUpParcels?: Parcel[];
  value: number;
}

export interface PlacedOrderItem {
  id: string;
  quantity: number;
  name: string;
  /** The address of the product's page, as the platform links it. */
  path?: string;
  /** The product's path in the store. */
  slug?: string;
  /** In pesos. */
  price: {
    listPrice: number;
    /** 0 where the order doesn't name it: then the list price counts. */
    value: number;
    /** What a unit cost after all offers, ready to be shown; empty where the order doesn't tell. */
    sellingPrice?: string;
    currencyCode: string;
    discountPercentage: number | string;
  };
  images: { url: string }[];
  /** A gift of the store. */
  isGift?: boolean;
  services?: string[];
}

export interface PlacedOrderTotals {
  itemsValue?: number;
  shippingValue?: number;
  discountsValue?: number;
  paymentMethod?: string;
}
