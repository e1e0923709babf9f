import { useEffect, useEffectEvent, useState } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import type { ShownProduct } from '../catalog/types';
import { canHaveWarranty, findWarrantyOffer } from './findWarrantyOffer';
import type { WarrantyOffer } from './types';

/** The warranty that the card's product can be bought with, once it is known. Groceries never ask for one. */
export function useWarrantyOffer(
  product: Pick<ShownProduct, 'id' | 'price' | 'categories'>,
): WarrantyOffer | undefined {
  const isSwitchedOn = useCmsConfigStore(
    ({ context }) => context?.configExtendedWarranty?.isActive === true,
  );
  const [offer, setOffer] = useState<WarrantyOffer>();

  const find = useEffectEvent(() => {
    const { id, price } = product;
    return findWarrantyOffer({ plu: id, price: price?.value, parentItemId: price?.itemId || id });
  });
  const canHaveOne = canHaveWarranty(product.categories);
  useEffect(() => {
    if (!canHaveOne) return;
    if (!isSwitchedOn) {
      console.debug('no es un producto de electro ni tech, o la garantía está desactivada en CMS');
      return;
    }
    let isShown = true;
    find().then(
      (found) => isShown && found && setOffer(found),
      (error) => console.error('error loading guarantee info', error),
    );
    return () => {
      isShown = false;
    };
  }, [isSwitchedOn, canHaveOne]);

  return offer;
}
