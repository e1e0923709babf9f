import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { isInView } from './isInView';
import { type Box, measure } from './measure';
import { SightContext } from './Sight';

interface InViewProps extends Omit<ViewProps, 'onLayout'> {
  onView: () => void;
  /** How many points around the visible part count as being in view. */
  ahead?: number;
}

/**
 * Tells once when its content first comes into view in the `InViewScroll` around it, or else in the window.
 * What lies on a covered screen isn't in view.
 */
export function InView({ onView, ahead = 0, ...props }: InViewProps) {
  const view = useRef<View>(null);
  const hasTold = useRef(false);
  const tell = useEffectEvent(onView);
  const sight = use(SightContext);
  const screen = use(NavigationContext);

  useEffect(() => {
    if (hasTold.current) return;
    const leave = sight.watch(async (visible) => {
      if (screen?.isFocused() === false) return;
      const box = await measure(view.current);
      if (hasTold.current || !box || !isInView(box, grow(visible, ahead))) return;
      hasTold.current = true;
      leave();
      tell();
    });
    const endFocus = screen?.addListener('focus', sight.moved);
    sight.moved();
    return () => {
      leave();
      endFocus?.();
    };
  }, [sight, screen, ahead]);

  // Android would leave out a view that draws nothing, and then there is nothing to measure.
  return <View {...props} ref={view} collapsable={false} onLayout={sight.moved} />;
}

const grow = ({ x, y, width, height }: Box, by: number): Box => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});
