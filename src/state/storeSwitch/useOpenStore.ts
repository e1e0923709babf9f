import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { use, useCallback } from 'react';

import { onAppStateChange } from '@/device/appState';
import { useCommons } from '@/framework/commerce/useCommons';

import { useChangeStore } from './useChangeStore';

type Step = () => Promise<void>;
const plainly = (step: Step) => step();

/** Brings the customer to the main store when the express store has closed. `run` may measure what is done. */
export function useOpenStore(run: (step: Step) => Promise<unknown> = plainly): void {
  const { Navigation } = useCommons();
  const { leaveClosedStore } = useChangeStore();
  const screen = use(NavigationContext);
  useFocusEffect(
    useCallback(() => {
      const leave = async () => {
        try {
          await run(async () => {
            if (!(await leaveClosedStore())) return;
            // Who has gone on meanwhile stays there.
            if (screen?.isFocused() !== false) Navigation.linkTo('/home');
          });
        } catch (error) {
          console.warn('Error en el focus effect:', error);
        }
      };
      leave();
      // Overnight it closes under a page that was left open.
      return onAppStateChange((state) => void (state === 'active' && leave()));
    }, [leaveClosedStore, Navigation, run, screen]),
  );
}
