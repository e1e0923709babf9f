import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, useState } from 'react';

import { hasTouchedSince } from '@/device/touch';

import type { ScreenBlock } from '../documents';

/** Who comes back to a newer document has been away for longer. */
const workTime = 120_000;

/**
 * The block that a screen is drawn from. A refreshed document repeats most blocks word for word: only one that differs
 * starts its screen anew. Who is busy there would lose their place and what they have typed, and gets it when they
 * leave the screen.
 */
export function useCurrentBlock(newest: ScreenBlock | undefined): ScreenBlock | undefined {
  const navigation = use(NavigationContext);
  const [openedAt] = useState(() => Date.now());
  const [held, hold] = useState(newest);
  const isNews = held !== newest && JSON.stringify(held) !== JSON.stringify(newest);

  useLayoutEffect(() => {
    if (!isNews) return undefined;
    const take = () => hold(newest);
    const lately = Math.max(openedAt, Date.now() - workTime);
    if (held && navigation?.isFocused() && hasTouchedSince(lately)) {
      return navigation.addListener('blur', take);
    }
    take();
    return undefined;
  }, [isNews, held, newest, navigation, openedAt]);

  return held;
}
