import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useState } from 'react';

import { touchedAt } from '@/device/touch';

import type { ScreenBlock } from '../documents';

/** A customer who has been away for longer than this may find the screen begun anew. */
const workTime = 120_000;

/** The screens that stay as they are, by the keys of their routes: once for each component that needs it. */
const lasting: string[] = [];
/** The screens that show nothing but their failure. */
const failed: string[] = [];

export const isLasting = (key: string): boolean => lasting.includes(key);

/**
 * Has no newer document start the screen anew as long as the component is there, also when the customer has been away
 * for long or another screen covers this one: they may be reading a code in their mail, or paying in their bank's app.
 * Nor do the tabs of the other store take its place when they open over it.
 */
export const useLastingScreen = (): void => useListed(lasting);

/** Has a newer document start the screen anew at once, also for who has just tried again. */
export const useFailedScreen = (): void => useListed(failed);

function useListed(screens: string[]): void {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!key) return undefined;
    screens.push(key);
    return () => void screens.splice(screens.indexOf(key), 1);
  }, [screens, key]);
}

/**
 * The block that a screen is drawn from. A refreshed document repeats most blocks word for word: only one that differs
 * starts its screen anew. Who is busy there would lose their place and what they have typed, and gets it when they
 * leave the screen.
 */
export function useCurrentBlock(newest: ScreenBlock | undefined): ScreenBlock | undefined {
  const navigation = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key ?? '';
  const [openedAt] = useState(() => Date.now());
  const [held, hold] = useState(newest);
  const isNews = held !== newest && JSON.stringify(held) !== JSON.stringify(newest);

  useLayoutEffect(() => {
    if (!isNews) return undefined;
    const take = () => hold(newest);
    const lately = Math.max(openedAt, Date.now() - workTime);
    const isBusy = held && !failed.includes(key) && navigation?.isFocused() && touchedAt() > lately;
    if (isBusy || isLasting(key)) {
      return navigation?.addListener('blur', () => isLasting(key) || take());
    }
    take();
    return undefined;
  }, [isNews, held, newest, navigation, key, openedAt]);

  return held;
}
