import { linkTo } from '@/framework/navigation/linkTo';
import { refuse } from '@/framework/toasts/topToasts';

import { cartPath } from './cartPath';

/** Says how many units the store lets a cart have. */
export const refuseUnits = (globalLimit: number, end = '.'): void =>
  refuse(`No puedes agregar más de ${globalLimit} unidades en total al carrito${end}`, {
    // Time to read it, and to go where something can be taken out.
    visibilityTime: 4000,
    onPress: () => linkTo(cartPath),
  });
