import type { Sheet } from '@/framework/documents';
import type { usePlacedOrders } from '@/state/checkout/usePlacedOrders';
import { getOrderDetails } from '@/state/orders/getOrderDetails';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { Loading } from '@/store/components/common/Loading/Loading';
import { Text } from '@/store/components/common/primitives';

import { OrderDetail, type OrderDetailProps } from './OrderDetail';

interface SummaryProps extends Pick<
  OrderDetailProps,
  'userOrderData' | 'geoData' | 'backupAddress'
> {
  purchase: ReturnType<typeof usePlacedOrders>;
  /** It was made with another e-mail address than the customer's account has. */
  isOthers: boolean;
  isExpress: boolean;
  sheet: Sheet;
}

/** The details of each order of a purchase that is certainly placed, even if its details can't be read. */
export function Summary({ purchase, isOthers, isExpress, sheet, ...customer }: SummaryProps) {
  const { orders, isLoading, isMissing, retry } = purchase;
  if (isOthers) {
    return (
      <Text style={sheet.infoText}>
        Este pedido es de {customer.userOrderData?.user?.email}. Inicia sesión con ese correo para
        ver los detalles.
      </Text>
    );
  }
  if (orders.length === 0) {
    if (isLoading) return <Loading />;
    return (
      <LoadFailure
        title="Tu pedido está hecho, pero no pudimos cargar el resumen"
        text={isMissing ? 'Inténtalo otra vez en un momento.' : undefined}
        retry={retry}
      />
    );
  }
  const totals = getOrderDetails(orders) ?? [];
  return orders.map((order, index) => {
    const { itemsValue = 0, shippingValue = 0, discountsValue = 0, paymentMethod } = totals[index]!;
    return (
      <OrderDetail
        key={order.orderId}
        {...customer}
        {...{ index, itemsValue, shippingValue, discountsValue, paymentMethod }}
        data={orders}
        deliveryParcels={order.deliveryParcels}
        pickUpParcels={order.pickUpParcels}
        valueAmount={order.value}
        {...(isExpress ? { validateActiveVrumo: true } : { styles: sheet })}
      />
    );
  });
}
