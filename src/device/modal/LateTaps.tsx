import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { since } from '../clock';
import { touchedAt } from '../touch';
import { useIsOnTop } from './useIsOnTop';

/** For so long a finger may still come down that was meant for what was there before. */
const lateness = 300;
/** For so long after a tap may come the second one of those who tap everything twice. */
const secondTap = 500;
/** Nobody presses sooner what they have seen come: the finger was on its way already. */
const unseen = 250;

interface LateTapsProps {
  /**
   * Nothing but a tap brings what lies beneath. The time counts from that tap, which is long ago where an answer or a
   * slow phone was waited for: whoever has waited presses as soon as they see it.
   */
  followsTap?: boolean;
  /** Hears when presses count again. */
  onOver?: () => void;
}

/**
 * Lies over what has just come under a finger, and takes the second of two quick taps on what has opened it: that would
 * close a window again, or choose something that nobody has seen yet. When its screen comes back to the front it does so
 * anew. Where fingers scroll it belongs within what scrolls.
 */
export function LateTaps({ followsTap = false, onOver }: LateTapsProps) {
  const isOnTop = useIsOnTop();
  const timeLeft = () => (followsTap ? Math.max(unseen, secondTap - since(touchedAt())) : lateness);
  const [isOver, setOver] = useState(false);
  const end = useEffectEvent(() => {
    setOver(true);
    onOver?.();
  });
  const wait = useEffectEvent(() => setTimeout(() => end(), timeLeft()));
  useEffect(() => {
    if (!isOnTop) return undefined;
    const timer = wait();
    return () => {
      clearTimeout(timer);
      setOver(false);
    };
  }, [isOnTop]);
  // Android drops views that draw nothing.
  return !isOver && <View style={StyleSheet.absoluteFill} collapsable={false} />;
}
