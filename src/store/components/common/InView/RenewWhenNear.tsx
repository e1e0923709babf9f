import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useRenewal } from '@/framework/navigation/useRenewal';

import { InView } from './InView';
import { ahead } from './WhenNear';

/** Lies over a part of a long page that is renewed by `read`, which waits until that part is about to come into view. */
export function RenewWhenNear({ read }: { read: Parameters<typeof useRenewal>[0] }) {
  const [isNear, setIsNear] = useState(false);
  const { isOutdated } = useRenewal(read, isNear);
  if (isNear && !isOutdated) setIsNear(false);
  if (isNear || !isOutdated) return null;
  return <InView ahead={ahead} onView={() => setIsNear(true)} style={styles.place} />;
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
