import { type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';

import { prefersLessMotion, useNativeDriver } from '@/device/motion';
import { toastHost } from '@/framework/toasts/toastHost';

const distance = 80;

interface SlidingInProps {
  edge: 'top' | 'bottom';
  isLeaving: boolean;
  onGone: () => void;
  children: ReactNode;
}

/** Brings a toast in from its edge and takes it back there. A swipe to the edge closes it. */
export function SlidingIn({ edge, isLeaving, onGone, children }: SlidingInProps) {
  const outwards = edge === 'top' ? -1 : 1;
  const [shift] = useState(() => new Animated.Value(outwards * distance));
  const tellGone = useEffectEvent(onGone);

  useEffect(() => {
    const slide = slideTo(shift, isLeaving ? outwards * distance : 0, isLeaving ? 150 : 200);
    slide.start(({ finished }) => {
      if (finished && isLeaving) tellGone();
    });
    return () => slide.stop();
  }, [shift, outwards, isLeaving]);

  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dy }) => dy * outwards > 8,
        onPanResponderMove: (_, { dy }) => shift.setValue(dy * outwards > 0 ? dy : 0),
        onPanResponderRelease: (_, { dy }) => {
          // Slides back even when the swipe closes it: the next toast may already be drawn here.
          slideTo(shift, 0, 150).start();
          if (dy * outwards > 12) toastHost.hide();
        },
        onPanResponderTerminate: () => slideTo(shift, 0, 150).start(),
      }),
    [shift, outwards],
  );

  const opacity = shift.interpolate({
    inputRange: [-distance, 0, distance],
    outputRange: [0, 1, 0],
  });
  return (
    <Animated.View
      style={[styles.place, { opacity, transform: [{ translateY: shift }] }]}
      {...swipe.panHandlers}
    >
      {children}
    </Animated.View>
  );
}

const slideTo = (shift: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(shift, {
    toValue,
    duration: prefersLessMotion() ? 0 : duration,
    useNativeDriver,
  });

// A press beside the card reaches what lies behind.
const styles = StyleSheet.create({ place: { pointerEvents: 'box-none', userSelect: 'none' } });
