import { useCartStore } from '@/state/cart/useCartStore';
import { useIsExpress } from '@/state/store/useIsExpress';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';

const countOf = (units: number): string => {
  if (units === 0) return 'Aún no tienes productos';
  return `${units} ${units === 1 ? 'item añadido' : 'items añadidos'}`;
};

/** The bar of the cart: how much is in it, and the button that empties it. */
export function CartHeader({ onEmpty }: { onEmpty: () => void }) {
  const units = useCartStore((cart) => cart.getTotalQuantity());
  // Nobody knows how much is in a cart that could not be read.
  const isKnown = useCartStore(({ hasReadFailed }) => units > 0 || !hasReadFailed);
  const isExpress = useIsExpress();
  return (
    <HeaderCustom
      componentName="header-custom"
      props={{
        style: 'header-custom-cart',
        headerTitle: 'Carrito de compra',
        subTitle: isKnown ? countOf(units) : '',
        iconLeftLogicGoBack: true,
        iconNameLeft: 'BackIcon',
        // In the express store the button stays when the cart is empty, but can't be pressed.
        iconRight: units > 0 || (isExpress && isKnown) ? 'Delete' : '',
        colorIcon: '#fff',
        logicIconRight: onEmpty,
        isEmpty: units === 0,
      }}
    />
  );
}
