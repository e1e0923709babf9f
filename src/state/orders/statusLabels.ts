/** What customers read for the platform's names of an order's states. */
export const status_messages: Partial<Record<string, string>> = {
  'payment-approved': 'Pago Aprobado',
  'order-created': 'En proceso',
  'on-order-completed': 'En proceso',
  'payment-pending': 'En proceso',
  'waiting-for-order-authorization': 'En proceso',
  'approve-payment': 'En proceso',
  'resquest-cancel': 'En proceso',
  'waiting-for-seller-decision': 'En proceso',
  'authorize-fulfillment': 'En proceso',
  'order-create-error': 'En proceso',
  'order-creation-error': 'En proceso',
  'window-to-cancel': 'En proceso',
  'ready-for-handling': 'En proceso',
  'start-handling': 'En proceso',
  handling: 'En proceso',
  'invoice-after-cancellation-deny': 'En proceso',
  'order-accepted': 'En proceso',
  invoice: 'En proceso',
  invoiced: 'Facturado',
  replaced: 'En proceso',
  'cancellation-requested': 'Cancelación solicitada',
  cancel: 'Cancelado',
  canceled: 'Cancelado',
  'LLEGADA A PUNTO': 'En camino',
};

/** What customers read for the steps of an express order. */
export const status_messages_vrumo: Partial<Record<string, string>> = {
  ALISTAMIENTO: 'En alistamiento',
  DESPACHO: 'En camino',
  ENTREGA: 'Entregado',
  'Pago Aprobado': 'Pago Aprobado',
  'payment-approved': 'Pago Aprobado',
  'LLEGADA A PUNTO': 'En camino',
};

export const cancellationRequested = 'cancellation-requested';

/** A customer's order waits for its seller's decision, while the seller's own has its cancellation requested. */
const cancelling = [cancellationRequested, 'waiting-for-seller-decision', 'request-cancel'];

/** Whether that is the platform's name for an order that is to be cancelled, and may still come. */
export const meansCancelling = (status = ''): boolean => cancelling.includes(status);

/** Whether that is the platform's name for an order that was cancelled. */
export const meansCancelled = (status = ''): boolean => status_messages[status] === 'Cancelado';

/** Names of the platform and of the chain for orders that are over. */
const closed = ['Entregado', 'Cancelado', 'canceled', 'invoiced'];

/** Whether the platform lists an order with this state as one that is over. */
export const isClosed = (status: string): boolean => closed.includes(status);

export type OrderStatusLabel =
  'Confirmado' | 'En alistamiento' | 'En camino' | 'Entregado' | 'Cancelado';

/** The chain's number for an order that was cancelled. */
export const cancelledId = 6;

export const statusColours: Record<OrderStatusLabel, string> = {
  Confirmado: '#2C91E5',
  'En alistamiento': '#FFB01C',
  'En camino': '#2C91E5',
  Entregado: '#6EB717',
  Cancelado: '#b16262',
};

const expressRed = '#ED1D24';
const expressColours: Partial<Record<string, string>> = {
  Cancelado: expressRed,
  'Cancelación solicitada': expressRed,
  'En alistamiento': '#FFB01C',
  'En camino': '#2C91E5',
  Entregado: '#6EB717',
};

/** What the label of an order says while the shop hasn't decided yet whether to cancel it. */
export const cancellingLabel = { text: 'Cancelación solicitada', colour: expressRed };

/** The colour of a state on the express store's home, by its label. */
export const changeColorStatus = (label: string): string => expressColours[label] ?? '#005CA9';

/** Whether an order with this label is delivered or cancelled. */
export const isOver = (label?: string): boolean => label === 'Entregado' || label === 'Cancelado';

interface OrderStatusInfo {
  /** Confirmed or cancelled, being picked, on its way, delivered. */
  orderStatusStep: 0 | 1 | 2 | 3;
  orderStatus: OrderStatusLabel;
  /** Empty as long as nobody has said how far the order is. */
  colorStatus: string;
}

const info = (
  orderStatusStep: OrderStatusInfo['orderStatusStep'],
  orderStatus: OrderStatusLabel,
): OrderStatusInfo => ({ orderStatusStep, orderStatus, colorStatus: statusColours[orderStatus] });

/** How the courier writes the time of what hasn't happened yet. */
const unset = '--/--/-- - --:--:--';

const picking = ['en alistamiento', 'alistamiento'];
const onTheWay = ['en camino', 'despacho', 'llegada a punto', 'enviado', 'sale de tienda'];

/** Whether this name of a step, from any of the services, means that the order was delivered. */
export const meansDelivered = (step?: string | null): boolean =>
  ['entregado', 'entrega'].includes(step?.toLowerCase() ?? '');

/** How far an order is, by the courier's step, the time at which that has begun, and the chain's number. */
export default function getOrderStatusInfoVuntal(
  name?: string,
  startDate?: string | null,
  statusId?: number | string,
): OrderStatusInfo {
  const step = name?.toLowerCase() ?? '';
  if (Number(statusId) === cancelledId) return info(0, 'Cancelado');
  if (picking.includes(step)) {
    return startDate && startDate !== unset ? info(1, 'En alistamiento') : info(0, 'Confirmado');
  }
  if (onTheWay.includes(step)) return info(2, 'En camino');
  if (meansDelivered(step)) return info(3, 'Entregado');
  return { ...info(0, 'Confirmado'), colorStatus: '' };
}
