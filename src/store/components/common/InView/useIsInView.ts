/*
 * Gives a function that measures a view and the visible part together on each call, rather than
 * watching for movement.
 */
import { use, useCallback } from 'react';
import type { View } from 'react-native';

import { isInView } from './isInView';
import { measure } from './measure';
import { SightContext } from './Sight';

/** Tells at any moment whether a view can be seen. */
export function useIsInView() {
  const sight = use(SightContext);
  return useCallback(
    async (view: Pick<View, 'measureInWindow'> | null | undefined): Promise<boolean> => {
      const [box, visible] = await Promise.all([measure(view), sight.visiblePart()]);
      // A view that is gone counts as unseen.
      return !!box && !!visible && isInView(box, visible);
    },
    [sight],
  );
}
