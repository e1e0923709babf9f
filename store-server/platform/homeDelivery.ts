/** The one way in which the store's goods reach people. It costs nothing. */
export const homeDelivery = {
  id: 'Domicilio',
  name: 'Domicilio',
  friendlyName: 'Domicilio',
  deliveryChannel: 'delivery',
  price: 0,
  estimate: '1d',
  isSelected: true,
};
