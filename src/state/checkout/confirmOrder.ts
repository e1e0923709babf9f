import { StackActions } from '@react-navigation/native';

import { linkTo, navigation } from '@/framework/navigation/linkTo';

import { notePaidCart } from '../orders/purchases';

/** Opens the confirmation of an order in the place of the checkout, and of whatever covers that. */
export function confirmOrder(orderGroup: string, orderFormId: string): void {
  notePaidCart(orderGroup, orderFormId);
  if (navigation.getCurrentRoute()?.name !== 'checkout') {
    navigation.dispatch(StackActions.popTo('checkout'));
  }
  linkTo(`/order-placed/${orderGroup}`, { replace: true });
}
