import type { Shape } from '@/framework/utilities/ofShape';

/** An order as the platform's order service tells it, as far as screens read it. Money is in cents. */
export interface OrderDocument {
  orderId: string;
  /** The cart that was paid with it. */
  orderFormId?: string;
  status: string;
  salesChannel?: string | number;
  value?: number;
  creationDate?: string;
  /** When it was paid. */
  authorizedDate?: string;
  items?: OrderLine[];
  /** The items, their discounts (below 0), the delivery and the taxes, always in this order. */
  totals?: { value: number }[];
  shippingData?: {
    address?: { street?: string; city?: string; complement?: string };
    logisticsInfo?: {
      shippingEstimateDate?: string;
      deliveryWindow?: { startDateUtc?: string; endDateUtc?: string };
    }[];
  };
  paymentData?: { transactions?: { transactionId?: string; payments?: OrderPayment[] }[] };
  clientProfileData?: {
    firstName?: string;
    lastName?: string;
    email?: string;
    document?: string;
    phone?: string;
  };
}

export interface OrderPayment {
  paymentSystemName?: string;
  /** A number as a text. */
  paymentSystem?: string;
  /** "PSE", "creditCard" and others. */
  group?: string;
  /** The last digits of a card. */
  lastDigits?: string;
  installments?: number;
}

export interface OrderLine {
  /** The SKU. */
  id: string;
  name: string;
  quantity?: number;
  price?: number;
  listPrice: number;
  sellingPrice?: number;
  unitMultiplier?: number;
  seller: string;
  imageUrl?: string;
  detailUrl?: string;
  additionalInfo?: { brandName?: string };
  /** A gift of the store. */
  isGift?: boolean;
  /** Services that were bought with it. */
  bundleItems?: { name: string }[];
}

export const paymentShape: Shape<OrderPayment> = {
  paymentSystemName: 'text',
  paymentSystem: 'text',
  group: 'text',
  lastDigits: 'text',
  installments: 'number',
};

export const orderShape: Shape<OrderDocument> = {
  orderId: 'text',
  status: 'text',
  value: 'number',
  creationDate: 'text',
  authorizedDate: 'text',
  items: [
    {
      id: 'text',
      name: 'text',
      quantity: 'number',
      price: 'number',
      listPrice: 'number',
      sellingPrice: 'number',
      unitMultiplier: 'number',
      seller: 'text',
      imageUrl: 'text',
      detailUrl: 'text',
      additionalInfo: { brandName: 'text' },
      bundleItems: [{ name: 'text' }],
    },
  ],
  totals: [{ value: 'number' }],
  shippingData: {
    address: { street: 'text', city: 'text', complement: 'text' },
    logisticsInfo: [
      {
        shippingEstimateDate: 'text',
        deliveryWindow: { startDateUtc: 'text', endDateUtc: 'text' },
      },
    ],
  },
  paymentData: { transactions: [{ transactionId: 'text', payments: [paymentShape] }] },
  clientProfileData: {
    firstName: 'text',
    lastName: 'text',
    email: 'text',
    document: 'text',
    phone: 'text',
  },
};
