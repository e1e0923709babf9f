import type { Shape } from '@/framework/utilities/ofShape';

import { type OrderPayment, paymentShape } from './OrderDocument';

/** What the chain itself knows of an order. Any of it can be missing. */
export interface StoreOrderRecord {
  /** A `value` of `filterOptions`. */
  statusId?: number;
  /** Where it was bought. */
  originType?: string;
  /** The chain's own sellers begin with "norvantaswl". */
  seller?: string;
  /** The carrier's number for the parcel, the carrier, and where the customer can follow it. */
  guia?: string;
  transportadora?: string;
  seguimiento?: string;
  /** Has its code in parentheses, such as "(CC)". */
  documentType?: string;
  /** The city with its department, as in "BARRANQUILLA - ATLANTICO". */
  city?: string;
  paymentMethod?: string;
  paymentData?: OrderPayment;
  shippingData?: { logisticsInfo?: StoreDelivery[] };
}

export interface StoreDelivery {
  /** In how many business days it comes, such as "3bd". */
  shippingEstimate?: string;
  shippingEstimateDate?: string;
  /** Its hours are Colombia's, though they are written as if they were UTC. Only the chain's own shops have one. */
  deliveryWindow?: DeliveryWindow;
  deliveryCompany?: string;
}

export interface DeliveryWindow {
  startDateUtc?: string;
  endDateUtc?: string;
}

export const storeRecordShape: Shape<StoreOrderRecord> = {
  statusId: 'number',
  originType: 'text',
  seller: 'text',
  guia: 'text',
  transportadora: 'text',
  seguimiento: 'text',
  documentType: 'text',
  city: 'text',
  paymentMethod: 'text',
  paymentData: paymentShape,
  shippingData: {
    logisticsInfo: [
      {
        shippingEstimate: 'text',
        shippingEstimateDate: 'text',
        deliveryWindow: { startDateUtc: 'text', endDateUtc: 'text' },
        deliveryCompany: 'text',
      },
    ],
  },
};
