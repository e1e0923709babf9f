import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { measure } from './measure';
import { SightContext } from './Sight';

/**
 * Keeps the place of a part that turned out to have nothing to show, as large as its children would be, until it lies
 * below all that can be seen. If it went at once, what stands under it would move up under somebody's finger.
 */
export function LeaveUnseen({ children }: { children: ReactNode }) {
  const view = useRef<View>(null);
  const sight = use(SightContext);
  const [hasLeft, setHasLeft] = useState(false);

  useEffect(() => {
    if (hasLeft) return;
    const leave = sight.watch(async (visible) => {
      const box = await measure(view.current);
      if (box && box.y >= visible.y + visible.height) setHasLeft(true);
    });
    sight.moved();
    return leave;
  }, [sight, hasLeft]);

  if (hasLeft) return null;
  return (
    <View ref={view} collapsable={false} style={styles.empty} aria-hidden>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ empty: { opacity: 0 } });
