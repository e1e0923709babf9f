import { useEffect, useEffectEvent, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useRenewal } from '@/framework/navigation/useRenewal';
import { askOnce } from '@/framework/requests/askOnce';
import { answered, nothing } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { lineTotal } from '@/state/cart/lines/lineTotal';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { findLastCraving } from '@/state/recommendations/findLastCraving';
import { readShopper } from '@/state/recommendations/readShopper';

import { useLastCraving } from './useLastCraving';

/**
 * How long the cart must have stayed the same: while somebody changes quantities, another line can be the dearest with
 * each tap.
 */
const quiet = 1500;

/** The line that the offer goes with is the dearest, and the later one of two. */
const dearest = (lines: CartItem[]): CartItem | undefined =>
  lines.reduce<CartItem | undefined>(
    (found, line) => (found && lineTotal(found) > lineTotal(line) ? found : line),
    undefined,
  );

/** Keeps what was found for a while, so that the customer sees the same when they look at the cart again. */
const findOnce = askOnce(
  async (_, ...wish: Parameters<typeof findLastCraving>) => {
    const products = await findLastCraving(...wish);
    return products.length > 0 ? answered(products) : nothing;
  },
  { minutes: 5 },
);

/** Has the last offer prepared for the cart; what the customer looks at stays as it is while it `isShown`. */
export function usePreparedCraving(isShown: boolean) {
  const { StateMachine } = useCommons();
  const { hooks } = useExtension();
  const id = useCartStore(({ items }) => dearest(items)?.id);
  const place = StateMachine.getData('geoManager')?.context.addAddressForm?.geoCoordinates;
  const current = id && [id, place].join();
  const [subject, setSubject] = useState(current);
  if (!isShown && subject !== current) setSubject(current);
  const [renewals, setRenewals] = useState(0);
  useRenewal(async () => (isShown ? undefined : () => setRenewals(renewals + 1)));

  const find = useEffectEvent(async () => {
    const line = dearest(useCartStore.getState().items);
    if (!line) return [];
    const shopper = readShopper(StateMachine);
    const reply = await findOnce(
      [shopper.user?.email, line.id, place].join(),
      hooks,
      line,
      shopper,
    );
    return reply.came === 'answer' ? reply.answer : [];
  });
  useEffect(() => {
    if (!subject) return;
    let isCurrent = true;
    useLastCraving.setState({ products: [], isLoading: true });
    const timer = setTimeout(async () => {
      const products = await find().catch((error) => {
        console.warn('Error fetching personalized products:', error);
        return [];
      });
      if (isCurrent) useLastCraving.setState({ products, isLoading: false });
    }, quiet);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      useLastCraving.setState({ products: [], isLoading: false });
    };
  }, [subject, renewals]);
  return useLastCraving();
}
