import type { OrderNotices } from '../types';

/** The notices about orders, with which both stores begin. */
export const orderNotices: OrderNotices = {
  showModalDelayed: true,
  imageModalDelayed: '',
  titleModalDelayed: 'Tu orden se ha retrasado',
  descriptionModalDelayed:
    'Esperamos entregar tu orden a la menor brevedad posible. Disculpa las molestias',
  showModalDelivered: true,
  imageModalDelivered: '',
  titleModalDelivered: '¡La orden fue entregada!',
  descriptionModalDelivered: 'Esperamos que estés disfrutando de tu pedido en estos momentos',
};
