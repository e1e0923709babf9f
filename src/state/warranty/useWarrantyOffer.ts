import { useEffect, useState } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { skuOf } from '../cart/productLine';
import type { ShownProduct } from '../catalog/types';
import { useIsExpress } from '../store/useIsExpress';
import { canHaveWarranty, findWarrantyOffer } from './findWarrantyOffer';
import type { WarrantyOffer } from './types';

/**
 * The warranty that the shown SKU can be bought with: null when there is none, and nothing while that isn't known.
 * Groceries never ask for one, nor does a place that sells products alone, such as the express store.
 */
export function useWarrantyOffer(
  product: Pick<ShownProduct, 'id' | 'price' | 'categories'>,
  isSoldHere = true,
): WarrantyOffer | null | undefined {
  const isSwitchedOn = useCmsConfigStore(
    ({ context }) => context?.configExtendedWarranty?.isActive === true,
  );
  const isExpress = useIsExpress();
  const [found, setFound] = useState<{ sku: string; offer: WarrantyOffer | null }>();

  const sku = skuOf(product);
  const price = product.price?.value;
  const canHaveOne = isSoldHere && !isExpress && !!sku && canHaveWarranty(product.categories);
  useEffect(() => {
    if (!canHaveOne) return;
    if (!isSwitchedOn) {
      console.debug('no es un producto de electro ni tech, o la garantía está desactivada en CMS');
      return;
    }
    let isShown = true;
    const show = (offer: WarrantyOffer | null) => isShown && setFound({ sku, offer });
    findWarrantyOffer({ plu: sku, price, parentItemId: sku }).then(
      (offer) => show(offer ?? null),
      (error) => {
        console.error('error loading guarantee info', error);
        show(null);
      },
    );
    return () => {
      isShown = false;
    };
  }, [isSwitchedOn, canHaveOne, sku, price]);

  if (!isSwitchedOn || !canHaveOne) return null;
  return found?.sku === sku ? found.offer : undefined;
}
