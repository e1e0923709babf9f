import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { warrantiesOf } from '../cart/lines/warrantiesOf';
import { lineOf, skuOf } from '../cart/productLine';
import { useCartStore } from '../cart/useCartStore';
import type { ShownProduct } from '../catalog/types';
import type { WarrantyOffer } from './types';
import { useWarrantyOffer } from './useWarrantyOffer';

export interface WarrantyChoice {
  /** Null when there is none, and nothing while that isn't known. */
  offer: WarrantyOffer | null | undefined;
  isChosen: boolean;
  onWarrantyChange: (isChosen: boolean) => void;
}

/**
 * The warranty on a product's page, and whether the customer wants it. They do until they say otherwise; of a product
 * that the cart has already, the page opens with what was bought.
 */
export function useWarrantyChoice(product: ShownProduct, canHaveOne: boolean): WarrantyChoice {
  const offer = useWarrantyOffer(product, canHaveOne);
  const [isWanted, setIsWanted] = useState(true);
  const [isBought, setIsBought] = useState<boolean>();

  const sku = skuOf(product);
  const isOffered = !!offer;
  useFocusEffect(
    useCallback(() => {
      if (isOffered) isBoughtWithWarranty(sku).then(setIsBought);
    }, [isOffered, sku]),
  );

  return {
    offer,
    isChosen: isBought ?? isWanted,
    onWarrantyChange(isChosen) {
      setIsWanted(isChosen);
      setIsBought(undefined);
    },
  };
}

/** Nothing for a product that the cart doesn't have. */
async function isBoughtWithWarranty(sku: string): Promise<boolean | undefined> {
  await useCartStore.getState().restored();
  const { items } = useCartStore.getState();
  const line = lineOf(sku, items);
  return line && warrantiesOf(line, items).length > 0;
}
