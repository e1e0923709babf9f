import type { Sheet } from '@/framework/documents';
import type { BackupAddress } from '@/state/address/useOrderAddressBackupStore';
import type { AuthenticationContext } from '@/state/machines/authentication/definition';
import type { GeoManagerContext } from '@/state/machines/geoManager/definition';
import type { PlacedOrder } from '@/state/orders/types';

import { OrderDetailNorvanta } from './OrderDetailNorvanta';
import { OrderDetailVrumo } from './OrderDetailVrumo';

export interface OrderDetailProps extends Pick<PlacedOrder, 'deliveryParcels' | 'pickUpParcels'> {
  /** The order's place in the purchase, from 0. */
  index: number;
  /** All orders of the purchase. */
  data: PlacedOrder[];
  // In cents
  valueAmount: number;
  itemsValue: number;
  shippingValue: number;
  discountsValue: number;
  paymentMethod?: string;
  userOrderData?: AuthenticationContext;
  geoData?: GeoManagerContext;
  /** Where the paid cart was sent to. */
  backupAddress?: BackupAddress | null;
  /** The screen's sheet. */
  styles?: Sheet;
  /** Whether it has the layout of the express store. */
  validateActiveVrumo?: boolean;
}

/** One order of a purchase: when it comes, where to, how it is paid and what it costs. */
export function OrderDetail(props: OrderDetailProps) {
  const Layout = props.validateActiveVrumo ? OrderDetailVrumo : OrderDetailNorvanta;
  return <Layout {...props} />;
}
