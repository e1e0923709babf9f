import { useRef, useState } from 'react';

import { presentAnew } from '@/device/modal/presentAnew';
import { useHasRoute } from '@/framework/navigation/useHasRoute';

import { type CombinedProps, mayOpen, type Part, promotionOf, updateOf } from './combinedParts';
import { useCheck } from './useCheck';

/** The part of the pop-up that shows now: the update, or the promotion after it. */
export function useCombinedPopUp(props: CombinedProps, hasNodes: boolean, isExpress: boolean) {
  const [isUpdateOpen, setUpdateOpen] = useState(false);
  const [isPromotionOpen, setPromotionOpen] = useState(false);
  const lastChange = useRef(0);
  const hasRoute = useHasRoute();
  const isDue = (part: Part) => mayOpen(part, hasRoute, hasNodes);
  const update = updateOf(props);
  const promotion = promotionOf(props);

  useCheck(props, async () => {
    const change = ++lastChange.current;
    /** What was closed or checked again meanwhile stays as it is. */
    const unlessOvertaken = (set: (isOpen: boolean) => void) => (isOpen: boolean) => {
      if (change === lastChange.current) set(isOpen);
    };
    const isUpdateDue = isDue(update);
    setUpdateOpen(isUpdateDue);
    if (!isUpdateDue) setPromotionOpen(isDue(promotion));
    try {
      await presentAnew('updateModalIsOpen', isUpdateOpen, unlessOvertaken(setUpdateOpen));
      await presentAnew('promoModalIsOpen', isPromotionOpen, unlessOvertaken(setPromotionOpen));
    } catch (error) {
      console.warn('A pop-up could not be presented anew', error);
    }
  });

  const showsPromotion = isPromotionOpen && (!isExpress || !!props.showVrumoPromo);
  return {
    part: isUpdateOpen ? update : showsPromotion ? promotion : undefined,
    close() {
      lastChange.current++;
      setUpdateOpen(false);
      setPromotionOpen(isUpdateOpen && isDue(promotion));
    },
  };
}
